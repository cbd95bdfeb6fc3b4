import { type ExerciseSetPosition, getNextExerciseSet } from '../rows/workOrder'
import { isSetReadyToComplete } from '../validation/readiness'
import type { WorkoutContext } from './context'
import { rowAt, setAt } from './positions'
import type { WorkoutState } from './types'

type Completion = ExerciseSetPosition & {
  /** Whether the rest before the next set starts by itself. */
  autoTimerEnabled: boolean
}

/** Completing sets, and the rests between them. */
export const restActions = {
  '@workout/SCHEDULE_TIMER': reportFailures(completeSet),

  /** Ticks a set, ready or not, or takes its tick away; the countdown then goes on. */
  '@workout/APPROVE_SET': reportFailures((state, action, context) => {
    const set = setAt(state, action)
    const wasDone = set.wasDone
    completeSet(state, action, context)
    set.wasDone = !wasDone
  }),

  '@workout/SET_REST_TIME'(
    state: WorkoutState,
    { restTimeMs }: { restTimeMs: number },
    { now }: WorkoutContext,
  ) {
    changeRest(state, restTimeMs, now)
  },

  '@workout/SET_GOAL_TIMER'(
    state: WorkoutState,
    { exerciseIndex, setIndex, restTimeMs }: ExerciseSetPosition & { restTimeMs: number },
    { now }: WorkoutContext,
  ) {
    const set = rowAt(state, exerciseIndex).sets[setIndex]
    if (isFirstOpenRow(state, exerciseIndex) && set === firstOpenSet(state, exerciseIndex)) {
      changeRest(state, restTimeMs, now)
    }
    if (set) set.timer = restTimeMs
  },

  '@workout/SET_EXERCISE_GOAL_TIMERS'(
    state: WorkoutState,
    { exerciseIndex, restTimeMs }: { exerciseIndex: number; restTimeMs: number },
    { now }: WorkoutContext,
  ) {
    if (isFirstOpenRow(state, exerciseIndex)) changeRest(state, restTimeMs, now)
    for (const set of rowAt(state, exerciseIndex).sets) set.timer = restTimeMs
  },
}

function completeSet(state: WorkoutState, action: Completion, context: WorkoutContext) {
  const { config, timer } = state
  const row = rowAt(state, action.exerciseIndex)
  const set = setAt(state, action)
  if (config.isEditMode || config.isRoutineMode) return
  if (set.wasDone || !isSetReadyToComplete(set, row)) return

  set.wasDone = true
  // The rest as it was really taken, with every change made while it ran.
  if (set.sequence > 1 && row.sequence > 1 && timer.restTime) set.timer = timer.restTime
  if (action.autoTimerEnabled) restBeforeNextSet(state, action, context)
  timer.clockDateStart = context.now
  timer.started = true
}

function restBeforeNextSet(
  { timer, workout }: WorkoutState,
  { exerciseIndex, setIndex }: ExerciseSetPosition,
  { now, emit, exercise: findExercise }: WorkoutContext,
) {
  const next = getNextExerciseSet(workout.exercises, exerciseIndex, setIndex)
  const row = workout.exercises[next.exerciseIndex]
  const set = row?.sets[next.setIndex]
  timer.restTime = set?.timer ?? 0
  if (next.isLastSet) return emit({ type: 'activityOver' })

  const exercise = row && findExercise(row.exerciseId)
  if (!set || !exercise || !timer.restTime) return
  const activity = {
    exercise,
    workoutName: workout.name ?? '',
    timerEndTime: now + timer.restTime,
    setSequence: set.sequence,
  }
  emit({ type: 'restStarted', activity })
}

/** A running countdown keeps its start. */
function changeRest({ timer }: WorkoutState, restTimeMs: number, now: number) {
  if (!timer.started) timer.clockDateStart = now
  timer.restTime = restTimeMs
  timer.started = true
}

/** In the order of the list, whatever the supersets say. */
function isFirstOpenRow({ workout }: WorkoutState, exerciseIndex: number) {
  const firstOpen = workout.exercises.findIndex(({ sets }) => sets.some(({ wasDone }) => !wasDone))
  return firstOpen === exerciseIndex
}

function firstOpenSet(state: WorkoutState, exerciseIndex: number) {
  return rowAt(state, exerciseIndex).sets.find(({ wasDone }) => !wasDone)
}

/** Ticking a set must not throw: it often runs while a cell is being left. */
function reportFailures(complete: typeof completeSet): typeof completeSet {
  return (state, action, context) => {
    try {
      complete(state, action, context)
    } catch (failure) {
      context.emit({ type: 'failed', failure })
    }
  }
}
