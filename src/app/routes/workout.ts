/*
 * Declares the screens around logging a workout: the hub, the running workout, its pickers, its
 * settings and the training bands. They are mounted through several groups; those in
 * 'rootAuthorized' are kept apart from the stack of the 'trenvo' tab. Steps that depend on a
 * workout in progress have a null address, while the hub and the running workout can be reached by
 * a link or a reload.
 */
import type { WorkoutParams } from '#/navigation/params/workout'
import { StaticNav } from '#/navigation/presentations'
import type { Routes } from './route'

/**
 * TrenvoScreen is the exception among the loaders: `require` gives the module at once, and the
 * async function makes it the promise that Route expects. With `needsNoHistory` it can be shown
 * while the logged workouts are still being read.
 */
export const workoutRoutes = {
  TrenvoScreen: {
    // A first screen: it comes with the main script.
    load: async (): Promise<typeof import('#/screens/workout/hub/TrenvoScreen')> =>
      require('#/screens/workout/hub/TrenvoScreen'),
    groups: ['trenvo'],
    title: 'logs.trainings.one',
    needsNoHistory: true,
  },
  NewWorkout: {
    // Keys of an address have to be text parameters, so `autoFocus` must stay a string in
    // WorkoutParams; as a boolean it would fail to compile here.
    load: () => import('#/screens/workout/NewWorkoutScreen'),
    groups: ['trenvo'],
    title: 'workout.new_workout',
    address: { path: 'new-workout', query: ['autoFocus'] },
    options: { headerLargeTitleEnabled: false },
    hidesTabBar: true,
  },
  LoadGoal: {
    load: () => import('#/screens/workout/LoadGoalScreen'),
    groups: ['rootAuthorized'],
    address: null,
    options: StaticNav.headerModal,
  },
  ReorderWorkoutExercises: {
    // The header modal covers the workout that is being reordered, and closing it leads back
    // there.
    load: () => import('#/screens/workout/ReorderWorkoutExercisesScreen'),
    groups: ['rootAuthorized'],
    title: 'order.reorder',
    address: null,
    options: StaticNav.headerModal,
    hidesTabBar: true,
  },
  SelectWorkout: {
    // This picker and the next are mounted with the plans, not with the workout screens, although
    // their routes are declared here.
    load: () => import('#/screens/workout/pickers/SelectWorkoutScreen'),
    groups: ['workoutPrograms'],
    title: 'workout.select_workout',
    address: null,
    options: StaticNav.slideFromBottom,
    hidesTabBar: true,
  },
  SelectRoutineWorkout: {
    load: () => import('#/screens/workout/pickers/SelectRoutineWorkoutScreen'),
    groups: ['workoutPrograms'],
    title: 'routine.select_routine',
    address: null,
    options: StaticNav.slideFromBottom,
    hidesTabBar: true,
  },
  OneRepMaxTest: {
    // A reload ends the test and shows the screen beneath, since the address is null.
    load: () => import('#/screens/workout/oneRepMax/OneRepMaxTestScreen'),
    groups: ['trenvo'],
    title: 'rep_max_test.one_rep_max_test_test',
    address: null,
    options: { headerBackButtonDisplayMode: 'minimal' },
    hidesTabBar: true,
  },
  WorkoutSubmit: {
    load: () => import('#/screens/workout/submit/SubmitWorkoutScreen'),
    groups: ['trenvo'],
    title: 'common.summary',
    // The way here leads through the check of the sets.
    address: null,
    hidesTabBar: true,
  },
  WorkoutSettings: {
    // Needs nothing from the running workout in its address, so it keeps the default
    // `workout-settings`.
    load: () => import('#/screens/workout/settings/WorkoutSettingsScreen'),
    groups: ['rootAuthorized'],
    title: 'workout.workout_settings',
    header: 'LargeHeader',
    options: StaticNav.headerModal,
    hidesTabBar: true,
  },
  TrainingBandList: {
    // Lives in the profile's stack, while the form below is mounted in 'rootAuthorized'.
    load: () => import('#/screens/workout/bands/TrainingBandListScreen'),
    groups: ['profile'],
  },
  NewTrainingBand: {
    load: () => import('#/screens/workout/bands/NewTrainingBandScreen'),
    groups: ['rootAuthorized'],
    header: 'LargeHeader',
    // After a reload the form for a band would be one for a new band.
    address: null,
    hidesTabBar: true,
  },
} satisfies Routes<WorkoutParams>
