import { useNavigation } from '@react-navigation/native'
import { useEffect, useEffectEvent } from 'react'
import { useWorkoutStore } from '#/workout/state/stores'

/** A link may outlive its workout, and another window may have finished it. */
export function useLeaveAfterWorkout(leave: () => void) {
  const navigation = useNavigation()
  const inProgress = useWorkoutStore((state) => state.inProgress)
  const leaveIfInFront = useEffectEvent(() => navigation.isFocused() && leave())

  useEffect(() => {
    if (inProgress) return
    leaveIfInFront()
    return navigation.addListener('focus', () => leaveIfInFront())
  }, [navigation, inProgress])
}
