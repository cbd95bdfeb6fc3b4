/*
 * Lists what the screens for training plans must be given: some take an id, others the plan itself
 * or positions within it.
 */
import type { FolderDto, WorkoutProgramDto } from '#/api'
import type { DayIndexes } from '#/workout/plans/planDays'

export interface PlanParams {
  WorkoutPlanList: undefined
  MyWorkoutPlanList: undefined
  WorkoutPlanDetails: { id: string }
  WorkoutPlanDayDetails: DayIndexes & { program: WorkoutProgramDto }
  WorkoutPlanSessionDetails: { workoutPlanId: string; sessionId: string; title?: string }
  /** Choosing the selected folder again hands back none. */
  SelectPlanFolder: { selectedFolderId?: string | null; onSelect(folder?: FolderDto): void }
  NewWorkoutPlan: { folderId?: string } | undefined
  EditWorkoutPlan: undefined
  EditWorkoutPlanWorkout: {
    isEditMode: boolean
    blockIndex: number
    /**
     * Required here, whereas the cycle generator's `weekIndex` may be null to mean a whole block.
     */
    weekIndex: number
    workoutIndex: number
  }
}
