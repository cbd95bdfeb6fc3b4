/*
 * The states from which editors of workouts and of routines start, which differ only in their
 * config.
 */
import type { CurrentWorkout, WorkoutState } from './types'

export const emptyWorkout: CurrentWorkout = {
  id: null,
  name: null,
  notes: null,
  startedAt: null,
  durationInMinutes: null,
  routineId: null,
  routineGroupId: null,
  workoutPlanId: null,
  parentWorkoutId: null,
  exercises: [],
}

export const workoutInitState: WorkoutState = {
  appState: 'active',
  progresses: [],
  workout: emptyWorkout,
  timer: { started: false, restTime: 0, clockDateStart: 0 },
  inProgress: false,
  workoutState: { showErrors: false },
  config: { isEditMode: false, isRoutineMode: false },
}

/**
 * The spread is shallow: both states share one empty workout, timer and list of progresses, so
 * none of these may be changed in place.
 */
export const routineInitState: WorkoutState = {
  ...workoutInitState,
  config: { isEditMode: true, isRoutineMode: true },
}
