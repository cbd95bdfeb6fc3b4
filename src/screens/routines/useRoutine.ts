import { useMemo } from 'react'
import { useWorkoutLogStore } from '#/workout/history/historyStore'
import { useQueueStore } from '#/workout/queue/queueStore'
import { useRoutineStore } from '#/workout/routines/routineStore'

/** The backend may give a new routine another id while a screen shows it. */
const useCurrentId = (id: string) => useQueueStore(({ idConflicts }) => idConflicts[id] ?? id)

export function useRoutine(routineId: string) {
  const currentId = useCurrentId(routineId)
  return useRoutineStore(({ routines }) => routines.find(({ id }) => id === currentId))
}

/** The workouts that were started from the routine, newest first. */
export function useRoutineLogs(routineId: string) {
  const currentId = useCurrentId(routineId)
  const history = useWorkoutLogStore((state) => state.history)
  return useMemo(() => history.filter((log) => log.routineId === currentId), [history, currentId])
}
