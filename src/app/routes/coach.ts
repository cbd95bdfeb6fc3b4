/*
 * Describes the screens for coaches and their pupils, and those on which a user finds a coach. The
 * groups decide which call of screensIn() returns a screen, so changing one moves the screen to
 * another navigator's list. Presentation comes from the StaticNav presets where one fits. The
 * satisfies at the end checks the entries against CoachParams and still keeps their exact types
 * for RouteTable.
 */
import type { CoachParams } from '#/navigation/params/coach'
import { StaticNav } from '#/navigation/presentations'
import type { Routes } from './route'

export const coachRoutes = {
  PupilList: {
    // This group is apart from 'pupils': of this table, screensIn('pupilList') returns just this
    // screen and ArchivedPupils.
    load: () => import('#/screens/coach/pupils/PupilListScreen'),
    groups: ['pupilList'],
    title: 'coach.pupils.header',
  },
  ArchivedPupils: {
    load: () => import('#/screens/coach/pupils/ArchivedPupilsScreen'),
    groups: ['pupilList'],
    title: 'common.archived',
    header: 'formEditHeader',
  },
  SortPupils: {
    load: () => import('#/screens/coach/pupils/SortPupilsScreen'),
    groups: ['pupils'],
    title: 'common.button.sort',
    options: StaticNav.headerModal,
  },
  GroupPupils: {
    load: () => import('#/screens/coach/pupils/GroupPupilsScreen'),
    groups: ['pupils'],
    title: 'common.button.group',
    options: StaticNav.headerModal,
  },
  SearchPupil: {
    // The spread copies the preset, so the shadow is turned off for this screen and not for the
    // others that use headerModal. The field stands after the spread to win over one of the same
    // name.
    load: () => import('#/screens/coach/invitations/SearchPupilScreen'),
    groups: ['pupils'],
    title: 'coach.search_pupil',
    options: { ...StaticNav.headerModal, headerShadowVisible: false },
  },
  NewPupil: {
    load: () => import('#/screens/coach/form/NewPupilScreen'),
    groups: ['pupils'],
    address: { path: 'pupil-form', query: ['pupilRelationId', 'pupilId'] },
    title: 'coach.pupils.new_pupil',
    header: 'formEditHeader',
    options: StaticNav.slideFromBottom,
    hidesTabBar: true,
  },
  CoachInvitation: {
    // It belongs to 'rootAuthorized', not to 'pupils', so a list of the pupil screens does not
    // contain it.
    load: () => import('#/screens/coach/invitations/CoachInvitationScreen'),
    groups: ['rootAuthorized'],
    address: { path: 'coach-invitation', ids: ['cooperationId'], query: ['notificationId'] },
    options: StaticNav.transparentModal,
  },
  FindCoach: {
    load: () => import('#/screens/coach/trainers/FindCoachScreen'),
    groups: ['profile'],
    title: 'coach.find_coach',
    options: { headerShadowVisible: false },
    hidesTabBar: true,
  },
  TrainerList: {
    load: () => import('#/screens/coach/trainers/TrainerListScreen'),
    groups: ['profile'],
    title: 'trainer.trainers',
    hidesTabBar: true,
  },
  MigrateToTrainerIntro: {
    load: () => import('#/screens/coach/trainers/MigrateToTrainerIntroScreen'),
    groups: ['rootAuthorized'],
    options: { presentation: 'fullScreenModal' },
    hidesTabBar: true,
  },
  PupilDetails: {
    // The address says 'profile' and not the screen's name, so look for the path here when tracing
    // an address to its screen.
    load: () => import('#/screens/coach/details/PupilDetailsTabScreen'),
    groups: ['pupils'],
    address: { path: 'profile', ids: ['pupilId'] },
    header: 'formEditHeader',
    options: { headerShadowVisible: false },
  },
  PupilAddWeight: {
    load: () => import('#/screens/coach/details/PupilAddWeightScreen'),
    groups: ['pupils'],
    address: null,
  },
  PupilAddBodyMeasurement: {
    load: () => import('#/screens/coach/details/PupilAddMeasurementScreen'),
    groups: ['pupils'],
    address: null,
  },
  PupilWorkoutDetails: {
    // Two ids are needed to name the workout: the pupil's and the workout's own.
    load: () => import('#/screens/coach/workout/PupilWorkoutDetailsScreen'),
    groups: ['pupils'],
    address: { path: 'workout', ids: ['pupilId', 'workoutId'] },
    title: 'workout_details.header',
  },
  NewPupilWorkout: {
    // Unlike PupilWorkoutDetails above, this one is in 'rootAuthorized' and has no address.
    load: () => import('#/screens/coach/workout/PupilWorkoutScreen'),
    groups: ['rootAuthorized'],
    address: null,
    header: 'formEditHeader',
    options: StaticNav.slideFromBottom,
    hidesTabBar: true,
  },
  CoachPlans: {
    load: () => import('#/screens/coach/plans/CoachPlansScreen'),
    groups: ['coachPlans'],
    title: 'coach.plans',
  },
  WorkoutPlansModal: {
    load: () => import('#/screens/coach/plans/WorkoutPlansModal'),
    groups: ['pupils'],
    address: null,
    title: 'workout_plans.select_workout_plan',
    options: StaticNav.slideFromBottom,
  },
  AssignPlan: {
    load: () => import('#/screens/coach/plans/AssignPlanScreen'),
    groups: ['pupils'],
    address: { path: 'assign-plan', ids: ['pupilId', 'workoutPlanId'] },
    title: 'coach.plan.assign_plan',
  },
} satisfies Routes<CoachParams>
