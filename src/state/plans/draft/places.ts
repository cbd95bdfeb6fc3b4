/*
 * Finds weeks, days and exercises of a plan by their indexes: the lookups for days and exercises
 * build on that of the level above and give undefined when an index leads nowhere, while two
 * functions list all weeks or days in order.
 */
import type { WorkoutPlanDraft } from '#/workout/plans/draft'

/** All positions count from 0, each within what holds it. */
export interface WeekPlace {
  blockIndex: number
  weekIndex: number
}

export interface DayPlace extends WeekPlace {
  workoutIndex: number
}

export interface ExercisePlace extends DayPlace {
  exerciseIndex: number
}

type Plan = Pick<WorkoutPlanDraft, 'blocks'>

export const weekAt = ({ blocks }: Plan, at: WeekPlace) =>
  blocks[at.blockIndex]?.weeks[at.weekIndex]

export const dayAt = (plan: Plan, at: DayPlace) => weekAt(plan, at)?.days[at.workoutIndex]

export const exerciseAt = (plan: Plan, at: ExercisePlace) =>
  dayAt(plan, at)?.exercises[at.exerciseIndex]

export const allWeeks = ({ blocks }: Plan) => blocks.flatMap(({ weeks }) => weeks)

export const allDays = (plan: Plan) => allWeeks(plan).flatMap(({ days }) => days)
