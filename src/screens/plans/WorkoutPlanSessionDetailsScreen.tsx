/*
 * Finds a session by the route's ids and lists its workouts by month, under a chart of their
 * volume. The session names its workouts by id, and the workout log supplies the workouts
 * themselves, so the screen follows both stores.
 */
import { useLayoutEffect, useMemo } from 'react'
import { StyleSheet, View } from 'react-native'
import { useShallow } from 'zustand/react/shallow'
import type { WorkoutDto } from '#/api'
import { PeriodContext } from '#/features/charts/exercise/contexts'
import { VolumeExerciseChart } from '#/features/charts/exercise/historyCharts'
import { groupByMonth } from '#/features/workoutLog/list/months'
import { WorkoutLogRow } from '#/features/workoutLog/list/WorkoutLogRow'
import { WorkoutLogRowSection } from '#/features/workoutLog/list/WorkoutLogRowSection'
import { showWorkoutDetails } from '#/features/workoutLog/showWorkoutDetails'
import type { ScreenProps } from '#/navigation/params/all'
import { Divider, ScreenSectionList, Spacing } from '#/ui'
import { useWorkoutLogStore } from '#/workout/history/historyStore'
import { usePlanSessionStore } from '#/workout/plans/planSessionStore'
import { volumePoints } from './volumePoints'

/** The workouts of one run through a plan. */
export default function WorkoutPlanSessionDetailsScreen(
  props: ScreenProps<'WorkoutPlanSessionDetails'>,
) {
  const { navigation, route } = props
  const { workoutPlanId, sessionId, title } = route.params
  // A plan without sessions and an unknown session id both give undefined. The ids then fall back
  // to an empty array, and the list gets no workouts instead of failing.
  const session = usePlanSessionStore(({ workoutPlanSessions }) =>
    workoutPlanSessions[workoutPlanId]?.find(({ id }) => id === sessionId),
  )
  const workoutIds = session?.workoutProgramDaySessions.map(({ workoutId }) => workoutId) ?? []
  // useShallow hands back the previous array while its elements are the same, even if the lookup
  // builds a new one. That avoids needless renders and keeps the chart's memo valid.
  const workouts = useWorkoutLogStore(useShallow((log) => log.getWorkoutsByIds(workoutIds)))

  useLayoutEffect(() => {
    // Without a title in the route the screen keeps the one it has.
    if (title) navigation.setOptions({ title })
  }, [navigation, title])

  return (
    <ScreenSectionList
      sections={groupByMonth(workouts)}
      keyExtractor={({ id }) => id}
      ItemSeparatorComponent={Divider}
      ListHeaderComponent={<TotalVolumeExerciseChart workouts={workouts} />}
      renderSectionHeader={({ section }) => <WorkoutLogRowSection {...section} />}
      renderItem={({ item }) => <WorkoutLogRow item={item} onPress={showWorkoutDetails} />}
    />
  )
}

function TotalVolumeExerciseChart({ workouts }: { workouts: WorkoutDto[] }) {
  // Compares the array by identity, so it relies on the stable result of the store hook above.
  const data = useMemo(() => volumePoints(workouts), [workouts])
  return (
    <View style={styles.chart}>
      <PeriodContext value="All">
        <VolumeExerciseChart data={data} />
      </PeriodContext>
    </View>
  )
}

const styles = StyleSheet.create({ chart: { padding: Spacing.Horizontal } })
