/*
 * Lists the archived pupils from the store in the shared PupilRows, with a placeholder when there
 * are none, and follows the store as they change.
 */
import { useLocalize } from '#/localization/LocalizationContext'
import { archivedPupilsSelector, usePupilStore } from '#/state/coach/pupilStore'
import { EmptyListPlaceholder } from '#/ui'
import { PupilRows } from './PupilRows'

export default function ArchivedPupilsScreen() {
  const { t } = useLocalize()
  const archived = usePupilStore(archivedPupilsSelector)
  return (
    <PupilRows
      data={archived}
      ListEmptyComponent={<EmptyListPlaceholder title={t('coach.pupils.no_pupils')} />}
    />
  )
}
