import type { RoutineDto, TrainingBandDto, WorkoutDto, WorkoutSetDto } from '#/api'
import type { Baseline } from '#/state/plans/sessionUtils'
import type { RepMaxTestResult } from '#/workout/creation/repMaxTest'
import type { Indexes } from '#/workout/rows/moveRows'
import type { CurrentWorkout } from '#/workout/state/types'

/** A row of a workout, a routine or a plan day. */
export interface ReorderableRow {
  key: string
  exerciseId: string
  isSuperset: boolean
  supersetStarts?: boolean | null
}

export interface WorkoutParams {
  NewTrainingBand:
    | { mode: 'edit'; band: TrainingBandDto; onCreated?: undefined }
    | { band?: undefined; onCreated(band: TrainingBandDto): void }
    | undefined
  TrainingBandList: undefined
  TrenvoScreen: undefined
  SelectWorkout: { onSelect(workout: WorkoutDto): void }
  SelectRoutineWorkout: { onSelect(routine: RoutineDto): void }
  /** With "true" the cursor goes to the first set that is not ready. */
  NewWorkout: { autoFocus?: string } | undefined
  LoadGoal: {
    exerciseId: string
    pupilId?: string
    onLoadGoal: (sets: WorkoutSetDto[], startedAt: number) => void
  }
  ReorderWorkoutExercises: {
    items: readonly ReorderableRow[]
    /** The items are the members of one superset, and each moves by itself. */
    isSuperset?: boolean
    onDrag: (move: { fromIndexes: Indexes; toIndexes: Indexes }) => void
  }
  WorkoutSettings: undefined
  OneRepMaxTest: {
    exerciseIds: string[]
    isWorkoutProgram?: boolean
    /** Earlier results that are corrected now. */
    baselines?: readonly Baseline[]
    /** Resolves when the test has been left, or stays after all. */
    onSubmit(results: RepMaxTestResult[]): unknown
  }
  WorkoutSubmit: { workout: CurrentWorkout }
}
