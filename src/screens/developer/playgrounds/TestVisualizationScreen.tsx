import { useState } from 'react'
import { WorkoutSummary } from '#/features/workoutLog/summary/WorkoutSummary'
import { EmptyListPlaceholder, Header, ScreenScrollView } from '#/ui'
import { useHeader } from '#/ui/components/screens/useHeader'
import { useWorkoutLogStore } from '#/workout/history/historyStore'

/** Steps through the summaries of the whole history. */
export default function TestVisualizationScreen() {
  const history = useWorkoutLogStore((state) => state.history)
  const [shownId, show] = useState<string>()
  const found = history.findIndex(({ id }) => id === shownId)
  const index = Math.max(found, 0)
  const [newer, workout, older] = [history[index - 1], history[index], history[index + 1]]

  useHeader({
    title: workout?.name ?? '',
    headerRight: () => (
      <Header.UpDown
        upDisabled={!newer}
        downDisabled={!older}
        onUpPress={() => show(newer?.id)}
        onDownPress={() => show(older?.id)}
      />
    ),
  })

  if (!workout) return <EmptyListPlaceholder title="No workouts to show" />
  return (
    <ScreenScrollView tabIndex={0}>
      <WorkoutSummary key={workout.id} workout={workout} />
    </ScreenScrollView>
  )
}
