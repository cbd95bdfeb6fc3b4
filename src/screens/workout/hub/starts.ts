/*
 * Holds the actions behind the rows of the start sheet. Some open a picker and go on in its
 * `onSelect` callback, so the workout begins only after a choice. Each started promise ends in
 * `reportFailure`, because no caller waits for it.
 */
import type { ExerciseDto, RoutineDto, WorkoutDto } from '#/api'
import { Navigation } from '#/navigation/navigationService'
import { analytics } from '#/platform/analytics'
import { reportFailure } from '#/services/feedback/reportFailure'
import { shouldCreateNewWorkoutAlert, WorkoutActions } from '#/workout/actions'
import type { RepMaxTestResult } from '#/workout/creation/repMaxTest'
import { WorkoutCreator } from '#/workout/creation/workoutCreator'
import { useWorkoutStore } from '#/workout/state/stores'

export const startEmpty = () => WorkoutActions.startNewWorkout().catch(reportFailure)

export function startFromRoutine() {
  Navigation.navigate('SelectRoutineWorkout', {
    onSelect: (routine: RoutineDto) =>
      WorkoutActions.startNewRoutineWorkout(routine).catch(reportFailure),
  })
}

export function repeatLoggedWorkout() {
  Navigation.navigate('SelectWorkout', {
    onSelect(log: WorkoutDto) {
      // A log that came from a routine starts that routine again, with the log passed along; any
      // other log is itself the model for the new workout.
      const start = log.routineId
        ? WorkoutActions.startNewRoutineWorkout(log.routineId, log)
        : WorkoutActions.startNewWorkout(log)
      start.catch(reportFailure)
    },
  })
}

export function startRepMaxTest() {
  Navigation.navigate('ExerciseList', {
    onSelect: ({ id }: ExerciseDto) =>
      Navigation.navigate('OneRepMaxTest', {
        exerciseIds: [id],
        onSubmit: (results: RepMaxTestResult[]) => startTestWorkout(results).catch(reportFailure),
      }),
  })
}

async function startTestWorkout(results: RepMaxTestResult[]) {
  // A workout may have been started in another tab or window while the test was open.
  if (!(await shouldCreateNewWorkoutAlert())) return
  // Logged only after the question, so a declined start isn't counted.
  analytics.logEvent('create_rep_max_workout')
  const workout = await WorkoutCreator.createRepMaxWorkout(results)
  // The workout must be in the store before the screen that shows it opens. `replace` then takes
  // the place of the test, so going back doesn't return to it.
  useWorkoutStore.dispatch({ type: '@workout/CREATE', workout })
  Navigation.replace('NewWorkout')
}
