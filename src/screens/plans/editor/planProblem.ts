/*
 * Finds what stops a draft from being saved and returns it with its place, or undefined when
 * nothing does. The checks run from the outside in: name, blocks, weeks, then the ranges of the
 * sets.
 */
import type { DayPlace, WeekPlace } from '#/state/plans/draft/places'
import type {
  WorkoutPlanDraft,
  WorkoutPlanDraftBlock,
  WorkoutPlanDraftWeek,
} from '#/workout/plans/draft'
import { validateWorkoutsInProgram } from '#/workout/plans/workoutPlanHelpers'

/** `isAll`: the plan has nothing but this empty block or week. */
export type PlanProblem =
  | { kind: 'noName' }
  | { kind: 'noBlock' }
  | { kind: 'emptyBlock'; block: WorkoutPlanDraftBlock; blockIndex: number; isAll: boolean }
  | { kind: 'emptyWeek'; week: WorkoutPlanDraftWeek; at: WeekPlace; isAll: boolean }
  | { kind: 'invalidRange'; at: DayPlace }

/** The first thing that keeps a draft from being saved. */
export function findProblem(
  workoutPlan: Pick<WorkoutPlanDraft, 'name' | 'blocks'>,
): PlanProblem | undefined {
  const { name, blocks } = workoutPlan
  if (Object.keys(name).length === 0) return { kind: 'noName' }
  if (blocks.length === 0) return { kind: 'noBlock' }
  // True for a single block; for an empty week that block must also have no other week.
  const isAll = blocks.length === 1

  // All blocks are checked before any week. With an empty week in block 0 and no weeks in block 1,
  // the empty block 1 is reported first.
  for (const [blockIndex, block] of blocks.entries()) {
    if (block.weeks.length === 0) return { kind: 'emptyBlock', block, blockIndex, isAll }
  }
  for (const [blockIndex, { weeks }] of blocks.entries()) {
    // With no empty week this is -1, and weeks[-1] is undefined, so the loop goes on to the next
    // block.
    const weekIndex = weeks.findIndex(({ days }) => days.length === 0)
    const week = weeks[weekIndex]
    if (!week) continue
    const at = { blockIndex, weekIndex }
    return { kind: 'emptyWeek', week, at, isAll: isAll && weeks.length === 1 }
  }
  const at = validateWorkoutsInProgram({ workoutPlan })
  return at ? { kind: 'invalidRange', at } : undefined
}
