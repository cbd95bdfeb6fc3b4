import type { Gender, WorkoutDto } from '#/api'
import type { WorkoutStore } from '#/workout/state/stores'

/** The history's own copy is shown where there is one; else `workout`, which may be anybody's. */
interface ShownWorkout {
  workoutId: string
  workout?: WorkoutDto
}

export interface HistoryParams {
  TrainingHistory: undefined
  CalendarLogs: undefined
  /** `workoutIds`: the workouts to step through. */
  WorkoutDetails: { workoutId: string; workoutIds?: string[] }
  /** With `pupilId` the volumes count that pupil's body weight. */
  WorkoutSummary: ShownWorkout & { gender?: Gender | null; pupilId?: string }
  ShareSummary: ShownWorkout
  EditWorkout: { workout: WorkoutDto; editor: WorkoutStore }
}
