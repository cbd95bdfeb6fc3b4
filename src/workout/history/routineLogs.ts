import type { WorkoutDto } from '#/api'

type Origin = Pick<WorkoutDto, 'routineId' | 'changedRoutineId'>

/** Also of a day on which other exercises were done, which only the routine's charts leave out. */
export const isLogOf = (routineId: string) => (log: Origin) =>
  log.routineId === routineId || log.changedRoutineId === routineId

/** In the order in which last results are looked for: a routine goes on from its own logs. */
export function ownLogsFirst(history: readonly WorkoutDto[], routineId: string) {
  const isOwn = isLogOf(routineId)
  return [...history.filter(isOwn), ...history.filter((log) => !isOwn(log))]
}
