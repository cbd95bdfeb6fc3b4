import { useLocalize } from '#/localization/LocalizationContext'
import { EmptyListPlaceholder, ScreenSpinner } from '#/ui'

export function MissingWorkout({ isLoading }: { isLoading: boolean }) {
  const { t } = useLocalize()
  if (isLoading) return <ScreenSpinner />
  return <EmptyListPlaceholder title={t('workout_details.not_found')} />
}
