import type { ExerciseMetric, RoutineDto, SetType, SetUnit, WorkoutDto, WorkoutSetDto } from '#/api'

/**
 * What the user types stays text until it is sent: repetitions, weights in kilograms (a decimal
 * comma is fine) and, in rows measured in time, milliseconds. An erased value is null, never "".
 */
export type TypedValue = string | null

export interface WorkoutState {
  appState: string
  /** Personal records of this workout, at most one for each exercise. */
  progresses: ExerciseProgress[]
  workout: CurrentWorkout
  timer: RestTimerState
  inProgress: boolean
  workoutState: { showErrors: boolean }
  config: WorkoutStoreConfig
  /** The plan day that the workout was started from. It outlasts a reset: it is sent after that. */
  planSession?: PlanSessionMeta | null
}

/** The running workout, a logged one being edited, or a routine in its editor. */
export interface CurrentWorkout {
  id: string | null
  name: string | null
  notes: string | null
  /** In a routine the time of its creation. */
  startedAt: number | null
  /** The first start of a workout whose start was moved while it ran. */
  movedFrom?: number | null
  /** When a set was last done, which may be long before the workout is saved. */
  loggedAt?: number | null
  /** The nights between its sets, in milliseconds. */
  pausedFor?: number | null
  /** null while the workout runs: it is then measured (`workoutLength.ts`). */
  durationInMinutes: number | null
  routineId?: string | null
  /** Only what the workout has changed since then goes into the routine. */
  routineAtStart?: RoutineDto
  /** Of a logged workout that has departed from its routine. */
  changedRoutineId?: string | null
  routineGroupId?: string | null
  workoutPlanId?: string | null
  /** The logged workout that this one repeats. */
  parentWorkoutId?: string | null
  createdAt?: number | null
  syncedAt?: number | null
  /** The logged workout as its editor has loaded it. */
  base?: WorkoutDto
  exercises: WorkoutExerciseState[]
  /** A coach logs it for this pupil. */
  pupilId?: string
  /** Chosen before the workout is first saved: a second attempt must find what the first has left. */
  reservedIds?: ReservedIds
}

export interface ReservedIds {
  workoutId: string
  /** Of the user's own workouts. */
  newRoutineId?: string
}

export interface WorkoutExerciseState {
  /** Identifies the row on this device; never sent. */
  key: string
  exerciseId: string
  metric: ExerciseMetric
  /** One or two, in display order. */
  units: SetUnit[]
  isSuperset: boolean
  /** true on a superset's first member, false on its last, null between and on plain rows. */
  supersetStarts: boolean | null
  /** Always the position in the list plus one. */
  sequence: number
  /** Absent: no notes field; null: an open, empty one. */
  notes?: string | null
  /** The start of the workout that the row's goals or previous results come from. */
  goalDateTime?: number | null
  /** The key of the row that had its sets, until another exercise was done in their place. */
  partOf?: string
  /** The row as it was asked for, until another exercise was done instead. */
  asked?: WorkoutExerciseState
  sets: WorkoutSetState[]
}

export interface WorkoutSetState {
  /** Becomes the set's identifier when the workout is saved. */
  key: string
  /** The id with which the set was logged, in the editor of its workout. */
  origin?: string
  sequence: number
  type: SetType
  wasDone: boolean
  reps: TypedValue
  weight: TypedValue
  /** Effort on the RPE scale, also when it is shown as RIR. */
  rpe: number | null
  bandWeights: number[]
  /** Whether its repetitions were entered before its weight, and no ✓ has passed that. Editors don't note it. */
  repsCameFirst?: boolean
  /** Values that were not typed but taken over, which go again with the tick. */
  taken?: { reps?: TypedValue; weight?: TypedValue }
  tempo?: string | null
  /** The rest taken before this set, in milliseconds. */
  timer?: number | null
  goal: WorkoutSetGoal | null
  /** Its goal as a warm-up while it is none, or the other way round. */
  otherGoal?: WorkoutSetGoal
  prevResult?: PreviousResult
}

export interface WorkoutSetGoal {
  reps?: TypedValue
  weight?: TypedValue
  bandWeights?: number[]
  rpe?: number | null
  /** A range from a plan day, for when `reps` is empty. */
  minReps?: TypedValue
  maxReps?: TypedValue
  minTimer?: number | null
  maxTimer?: number | null
  timer?: number | null
  /** Nobody has planned the set: it was added, and goes on from the one above. */
  isAdded?: boolean
  /** It was added, but no longer goes on: it asks for a suggested weight. */
  wasAdded?: boolean
  /** Whether its weight was meant for a drop set. Known once the set has got another type. */
  isOfDropSet?: boolean
  /** What was planned, once something else stands there (`withAims`). What it leaves open is as the last time. */
  planned?: Pick<WorkoutSetGoal, 'reps' | 'weight' | 'bandWeights'>
}

export interface PreviousResult {
  reps: TypedValue
  weight: TypedValue
  rpe?: number | null
  bandWeights: number[]
  /** The row's units when the result was logged; other units than today's can't be copied. */
  units: SetUnit[]
}

/** A personal record: the set with an exercise's best estimated one-rep max so far. */
export interface ExerciseProgress {
  /** Known for records of the history. */
  workoutId?: string
  workoutExerciseId: string
  exerciseId: string
  createdAt: number
  set: WorkoutSetDto
}

/** A countdown is a start and a length; nobody has to keep a timer running for it. */
export interface RestTimerState {
  started: boolean
  restTime: number
  clockDateStart: number
  /** The length that was chosen last. It holds for every set without a rest of its own. */
  chosen?: number
  /** The key of the set that was done last: the rest runs before the one after it. */
  lastDone?: string
}

export interface WorkoutStoreConfig {
  isEditMode: boolean
  isRoutineMode: boolean
}

export interface PlanSessionMeta {
  blockSequence: number
  weekSequence: number
  daySequence: number
  /** Tells the day from the others when an edit of the plan has given it another number. */
  dayKey?: string
}
