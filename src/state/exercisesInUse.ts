/*
 * Collects exercise ids from the current state of several stores, without subscribing to them, so
 * a caller has to ask again after a change. An exercise used twice is listed twice.
 */
import { useWorkoutLogStore } from '#/workout/history/historyStore'
import { planExercises } from '#/workout/plans/planDays'
import { useRoutineStore } from '#/workout/routines/routineStore'
import { useWorkoutStore } from '#/workout/state/stores'
import { usePupilWorkoutLog } from './coach/pupilWorkoutLog'
import { useWorkoutPlanApiStore } from './plans/planStore'

/** The ids of all that the user and their pupils train with. */
export function exercisesInUse(): string[] {
  // Covers only the pupils' workouts that have been loaded so far.
  const pupilPages = Object.values(usePupilWorkoutLog.getState().pages)
  // Each source is a list of exercise lists, hence the extra brackets around the current workout;
  // `flat(2)` relies on this depth.
  const rows = [
    useWorkoutLogStore.getState().history.map(({ workoutExercises }) => workoutExercises),
    useRoutineStore.getState().routines.map(({ exercises }) => exercises),
    useWorkoutPlanApiStore.getState().getAllPrograms().map(planExercises),
    pupilPages.flatMap(({ items }) => items).map(({ workoutExercises }) => workoutExercises),
    [useWorkoutStore.getState().workout.exercises],
  ]
  return rows.flat(2).map(({ exerciseId }) => exerciseId)
}
