import { groupRoutines } from '#/workout/routines/routineLists'
import { useRoutineStore } from '#/workout/routines/routineStore'

/** The routines whose name holds the query, folder by folder. */
export function useGroupedRoutines(query: string, withUngrouped = false) {
  const routines = useRoutineStore((state) => state.routines)
  const groups = useRoutineStore((state) => state.groups)
  return groupRoutines({ routines, groups }, query).filter(
    ({ isUngroupedRoutine }) => withUngrouped || !isUngroupedRoutine,
  )
}
