/*
 * Connects the workout engine to the app's stores, navigation and device services. The engine
 * knows just the Surroundings type, so it imports none of these modules itself. Most entries pass
 * a function on; the others read a store when called, so they give the current value, or open a
 * screen.
 */
import { keyboardCommands } from '#/features/keyboard/bus'
import { ActiveWorkout } from '#/features/workoutPanel/activeWorkout'
import { Navigation } from '#/navigation/navigationService'
import { PupilDetailsNavigator } from '#/navigation/navigator'
import { useTrainingBandStore } from '#/state/bands/bandStore'
import { HealthService } from '#/state/body/healthService'
import { useMeasurementStore } from '#/state/body/measurementStore'
import { getUserOrPupilLog } from '#/state/coach/pupilWorkoutLog'
import { planEditorStore } from '#/state/plans/draft/draftStores'
import type { Surroundings } from '#/workout/surroundings'
import { navigateInPane } from './navigation/panes'
import { historyRestored } from './restored'

/** Everything that the engine asks of the floors above it. */
export const surroundings: Surroundings = {
  focusInput: keyboardCommands.focusNextTrackedInput,
  dismissKeyboard: keyboardCommands.dismiss,
  startActivity: ActiveWorkout.startActivity,
  stopActivity: ActiveWorkout.stopActivity,
  exportToHealth: HealthService.saveWorkout,
  // The first entry of the history counts; with an empty history the result is undefined.
  bodyWeight: () => useMeasurementStore.getState().weightHistory[0]?.weight,
  // The bands are kept as an object, so its keys are counted.
  hasBands: () => Object.keys(useTrainingBandStore.getState().trainingBands).length > 0,
  historyRestored,
  pupilHistory: getUserOrPupilLog,

  showPlanEditor(plan, editor) {
    // Selects both the draft store and the screen, so the two can't disagree.
    const isEditMode = editor === 'edit'
    // Another one can be open behind this tab, beside the list of pupils, and would share the draft.
    if (isEditMode && !PupilDetailsNavigator.close('EditWorkoutPlan')) return
    // The draft is filled before the editor opens, so the editor finds the plan on its first
    // render. If the other editor refused to close, this line isn't reached and its draft stays
    // untouched.
    planEditorStore(isEditMode).getState().loadWorkoutProgramDto(plan)
    navigateInPane(isEditMode ? 'EditWorkoutPlan' : 'NewWorkoutPlan')
  },
  showRunningWorkout: () => Navigation.navigate('NewWorkout'),
  showWorkoutEditor: (opened) => Navigation.push('EditWorkout', opened),
  showPupilWorkoutEditor: (opened) => Navigation.push('NewPupilWorkout', opened),
  showSubmit: (workout) => Navigation.navigate('WorkoutSubmit', { workout }),
  showRoutine: (routineId) => Navigation.navigate('RoutineDetails', { routineId }),
  goBack: Navigation.goBack,
}
