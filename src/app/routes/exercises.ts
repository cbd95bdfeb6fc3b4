/*
 * Describes the exercise screens: the library, an exercise's details and chart, the forms, and the
 * tools for managing exercises. Most belong to the group 'modal', while the last four are in
 * 'developer' and so come back from screensIn() together with the developer tools. Their load
 * functions import a screen when it is first needed.
 */
import type { ExerciseParams } from '#/navigation/params/exercises'
import type { Routes } from './route'

export const exerciseRoutes = {
  ExerciseList: {
    load: () => import('#/screens/exercises/list/ExerciseListScreen'),
    groups: ['modal'],
    title: 'exercise.library',
    hidesTabBar: true,
  },
  ExerciseDetails: {
    // The address names the exercise by its id. The pupilId is listed under kept here but under
    // query in ExerciseChart, so the two addresses are not built alike.
    load: () => import('#/screens/exercises/details/ExerciseDetailsScreen'),
    groups: ['modal'],
    address: { path: 'exercise', ids: ['id'], kept: ['pupilId'] },
  },
  ExerciseChart: {
    load: () => import('#/screens/exercises/chart/ExerciseChartScreen'),
    groups: ['modal'],
    address: { path: 'exercise-chart', ids: ['id'], query: ['pupilId'] },
    title: 'exercise.historical_data',
  },
  NewExercise: {
    // The forms from here on have address: null, written out, whereas ExerciseList has no such
    // field.
    load: () => import('#/screens/exercises/form/NewExerciseScreen'),
    groups: ['modal'],
    address: null,
    title: 'exercise.new_exercise',
  },
  EditExercise: {
    load: () => import('#/screens/exercises/form/EditExerciseScreen'),
    groups: ['modal'],
    address: null,
    title: 'exercise.edit_exercise',
    hidesTabBar: true,
  },
  AddNewTranslation: {
    load: () => import('#/screens/exercises/form/AddNewTranslationScreen'),
    groups: ['modal'],
    address: null,
    title: 'common.button.add_translation',
    hidesTabBar: true,
  },
  SelectMuscle: {
    load: () => import('#/screens/exercises/muscles/SelectMuscleScreen'),
    groups: ['modal'],
    address: null,
    title: 'exercise_form.muscle_groups',
    hidesTabBar: true,
  },
  ExerciseDescription: {
    load: () => import('#/screens/exercises/description/ExerciseDescriptionScreen'),
    groups: ['modal'],
    address: null,
    title: 'exercise_form.description',
  },
  ExerciseMappingManager: {
    // Still in the group 'modal', although it lies in the admin folder like the four below.
    load: () => import('#/screens/exercises/admin/ExerciseMappingManagerScreen'),
    groups: ['modal'],
    address: null,
    options: { title: 'Mapping Manager' },
  },
  ExerciseDeveloper: {
    // From here on the group is 'developer', and the titles are plain text instead of text keys.
    load: () => import('#/screens/exercises/admin/ExerciseDeveloperScreen'),
    groups: ['developer'],
    options: { title: 'Exercise Developer' },
  },
  ExerciseMerger: {
    load: () => import('#/screens/exercises/admin/ExerciseMergerScreen'),
    groups: ['developer'],
    options: { title: 'Exercise Merger' },
  },
  AlternativeExerciseManager: {
    load: () => import('#/screens/exercises/admin/AlternativeExerciseManagerScreen'),
    groups: ['developer'],
    options: { title: 'Exercise Alternatives' },
  },
  ExerciseAnalytics: {
    load: () => import('#/screens/exercises/admin/ExerciseAnalyticsScreen'),
    groups: ['developer'],
    options: { title: 'Exercise Analytics' },
  },
} satisfies Routes<ExerciseParams>
