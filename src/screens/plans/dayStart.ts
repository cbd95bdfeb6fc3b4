import type { WorkoutProgramDto, WorkoutProgramSessionDtoV2 } from '#/api'
import { findDaySession, findNextWorkout, type PlanDayPosition } from '#/workout/plans/planDays'

/** What starting this day would be. A day that is done can't be started again. */
export function dayStart(
  plan: Pick<WorkoutProgramDto, 'blocks'>,
  day: PlanDayPosition,
  session?: Pick<WorkoutProgramSessionDtoV2, 'workoutProgramDaySessions'>,
) {
  const done = session?.workoutProgramDaySessions
  if (findNextWorkout(plan, done)?.workout === day.workout) return 'next'
  if (!done) return 'planFromHere'
  return findDaySession(day, done) ? undefined : 'outOfTurn'
}
