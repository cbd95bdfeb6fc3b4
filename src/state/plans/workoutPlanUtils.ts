import type { CreateWorkoutProgram } from '#/api'
import type { Photo } from '#/platform/photos/types'
import * as comparison from '#/workout/plans/planComparison'
import * as days from '#/workout/plans/planDays'
import * as texts from '#/workout/plans/planTexts'
import * as intensity from '#/workout/plans/planUtils'
import { canEditWorkoutProgram, isPlanFromCoach } from './ownership'
import { useWorkoutPlanApiStore } from './planStore'
import { isSessionCompleted } from './sessionUtils'

/** What screens ask about a plan: the engine's rules, and those that need the user or the store. */
export const WorkoutPlanUtils = {
  ...comparison,
  ...days,
  ...texts,
  ...intensity,
  canEditWorkoutProgram,
  isPlanFromCoach,
  isSessionCompleted,
  createProgram: (command: CreateWorkoutProgram, photo?: Photo | null) =>
    useWorkoutPlanApiStore.getState().createAsync(command, photo),
}
