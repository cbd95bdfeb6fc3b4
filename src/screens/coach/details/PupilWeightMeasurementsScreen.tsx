/*
 * Lists the pupil's weights from the store, page by page. `listEnds` supplies the empty state, the
 * footer and the loading of further pages, while a long press on a row offers to edit or delete
 * it.
 */
import { useWeightActions } from '#/features/body/useWeightActions'
import { WeightHistoryItem } from '#/features/body/WeightHistoryItem'
import { useStackNavigation } from '#/navigation/useStackNavigation'
import { usePupilWeightMeasurementStore } from '#/state/body/pupilWeightStore'
import { fetchPupilWeights } from '#/state/coach/pupilRecords'
import { ScreenFlatList } from '#/ui'
import { listEnds } from './listEnds'

export function PupilWeightMeasurementsScreen({ pupilId }: { pupilId: string }) {
  const navigation = useStackNavigation()
  // The page is read below without a check, so the store has to give one even for a pupil of whom
  // nothing is fetched.
  const page = usePupilWeightMeasurementStore((store) => store.getOrDefault(pupilId))
  const showActions = useWeightActions({
    onEdit: (updateData) => navigation.navigate('PupilAddWeight', { pupilId, updateData }),
    // The store keeps weights by pupil, so a deletion needs both identifiers.
    onDelete: ({ id }) => usePupilWeightMeasurementStore.getState().delete(pupilId, id),
  })

  return (
    <ScreenFlatList
      testID="pupil-weight-list"
      data={page.items}
      keyExtractor={({ id }) => id}
      renderItem={({ item, index }) => (
        <WeightHistoryItem
          item={item}
          index={index}
          history={page.items}
          onLongPress={showActions}
        />
      )}
      {...listEnds(page, () => void fetchPupilWeights(pupilId))}
    />
  )
}
