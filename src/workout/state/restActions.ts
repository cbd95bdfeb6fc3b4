import { getExerciseSupersets } from '../arithmetic/supersets'
import { type ExerciseSetPosition, inWorkOrder } from '../rows/workOrder'
import { isSetReadyToComplete } from '../validation/readiness'
import type { WorkoutContext } from './context'
import { findSetAfterRest, rowAt, setAt } from './positions'
import { returnTaken } from './takenValues'
import type { WorkoutSetState, WorkoutState } from './types'

/** Completing sets, and the rests between them. */
export const restActions = {
  '@workout/SCHEDULE_TIMER': reportFailures(completeSet),

  /** Ticks a set that has its values, or takes its tick away; the countdown then goes on. */
  '@workout/APPROVE_SET': reportFailures((state, action, context) => {
    const set = setAt(state, action)
    const { wasDone } = set
    completeSet(state, action, context)
    const isReady = isSetReadyToComplete(set, rowAt(state, action.exerciseIndex))
    set.wasDone = !wasDone && isReady
    // A set that was erased keeps what is left: somebody corrects it. In the editor of a log, each does.
    if (wasDone && isReady && !state.config.isEditMode) returnTaken(set)
  }),

  /** For whoever starts a hold. The clock then counts how long the rest is over. */
  '@workout/END_REST'({ timer }: WorkoutState, _action: object, { now, emit }: WorkoutContext) {
    if (timer.clockDateStart + timer.restTime <= now) return
    timer.clockDateStart = now - timer.restTime
    emit({ type: 'activityOver' })
  },

  '@workout/SET_REST_TIME'(
    state: WorkoutState,
    { restTimeMs }: { restTimeMs: number },
    context: WorkoutContext,
  ) {
    const next = findSetAfterRest(state)
    changeRest(state, next, restTimeMs, context)
    if (next) takeRest(setAt(state, next), restTimeMs)
  },

  '@workout/SET_GOAL_TIMER'(
    state: WorkoutState,
    { restTimeMs, ...at }: ExerciseSetPosition & { restTimeMs: number },
    context: WorkoutContext,
  ) {
    const set = rowAt(state, at.exerciseIndex).sets[at.setIndex]
    if (set && isAfterRest(state, set)) changeRest(state, at, restTimeMs, context)
    if (set) set.timer = restTimeMs
  },

  '@workout/SET_EXERCISE_GOAL_TIMERS'(
    state: WorkoutState,
    { exerciseIndex, restTimeMs }: { exerciseIndex: number; restTimeMs: number },
    context: WorkoutContext,
  ) {
    rowAt(state, exerciseIndex).sets.forEach((set, setIndex) => {
      if (set.type === 'DROPSET') return
      const at = { exerciseIndex, setIndex }
      if (isAfterRest(state, set)) changeRest(state, at, restTimeMs, context)
      set.timer = restTimeMs
    })
  },
}

type Change<Action> = (state: WorkoutState, action: Action, context: WorkoutContext) => void

/**
 * Added sets take the rest that is in force, unless they bring their own. If one of them is up next,
 * the countdown is already its rest.
 */
export function withRestInForce<Action>(add: Change<Action>): Change<Action> {
  return (state, action, context) => {
    const { timer, workout } = state
    const known = new Set(workout.exercises.flatMap(({ sets }) => sets.map(({ key }) => key)))
    const isNew = (at: ExerciseSetPosition) => !known.has(setAt(state, at).key)
    add(state, action, context)
    if (state.config.isEditMode) return
    for (const at of inWorkOrder(workout.exercises)) {
      if (isNew(at)) fillRest(state, at, timer.chosen ?? timer.restTime)
    }
    const next = findSetAfterRest(state)
    if (!next || !isNew(next)) return
    const set = setAt(state, next)
    if (timer.restTime) takeRest(set, timer.restTime)
    else if (timer.started && context.startsRests) timer.restTime = set.timer ?? 0
  }
}

/** Drop sets and the other members of a superset follow the set before them without a rest. */
function fillRest(state: WorkoutState, at: ExerciseSetPosition, restTimeMs: number | undefined) {
  const { isSuperset, supersetStarts } = rowAt(state, at.exerciseIndex)
  const set = setAt(state, at)
  if (set.type !== 'DROPSET' && (!isSuperset || supersetStarts)) set.timer ||= restTimeMs
}

/** A drop set has no rest, unless somebody chooses one for it alone. */
function takeRest(set: WorkoutSetState, restTimeMs: number) {
  if (set.type !== 'DROPSET') set.timer = restTimeMs
}

function isAfterRest(state: WorkoutState, set: WorkoutSetState) {
  const next = findSetAfterRest(state)
  return next !== null && setAt(state, next) === set
}

function completeSet(state: WorkoutState, action: ExerciseSetPosition, context: WorkoutContext) {
  const { config, timer, workout } = state
  const row = rowAt(state, action.exerciseIndex)
  const set = setAt(state, action)
  if (config.isEditMode || config.isRoutineMode) return
  if (set.wasDone || !isSetReadyToComplete(set, row)) return

  // The rest as it was really taken, with every change made while it ran.
  if (set.sequence > 1 && row.sequence > 1 && timer.restTime && isAfterRest(state, set)) {
    takeRest(set, timer.restTime)
  }
  set.wasDone = true
  timer.lastDone = set.key
  timer.clockDateStart = context.now
  timer.started = true
  if (!context.startsRests) return

  const next = findSetAfterRest(state)
  if (next) fillRest(state, next, timer.chosen)
  // After the very last set another round may be added. It would follow the same rest as this one.
  const [first = row] = getExerciseSupersets(workout.exercises, action.exerciseIndex)
  timer.restTime = (next ? setAt(state, next) : first.sets.at(-1))?.timer ?? 0
  showOnLockScreen(state, next, context)
}

/** A running countdown keeps its start. */
function changeRest(
  state: WorkoutState,
  next: ExerciseSetPosition | null,
  restTimeMs: number,
  context: WorkoutContext,
) {
  const { timer } = state
  timer.restTime = restTimeMs
  timer.chosen = restTimeMs
  if (timer.started) return showOnLockScreen(state, next, context)
  timer.clockDateStart = context.now
  timer.started = true
}

/** The rest, as long as it lasts, and the set that comes after it. */
function showOnLockScreen(
  { timer, workout }: WorkoutState,
  next: ExerciseSetPosition | null,
  { now, emit, exercise: findExercise }: WorkoutContext,
) {
  const row = next && workout.exercises[next.exerciseIndex]
  const exercise = row && findExercise(row.exerciseId)
  const timerEndTime = timer.clockDateStart + timer.restTime
  if (!exercise || timerEndTime <= now) return emit({ type: 'activityOver' })
  const workoutName = workout.name ?? ''
  const activity = { exercise, workoutName, timerEndTime, setSequence: next.setIndex + 1 }
  emit({ type: 'restStarted', activity })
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
