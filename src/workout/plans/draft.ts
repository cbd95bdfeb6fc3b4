import type {
  WorkoutProgramBlockDto,
  WorkoutProgramDayDto,
  WorkoutProgramDto,
  WorkoutProgramExerciseDto,
  WorkoutProgramSetDto,
  WorkoutProgramWeekDto,
} from '#/api'
import type { Photo } from '#/platform/photos/types'

type PlanFields =
  | 'loadIndicator'
  | 'name'
  | 'description'
  | 'advancementLevels'
  | 'workoutGoals'
  | 'workoutTypes'
  | 'workoutProgramFolderId'
  | 'isFeatured'

/** A plan in its editor. Keys of exercises and sets are never sent. */
export interface WorkoutPlanDraft extends Pick<WorkoutProgramDto, PlanFields> {
  /** Absent while the plan is new. */
  id?: string
  preferredGender?: WorkoutProgramDto['preferredGender']
  /** Picked for a new plan. */
  image: Photo | null
  blocks: WorkoutPlanDraftBlock[]
}

export interface WorkoutPlanDraftBlock extends Omit<WorkoutProgramBlockDto, 'weeks'> {
  weeks: WorkoutPlanDraftWeek[]
}

export interface WorkoutPlanDraftWeek extends Omit<WorkoutProgramWeekDto, 'days'> {
  days: WorkoutPlanDraftDay[]
}

export interface WorkoutPlanDraftDay extends Omit<WorkoutProgramDayDto, 'exercises'> {
  key: string
  exercises: WorkoutPlanDraftExercise[]
}

export interface WorkoutPlanDraftExercise extends Omit<WorkoutProgramExerciseDto, 'sets'> {
  key: string
  supersetStarts: boolean | null
  sets: WorkoutPlanDraftSet[]
}

export interface WorkoutPlanDraftSet
  extends Omit<WorkoutProgramSetDto, 'goalPercent' | 'additionalWeight'> {
  key: string
  /** As typed, a decimal comma included; so is `additionalWeight`. */
  goalPercent?: string
  additionalWeight?: string
}
