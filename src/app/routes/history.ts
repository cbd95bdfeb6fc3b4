/*
 * Maps each screen about logged workouts to its loader, the groups that mount it, and its address,
 * title and header. `satisfies` checks the table against HistoryParams, so a forgotten route or an
 * id that is no text parameter fails to compile. The imports sit inside `load`, so a screen's
 * module is asked for when `load` is called, not when this table is read.
 */
import type { HistoryParams } from '#/navigation/params/history'
import { StaticNav } from '#/navigation/presentations'
import type { Routes } from './route'

export const historyRoutes = {
  TrainingHistory: {
    load: () => import('#/screens/workout/history/WorkoutLogTabScreen'),
    groups: ['logs'],
    title: 'logs.header',
    header: 'SectionHeader',
  },
  CalendarLogs: {
    load: () => import('#/screens/workout/history/LogsCalendarScreen'),
    groups: ['logs'],
    address: { path: 'calendar' },
    title: 'logs.header',
    header: 'SectionHeader',
    options: {
      animation: 'fade',
      gestureEnabled: false,
      headerBackVisible: false,
      // Goes with the two lines above: no back button, no swipe back, and nothing drawn in their
      // place.
      headerLeft: () => null,
    },
  },
  WorkoutDetails: {
    load: () => import('#/screens/workout/history/WorkoutDetailsScreen'),
    groups: ['logs', 'modal'],
    address: { path: 'workout', ids: ['workoutId'] },
    title: 'workout_details.header',
    header: 'LargeHeader',
    hidesTabBar: true,
  },
  WorkoutSummary: {
    // Workout `w1` of pupil `p1` ends in `summary/w1?pupilId=p1`.
    load: () => import('#/screens/workout/history/WorkoutSummaryScreen'),
    groups: ['rootAuthorized'],
    address: { path: 'summary', ids: ['workoutId'], query: ['pupilId'] },
    options: { ...StaticNav.transparentModal, headerShadowVisible: false },
  },
  ShareSummary: {
    load: () => import('#/screens/workout/history/ShareSummaryScreen'),
    groups: ['rootAuthorized'],
    address: { path: 'share', ids: ['workoutId'] },
    options: StaticNav.transparentModal,
  },
  EditWorkout: {
    load: () => import('#/screens/workout/history/EditWorkoutScreen'),
    groups: ['rootAuthorized', 'modal'],
    address: null,
    title: 'workout.edit_workout',
    header: 'formEditHeader',
    options: StaticNav.slideFromBottom,
    hidesTabBar: true,
  },
} satisfies Routes<HistoryParams>
