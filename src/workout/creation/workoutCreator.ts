/*
 * Gathers builders from several modules under one object; of the functions in it, just the one for
 * an empty workout is written here.
 */
import { generateWorkoutName } from '../defaultNames'
import { emptyWorkout } from '../state/initialState'
import type { CurrentWorkout } from '../state/types'
import { createRepeatedTraining } from './fromLog'
import { createWorkoutFromPlan } from './fromPlan'
import { createRoutineWorkout } from './fromRoutine'
import { createRepMaxWorkout } from './repMaxTest'
import { createRoutineFromWorkout } from './toRoutine'

function createEmptyWorkout(): CurrentWorkout {
  const now = Date.now()
  // One `now` serves both fields, so the time of day in the name agrees with `startedAt`.
  return { ...emptyWorkout, name: generateWorkoutName(now), startedAt: now }
}

/** Builds the workouts that "@workout/CREATE" starts, and routines from them. */
export const WorkoutCreator = {
  createEmptyWorkout,
  createRoutineWorkout,
  createRepeatedTraining,
  createRepMaxWorkout,
  createWorkoutFromPlan,
  createRoutineFromWorkout,
}
