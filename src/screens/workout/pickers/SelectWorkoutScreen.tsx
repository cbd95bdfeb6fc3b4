/*
 * Lists logged workouts by month, with a search field, and hands the pressed one to the onSelect
 * that came with the route. The history passes through three steps, each memoized on the one
 * before: workouts of plans are dropped, the search text is applied, and the rest is grouped into
 * sections.
 */
import { useMemo } from 'react'
import { groupByMonth } from '#/features/workoutLog/list/months'
import { WorkoutLogRow } from '#/features/workoutLog/list/WorkoutLogRow'
import { WorkoutLogRowSection } from '#/features/workoutLog/list/WorkoutLogRowSection'
import { useLocalize } from '#/localization/LocalizationContext'
import type { ScreenProps } from '#/navigation/params/all'
import { Divider, EmptyListPlaceholder, ScreenSectionList } from '#/ui'
import { filterWorkoutLog } from '#/workout/history/filterWorkoutLog'
import { useWorkoutLogStore } from '#/workout/history/historyStore'
import { usePicker } from './usePicker'

/** Picks a logged workout to repeat. The days of a plan are started from their plan. */
export default function SelectWorkoutScreen({ route }: ScreenProps<'SelectWorkout'>) {
  const { t } = useLocalize()
  const history = useWorkoutLogStore((state) => state.history)
  // filter returns a new array each time, so without this memo the two below would run again on
  // every render.
  const workouts = useMemo(() => history.filter(({ workoutPlanId }) => !workoutPlanId), [history])
  // Gets the workouts without those of plans, so the search is absent when nothing here can be
  // picked, even if the history has entries.
  const { search, pick } = usePicker(workouts, route.params.onSelect)
  const { data, noQueryData } = useMemo(
    () => filterWorkoutLog(workouts, search.text),
    [workouts, search.text],
  )
  const months = useMemo(() => groupByMonth(data), [data])
  return (
    <>
      {search.field}
      <ScreenSectionList
        stickySectionHeadersEnabled
        sections={months}
        searchText={search.text}
        keyExtractor={({ id }) => id}
        renderSectionHeader={({ section }) => <WorkoutLogRowSection {...section} />}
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
