import { useEffect } from 'react'
import { useIsInView } from '#/navigation/isInFront'
import { useRoutineStore } from '#/workout/routines/routineStore'

/** For a screen that leads to writing a routine: it should start from what another device has saved. */
export function useFreshRoutines() {
  const isInView = useIsInView()

  useEffect(() => {
    if (isInView) void useRoutineStore.getState().fetchAll()
  }, [isInView])
}
