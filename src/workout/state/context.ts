import type { ExerciseDto, WeightUnit, WorkoutDto } from '#/api'
import type { SetValues } from '../arithmetic/repMax'
import type { Successors } from '../creation/loggedRows'

/**
 * All that the reducer knows beside state and action. The store fills it for each action, so the
 * reducer itself asks no clock, no random source and no other store, and a test can name each value.
 */
export interface WorkoutContext {
  now: number
  newId(): string
  exercise(id: string): ExerciseDto | undefined
  successors: Successors
  /** Kilograms, from the newest measurement. */
  bodyWeight: number | undefined
  /** Without any to choose from, a set with bands is logged with 0 kg. */
  hasBands(): boolean
  /** False until years of workouts have reached a new device: any set would look like a record. */
  hasHistory: boolean
  /** Logged sets of an exercise, the user's best ever among them. */
  setsToBeat(exerciseId: string): readonly SetValues[]
  /** Logged workouts of the user or of one of a coach's pupils, newest first. */
  history(pupilId?: string): readonly WorkoutDto[]
  suggestsResults: boolean
  /** Whether the rest before the next set starts by itself. */
  startsRests: boolean
  weightUnit: WeightUnit
  /** For what happens outside the state; the store carries it out after the reducer has returned. */
  emit(effect: WorkoutEffect): void
}

/** The rest before the next set, as the lock screen shows it. */
export interface LiveActivity {
  exercise: ExerciseDto
  workoutName: string
  timerEndTime: number
  setSequence: number
}

export type WorkoutEffect =
  | { type: 'gaveUp' }
  | { type: 'newRecord'; exercise: ExerciseDto; repMax: number }
  | { type: 'restStarted'; activity: LiveActivity }
  | { type: 'activityOver' }
  | { type: 'rowMissing' }
  | { type: 'failed'; failure: unknown }
