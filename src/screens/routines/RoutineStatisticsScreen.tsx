/*
 * Draws one volume chart for each exercise found in the logs of a routine. The exercises of those
 * workouts are flattened into dated rows, grouped by exercise and converted to chart points, and
 * the library supplies only the headings.
 */
import { useMemo } from 'react'
import { BaseChart } from '#/features/charts/BaseChart'
import { useDataConverter } from '#/features/charts/useDataConverter'
import type { ScreenProps } from '#/navigation/params/all'
import { EmptyListPlaceholder, ScreenScrollView, Spacing } from '#/ui'
import { ThemedContainer } from '#/ui/components/cards/ThemedContainer'
import { arrGroupBy } from '#/utils/lists'
import { useExerciseStore } from '#/workout/exercises/exerciseStore'
import { getExerciseName } from '#/workout/exercises/names'
import { useRoutineLogs } from './useRoutine'

/** How the volume of each exercise has developed over the workouts of one routine. */
export default function RoutineStatisticsScreen({ route }: ScreenProps<'RoutineStatistics'>) {
  const logs = useRoutineLogs(route.params.routineId)
  const library = useExerciseStore((state) => state.exercises)
  const { convertWorkoutExerciseData } = useDataConverter()

  const charts = useMemo(() => {
    // The start of the workout is written after the spread, so it replaces any `createdAt` that
    // the row brings along.
    const rows = logs.flatMap(({ workoutExercises, startedAt }) =>
      workoutExercises.map((row) => ({ ...row, createdAt: startedAt })),
    )
    // Two workouts that both contain a squat give one squat chart built from both rows.
    return arrGroupBy(rows, ({ exerciseId }) => exerciseId).map(({ key, value }) => ({
      exerciseId: key,
      points: convertWorkoutExerciseData(value),
    }))
  }, [logs, convertWorkoutExerciseData])

  // Also covers workouts that contain no exercises, since it looks at the charts and not at the
  // logs.
  if (charts.length === 0) return <EmptyListPlaceholder />
  return (
    // Nothing in it takes the focus, which a keyboard needs to scroll.
    <ScreenScrollView tabIndex={0} contentContainerStyle={{ paddingTop: Spacing.Base }}>
      {charts.map(({ exerciseId, points }) => (
        <ThemedContainer key={exerciseId} header={getExerciseName(library[exerciseId])}>
          <BaseChart data={points} height={180} />
        </ThemedContainer>
      ))}
    </ScreenScrollView>
  )
}
