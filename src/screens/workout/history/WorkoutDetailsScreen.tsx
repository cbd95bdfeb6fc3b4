import { useEffect, useMemo } from 'react'
import { StyleSheet, View } from 'react-native'
import { useUserStore } from '#/auth/userStore'
import { LoggedWorkout } from '#/features/workoutLog/details/LoggedWorkout'
import { MissingWorkout } from '#/features/workoutLog/MissingWorkout'
import { WorkoutLogContextMenu } from '#/features/workoutLog/WorkoutLogContextMenu'
import { useIsInView } from '#/navigation/isInFront'
import type { ScreenProps } from '#/navigation/params/all'
import { attempt } from '#/services/logging/attempt'
import { Header, ScreenScrollView } from '#/ui'
import { useHeader } from '#/ui/components/screens/useHeader'
import { useWorkoutLogStore } from '#/workout/history/historyStore'
import { useWorkout } from './useWorkout'

export default function WorkoutDetailsScreen({ route, navigation }: ScreenProps<'WorkoutDetails'>) {
  const { workoutId, workoutIds } = route.params
  const { workout, isOwn, ...lookup } = useWorkout(workoutId)
  const gender = useUserStore(({ user }) => user.gender)
  const { above, below } = useNeighbours(workoutId, workoutIds)
  const isInView = useIsInView()

  // The editor starts from this copy, and would undo what another device has changed since.
  useEffect(() => {
    if (isOwn && isInView) void attempt(() => useWorkoutLogStore.getState().refresh(workoutId))
  }, [workoutId, isOwn, isInView])

  useHeader({
    // Somebody else's workout is there to be read: every action would make it the user's own.
    headerRight: () =>
      workout &&
      isOwn && (
        <View style={styles.controls}>
          {workoutIds && (
            <Header.UpDown
              upDisabled={!above}
              downDisabled={!below}
              onUpPress={() => navigation.setParams({ workoutId: above })}
              onDownPress={() => navigation.setParams({ workoutId: below })}
            />
          )}
          <WorkoutLogContextMenu workout={workout} {...Header.menu()}>
            <Header.Options />
          </WorkoutLogContextMenu>
        </View>
      ),
  })

  if (!workout) return <MissingWorkout {...lookup} />
  return (
    // With the key, each workout that the user steps to begins at its top.
    <ScreenScrollView key={workoutId} contentContainerStyle={styles.content}>
      <LoggedWorkout workout={workout} gender={gender} />
    </ScreenScrollView>
  )
}

/** Among those of the listed workouts that the history holds, in its order. */
function useNeighbours(workoutId: string, workoutIds: readonly string[] | undefined) {
  const history = useWorkoutLogStore((store) => store.history)
  const steps = useMemo(() => {
    const listed = new Set(workoutIds)
    return history.map(({ id }) => id).filter((id) => listed.has(id))
  }, [history, workoutIds])
  const place = steps.indexOf(workoutId)
  return place < 0 ? {} : { above: steps[place - 1], below: steps[place + 1] }
}

const styles = StyleSheet.create({
  controls: { flexDirection: 'row', alignItems: 'center' },
  content: { paddingBottom: 32 },
})
