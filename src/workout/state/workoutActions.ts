/*
 * Creates, loads, edits and closes the workout as a whole, as functions keyed by the action type
 * under which `workoutReducer` looks them up. They run inside immer's `produce`: those that start,
 * load or drop a workout return a complete new state, while the rest change the draft and return
 * nothing. One function must not do both, because immer throws when a changed draft is answered
 * with another value. The current time and outgoing events come through the context.
 */
import type { RoutineDto, WorkoutDto } from '#/api'
import type { WorkoutContext } from './context'
import { emptyWorkout, routineInitState, workoutInitState } from './initialState'
import { loadRoutine, loadWorkout, withKeysOf } from './loading'
import { dropRecordsWithoutSet } from './recordActions'
import type { CurrentWorkout, PlanSessionMeta, ReservedIds, WorkoutState } from './types'

/** Actions on the workout as a whole. */
export const workoutActions = {
  '@workout/CREATE'(
    { appState, inProgress }: WorkoutState,
    { workout, sessionMeta }: { workout: CurrentWorkout; sessionMeta?: PlanSessionMeta | null },
    { now, emit }: WorkoutContext,
  ): WorkoutState {
    // The lock screen may still show a rest of the workout that this one replaces.
    if (inProgress) emit({ type: 'activityOver' })
    // The initial state is spread first, so of the old state only `appState` survives. A missing
    // `sessionMeta` is stored as null.
    return {
      ...workoutInitState,
      appState,
      workout,
      timer: { started: false, restTime: 0, clockDateStart: now },
      inProgress: true,
      planSession: sessionMeta ?? null,
    }
  },

  '@workout/RESET'({ config }: WorkoutState): WorkoutState {
    // The mode is read from the state that is being thrown away, so a routine goes back to the
    // routine's initial state.
    return config.isRoutineMode ? routineInitState : workoutInitState
  },

  '@workout/GIVE_UP_WORKOUT'(
    _state: WorkoutState,
    _action: object,
    { emit }: WorkoutContext,
  ): WorkoutState {
    // Unlike a reset, this ends in the workout's initial state whatever the mode was.
    emit({ type: 'gaveUp' })
    return workoutInitState
  },

  '@workout/LOAD_WORKOUT'(
    _state: WorkoutState,
    { payload }: { payload: Partial<CurrentWorkout> },
  ): WorkoutState {
    // Fields that the payload lacks come from `emptyWorkout`, but a key present with the value
    // undefined overrides them.
    return {
      ...workoutInitState,
      inProgress: true,
      workout: { ...emptyWorkout, ...payload },
      planSession: null,
    }
  },

  '@workout/LOAD_WORKOUT_DTO'(
    state: WorkoutState,
    { workout }: { workout: WorkoutDto },
    context: WorkoutContext,
  ): WorkoutState {
    // Edit mode makes `isLogging` in the reducer false, so results typed here do not pass through
    // `withSetAt`.
    return {
      ...workoutInitState,
      config: { isEditMode: true, isRoutineMode: false },
      inProgress: true,
      workout: withKeysOf(state.workout, loadWorkout(workout, context)),
      planSession: null,
    }
  },

  '@workout/LOAD_ROUTINE'(
    state: WorkoutState,
    { payload }: { payload: RoutineDto },
    context: WorkoutContext,
  ): WorkoutState {
    return {
      ...routineInitState,
      timer: { started: false, restTime: 0, clockDateStart: context.now },
      workout: withKeysOf(state.workout, loadRoutine(payload, context)),
      planSession: null,
    }
  },

  '@workout/SET_WORKOUT'(state: WorkoutState, { workout }: { workout: CurrentWorkout }) {
    state.workout = workout
    // This takes the whole state, so it has to follow the assignment.
    dropRecordsWithoutSet(state)
  },

  '@workout/SET_WORKOUT_NAME'(state: WorkoutState, { name }: { name: string }) {
    state.workout.name = name
  },

  '@workout/SET_NOTES'(state: WorkoutState, { notes }: { notes: string }) {
    state.workout.notes = notes
  },

  '@workout/SET_DURATION'(state: WorkoutState, { minutes }: { minutes: number }) {
    state.workout.durationInMinutes = minutes
  },

  '@workout/SET_MY_TRAINING_DATE'({ workout }: WorkoutState, { timestamp }: { timestamp: number }) {
    // Only a workout without an id remembers its first start. Moved from 100 to 50 and then to 70,
    // it keeps 100 in `movedFrom`, as `??=` leaves a value that is already there.
    if (!workout.id) workout.movedFrom ??= workout.startedAt
    workout.startedAt = timestamp
  },

  '@workout/RESERVE_IDS'(state: WorkoutState, { ids }: { ids: ReservedIds }) {
    state.workout.reservedIds = ids
  },

  '@workout/DETACH_ROUTINE'(state: WorkoutState) {
    state.workout.routineId = null
    state.workout.routineGroupId = null
  },

  '@workout/CHANGE_ROUTINE_FOLDER'(state: WorkoutState, { folderId }: { folderId?: string }) {
    state.workout.routineGroupId = folderId
  },

  '@workout/SHOW_ERRORS'(state: WorkoutState, { payload }: { payload: boolean }) {
    state.workoutState.showErrors = payload
  },

  '@workout/APP_STATE_CHANGE'(
    state: WorkoutState,
    { payload }: { payload: string },
    { now }: WorkoutContext,
  ) {
    const { workout, timer } = state
    state.appState = payload
    // The clock may have been put back meanwhile, and a rest would last for hours.
    if (workout.startedAt) workout.startedAt = Math.min(workout.startedAt, now)
    if (workout.movedFrom) workout.movedFrom = Math.min(workout.movedFrom, now)
    // A start at 5000 becomes 3000 when the clock now says 3000, and stays 5000 when it says 9000.
    timer.clockDateStart = Math.min(timer.clockDateStart, now)
  },
}
