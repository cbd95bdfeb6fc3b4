import { produce } from 'immer'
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
  return produce(state, (draft) => run?.(draft, action, context))
}
