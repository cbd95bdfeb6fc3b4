/*
 * Declares the screens that list, show and edit routines, all of them mounted with the 'trenvo'
 * group and two with 'modal' as well. Screens that show one routine carry its id in the address,
 * so they can be linked and reloaded. The editors and the folder picker have a null address, and a
 * reload falls back to the screen beneath.
 */
import type { RoutineParams } from '#/navigation/params/routines'
import { StaticNav } from '#/navigation/presentations'
import type { Routes } from './route'

export const routineRoutes = {
  RoutineList: {
    load: () => import('#/screens/routines/list/RoutineListScreen'),
    groups: ['trenvo'],
    title: 'routine.routines',
  },
  RoutineDetails: {
    // Three routes take the same `routineId`, so the path alone tells them apart: `routine/r1`,
    // `routine-statistics/r1` and `routine-history/r1`.
    load: () => import('#/screens/routines/details/RoutineDetailsScreen'),
    groups: ['trenvo'],
    address: { path: 'routine', ids: ['routineId'] },
    options: { title: '' },
  },
  RoutineStatistics: {
    load: () => import('#/screens/routines/RoutineStatisticsScreen'),
    groups: ['trenvo'],
    address: { path: 'routine-statistics', ids: ['routineId'] },
    title: 'statistics.statistics',
  },
  RoutineWorkoutHistory: {
    load: () => import('#/screens/routines/RoutineWorkoutHistory'),
    groups: ['trenvo'],
    address: { path: 'routine-history', ids: ['routineId'] },
    title: 'routine.routine_history',
    header: 'SectionHeader',
  },
  NewRoutine: {
    load: () => import('#/screens/routines/editor/NewRoutineScreen'),
    // From a chat it opens over the chat.
    groups: ['trenvo', 'modal'],
    address: null,
    title: 'routine.new_routine',
    options: StaticNav.slideFromBottom,
    hidesTabBar: true,
  },
  EditRoutine: {
    // Not in 'modal', unlike NewRoutine, so a navigator that mounts just that group can't open it.
    load: () => import('#/screens/routines/editor/EditRoutineScreen'),
    groups: ['trenvo'],
    address: null,
    title: 'routine.edit_routine_title',
    options: StaticNav.slideFromBottom,
    hidesTabBar: true,
  },
  SelectRoutineGroup: {
    // Shares both groups with NewRoutine, so it can be reached wherever that editor is mounted.
    load: () => import('#/screens/routines/SelectRoutineGroupScreen'),
    groups: ['trenvo', 'modal'],
    address: null,
    title: 'folder.select_folder',
    hidesTabBar: true,
  },
  FeaturedRoutineList: {
    load: () => import('#/screens/routines/featured/FeaturedRoutineListScreen'),
    groups: ['trenvo'],
    title: 'workout.workouts',
  },
  FeaturedRoutine: {
    // The parameter is called `id` here, not `routineId`, and the address has to use the same
    // name.
    load: () => import('#/screens/routines/featured/FeaturedRoutineScreen'),
    groups: ['trenvo'],
    address: { path: 'featured-routine', ids: ['id'] },
    options: { title: '' },
    hidesTabBar: true,
  },
} satisfies Routes<RoutineParams>
