import { useMemo } from 'react'
import { WorkoutLogRow } from '#/features/workoutLog/list/WorkoutLogRow'
import { useLocalize } from '#/localization/LocalizationContext'
import type { ScreenProps } from '#/navigation/params/all'
import { Divider, EmptyListPlaceholder, ScreenFlatList } from '#/ui'
import { filterWorkoutLog } from '#/workout/history/filterWorkoutLog'
import { useWorkoutLogStore } from '#/workout/history/historyStore'
import { usePicker } from './usePicker'

/** Picks a logged workout to repeat. The days of a plan are started from their plan. */
export default function SelectWorkoutScreen({ route }: ScreenProps<'SelectWorkout'>) {
  const { t } = useLocalize()
  const history = useWorkoutLogStore((state) => state.history)
  const workouts = useMemo(() => history.filter(({ workoutPlanId }) => !workoutPlanId), [history])
  const { search, pick } = usePicker(workouts, route.params.onSelect)
  const { data, noQueryData } = filterWorkoutLog(workouts, search.text)
  return (
    <>
      {search.field}
      <ScreenFlatList
        data={data}
        searchText={search.text}
        keyboardShouldPersistTaps="handled"
        keyExtractor={({ id }) => id}
        renderItem={({ item }) => <WorkoutLogRow item={item} onPress={pick} />}
        ItemSeparatorComponent={Divider}
        ListEmptyComponent={
          <EmptyListPlaceholder
            title={t('logs.no_workouts_title')}
            subtitle={t('logs.no_workouts_description')}
            noQueryData={noQueryData}
          />
        }
      />
    </>
  )
}
