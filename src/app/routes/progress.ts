/*
 * Declares the screens for training analytics, statistics, body measurements and calculators. They
 * are spread over several groups, so neighbours in this table can be mounted in different
 * navigators. Text for the header comes in two ways: `title` takes a translation key, while
 * `options.title` takes fixed words that stay the same in each language.
 */
import type { ProgressParams } from '#/navigation/params/progress'
import { StaticNav } from '#/navigation/presentations'
import type { Routes } from './route'

export const progressRoutes = {
  Analytics: {
    load: () => import('#/screens/progress/analytics/AnalyticsScreen'),
    groups: ['analytics'],
    title: 'analytics.header',
  },
  AnalyticsPerformedExercises: {
    // Mounted in both groups, so it opens within the analytics as well as among a coach's pupils.
    // Muscle group `chest` of pupil `p1` ends in `muscles/chest?pupilId=p1`; without a pupil the
    // query is left off.
    load: () => import('#/screens/progress/analytics/PerformedExercisesScreen'),
    groups: ['analytics', 'pupils'],
    address: { path: 'muscles', ids: ['muscleGroup'], query: ['pupilId'] },
  },
  TrainingVolume: {
    load: () => import('#/screens/progress/analytics/TrainingVolumeScreen'),
    groups: ['analytics'],
    title: 'workout.workout_volume',
  },
  BodyPartVolume: {
    // Ids are checked against the names of the parameters, letter by letter: `bodypart` here,
    // `bodyPart` for AddBodyMeasurement and `measurePart` for BodyMeasurement. Changing one
    // spelling here without its parameter fails to compile.
    load: () => import('#/screens/progress/analytics/BodyPartVolumeScreen'),
    groups: ['analytics'],
    address: { path: 'body-part', ids: ['bodypart'] },
    header: 'SectionHeader',
  },
  ProgressiveOverload: {
    load: () => import('#/screens/progress/analytics/ProgressiveOverloadScreen'),
    groups: ['analytics'],
    options: { title: 'Progressive Overload' },
  },
  Statistics: {
    load: () => import('#/screens/progress/statistics/StatisticsScreen'),
    groups: ['profile'],
    title: 'statistics.statistics',
  },
  AdminAnalytics: {
    // The path is set by hand because the default made from the name would be `admin-analytics`.
    load: () => import('#/screens/progress/admin/AdminAnalyticsScreen'),
    groups: ['developer'],
    address: { path: 'adminAnalytics' },
    options: { title: 'Admin Analytics' },
  },
  Weight: {
    load: () => import('#/screens/progress/body/WeightScreen'),
    groups: ['profile'],
    title: 'bodyweight.weight',
  },
  UpdateWeight: {
    load: () => import('#/screens/progress/body/UpdateWeightScreen'),
    groups: ['profile'],
    // A reload would turn the change of an entry into a new one.
    address: null,
  },
  BodyMeasureMenu: {
    load: () => import('#/screens/progress/body/BodyMeasureMenuScreen'),
    groups: ['profile'],
    title: 'bodyweight.body_measurement',
    header: 'formEditHeader',
  },
  BodyMeasurement: {
    load: () => import('#/screens/progress/body/BodyMeasureScreen'),
    groups: ['profile'],
    address: { path: 'body-measurement', ids: ['measurePart'] },
  },
  AddBodyMeasurement: {
    load: () => import('#/screens/progress/body/AddMeasurementScreen'),
    groups: ['profile'],
    address: { path: 'add-body-measurement', ids: ['bodyPart'] },
  },
  LoadBarTab: {
    // A whole navigator takes the place of a screen here, so the header set in this entry stands
    // above the navigator's own screens.
    load: () => import('#/screens/progress/calculators/bar/LoadBarNavigator'),
    groups: ['profile'],
    title: 'bar_calculator.title',
    header: 'formEditHeader',
    options: { headerShadowVisible: false },
  },
  PlateInventory: {
    // Belongs to another group than the calculator above, and opens as a modal with a header.
    load: () => import('#/screens/progress/calculators/bar/PlateInventoryScreen'),
    groups: ['rootAuthorized'],
    title: 'bar_calculator.your_weights',
    options: StaticNav.headerModal,
  },
  OneRepMaxCalculator: {
    load: () => import('#/screens/progress/calculators/oneRepMax/OneRepMaxCalcScreen'),
    groups: ['profile'],
    header: 'SectionHeader',
    options: { title: '1RM' },
  },
  RIRRPECalculator: {
    // The name runs its capitals together, which leaves no sign of where one word ends, so the
    // path is written out.
    load: () => import('#/screens/progress/calculators/effort/RIRRPECalculatorScreen'),
    groups: ['profile'],
    address: { path: 'rir-rpe-calculator' },
    title: 'rpe_rir_calculator.title',
    header: 'SectionHeader',
    hidesTabBar: true,
  },
} satisfies Routes<ProgressParams>
