import { produce } from 'immer'
import { withSetAt } from '../arithmetic/workoutLength'
import { withAims } from '../creation/setAims'
import type { WorkoutContext } from './context'
import { goalActions } from './goalActions'
import { recordActions } from './recordActions'
import { restActions } from './restActions'
import { rowActions } from './rowActions'
import { setActions } from './setActions'
import type { WorkoutState } from './types'
import { workoutActions } from './workoutActions'

/** Each changes the draft that it is given, or returns a whole new state. */
const actions = {
  ...workoutActions,
  ...rowActions,
  ...setActions,
  ...restActions,
  ...goalActions,
  ...recordActions,
}

type Actions = typeof actions

type PayloadOf<Action extends (...args: never) => unknown> =
  Parameters<Action> extends [unknown, infer Payload, ...unknown[]] ? Payload : unknown

/** What the workout stores can be told; each type's payload stands beside its function. */
export type WorkoutAction = {
  [Type in keyof Actions]: { type: Type } & PayloadOf<Actions[Type]>
}[keyof Actions]

type Run = (
  state: WorkoutState,
  action: WorkoutAction,
  context: WorkoutContext,
) => WorkoutState | undefined

export function workoutReducer(
  state: WorkoutState,
  action: WorkoutAction,
  context: WorkoutContext,
): WorkoutState {
  // The type of an action names the function that takes this very action.
  const run = actions[action.type] as Run | undefined
  const next = withAimsSince(
    state,
    produce(state, (draft) => run?.(draft, action, context)),
  )
  if (!isLogging(state, next, action)) return next
  return { ...next, workout: withSetAt(next.workout, context.now) }
}

/** A typed value counts for the sets below it at once. */
function withAimsSince(before: WorkoutState, after: WorkoutState): WorkoutState {
  const rows = after.workout.exercises
  if (rows === before.workout.exercises) return after
  const exercises = rows.map((row) =>
    before.workout.exercises.includes(row) ? row : withAims(row),
  )
  if (exercises.every((row, index) => row === rows[index])) return after
  return { ...after, workout: { ...after.workout, exercises } }
}

/**
 * Whether an open set has got its result, or its tick by hand. Typed ones are also ticked as their cell
 * is left, but that can be the next day.
 */
function isLogging(before: WorkoutState, after: WorkoutState, action: WorkoutAction): boolean {
  if (before.config.isEditMode || !('setIndex' in action)) return false
  const [old, set] = [before, after].map(
    ({ workout }) => workout.exercises[action.exerciseIndex]?.sets[action.setIndex],
  )
  if (!old || old.wasDone || old.key !== set?.key) return false
  const isTicked = action.type === '@workout/APPROVE_SET' && set.wasDone
  return isTicked || (old.reps === null && set.reps !== null)
}
