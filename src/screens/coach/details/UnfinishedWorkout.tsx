import { useSyncExternalStore } from 'react'
import { View } from 'react-native'
import { ReturnButton } from '#/features/workoutPanel/ReturnButton'
import { useIsInView } from '#/navigation/isInFront'
import { storage } from '#/platform/storage'
import { readableWidth } from '#/ui/layout/readableWidth'
import { WorkoutActions } from '#/workout/actions'
import { pupilWorkouts } from '#/workout/state/unfinishedWorkouts'

/** Nothing else reminds of what the coach has begun to log for a pupil. */
export function UnfinishedWorkout({ pupilId }: { pupilId: string }) {
  // Drawn anew when the editor over it, in which it goes on or ends, has closed.
  useIsInView()
  const kept = useSyncExternalStore(storage.stateStorage.onForeignChange, () =>
    pupilWorkouts.find(pupilId),
  )
  if (!kept) return null
  return (
    <View style={readableWidth}>
      <ReturnButton onPress={() => WorkoutActions.returnToPupilWorkout(pupilId, kept)} />
    </View>
  )
}
