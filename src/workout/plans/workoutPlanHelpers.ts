import type { WorkoutProgramSetDto } from '#/api'
import { orderByDescending } from '#/utils/lists'
import type { WorkoutPlanDraft } from './draft'

type RepRange = Pick<WorkoutProgramSetDto, 'minReps' | 'maxReps'>

export function isValidSet({ minReps, maxReps }: RepRange): boolean {
  return (minReps ?? -Infinity) <= (maxReps ?? Infinity)
}

export const isValidExercise = ({ sets }: { sets: readonly RepRange[] }) => sets.every(isValidSet)

/** The first day with a range that ends before it begins. */
export function validateWorkoutsInProgram(editor: {
  workoutPlan: Pick<WorkoutPlanDraft, 'blocks'>
}) {
  for (const [blockIndex, { weeks }] of editor.workoutPlan.blocks.entries()) {
    for (const [weekIndex, { days }] of weeks.entries()) {
      const workoutIndex = days.findIndex(({ exercises }) => !exercises.every(isValidExercise))
      if (workoutIndex >= 0) return { blockIndex, weekIndex, workoutIndex }
    }
  }
  return null
}

/** The plans in use come first, the one trained last before all; the others keep their order. */
export function sortWorkoutsByLatestSession<Plan extends { id: string }>(
  plans: readonly Plan[],
  sessions: Readonly<Record<string, { updatedAt?: number | null } | undefined>>,
): Plan[] {
  return orderByDescending(plans, ({ id }) => sessions[id]?.updatedAt ?? 0)
}
