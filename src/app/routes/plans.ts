/*
 * Declares the screens that list, show and edit workout plans, all mounted with the
 * 'workoutPrograms' group. A screen that can be rebuilt from ids or a query spells them out in its
 * address. The null ones need parameters or a draft that an address doesn't carry, so a reload
 * shows the screen beneath them.
 */
import type { PlanParams } from '#/navigation/params/plans'
import { StaticNav } from '#/navigation/presentations'
import type { Routes } from './route'

export const planRoutes = {
  WorkoutPlanList: {
    // With no address given, the path comes from the route's name: `workout-plan-list`.
    load: () => import('#/screens/plans/WorkoutPlanListScreen'),
    groups: ['workoutPrograms'],
    title: 'workout_plans.workout_plans',
  },
  MyWorkoutPlanList: {
    load: () => import('#/screens/plans/MyWorkoutPlanListScreen'),
    groups: ['workoutPrograms'],
    title: 'workout_plans.my_plans',
  },
  WorkoutPlanDetails: {
    load: () => import('#/screens/plans/WorkoutPlanDetailsScreen'),
    groups: ['workoutPrograms'],
    address: { path: 'plan', ids: ['id'] },
    options: { title: '' },
    hidesTabBar: true,
  },
  WorkoutPlanDayDetails: {
    load: () => import('#/screens/plans/WorkoutPlanDayDetailsScreen'),
    groups: ['workoutPrograms'],
    address: null,
    options: { headerBackButtonDisplayMode: 'minimal' },
    hidesTabBar: true,
  },
  WorkoutPlanSessionDetails: {
    // The order of `ids` is their order in the path: plan `a` and session `b` end in
    // `plan-session/a/b`. Swapping them would change what existing links mean.
    load: () => import('#/screens/plans/WorkoutPlanSessionDetailsScreen'),
    groups: ['workoutPrograms'],
    address: { path: 'plan-session', ids: ['workoutPlanId', 'sessionId'] },
    title: 'workout_plans.workout_plan',
    options: { headerLargeTitleEnabled: false, headerTransparent: false },
    hidesTabBar: true,
  },
  SelectPlanFolder: {
    load: () => import('#/screens/plans/SelectPlanFolderScreen'),
    groups: ['workoutPrograms'],
    address: null,
    title: 'folder.select_folder',
    hidesTabBar: true,
  },
  NewWorkoutPlan: {
    // The folder travels as a query, as in `new-plan?folderId=f1`, so it outlasts a reload.
    // EditWorkoutPlan has the same header and transition, but no address.
    load: () => import('#/screens/plans/editor/NewWorkoutPlanScreen'),
    groups: ['workoutPrograms'],
    address: { path: 'new-plan', query: ['folderId'] },
    title: 'workout_plans.new_plan',
    header: 'formEditHeader',
    options: StaticNav.slideFromBottom,
    hidesTabBar: true,
  },
  EditWorkoutPlan: {
    load: () => import('#/screens/plans/editor/EditWorkoutPlanScreen'),
    groups: ['workoutPrograms'],
    address: null,
    title: 'workout_plans.edit_plan',
    header: 'formEditHeader',
    options: StaticNav.slideFromBottom,
    hidesTabBar: true,
  },
  EditWorkoutPlanWorkout: {
    load: () => import('#/screens/plans/editor/day/EditWorkoutPlanWorkoutScreen'),
    groups: ['workoutPrograms'],
    address: null,
    header: 'formEditHeader',
    hidesTabBar: true,
  },
} satisfies Routes<PlanParams>
