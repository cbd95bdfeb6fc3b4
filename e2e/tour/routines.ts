/*
 * Builds the routine routes on one base address, either directly or through the menu of the sample
 * routine's page.
 */
import type { routineRoutes } from '#/app/routes/routines'
import type { Sample } from './sample'
import type { Stop, Tour } from './stop'

const TAB = '/classic/training'

/**
 * Returns a function because the sample is loaded only when a test runs. For a routine with id 7,
 * `routine-history` gives `/classic/training/routine-history/7`.
 */
const ofRoutine = (path: string) => (sample: Sample) => `${TAB}/${path}/${sample.routine.id}`

/**
 * `satisfies` types the parameters of `steps` and checks the object as a stop.
 */
const fromMenu = (entry: 'common.button.edit' | 'common.button.clone' | 'folder.move_to_folder') =>
  ({
    at: ofRoutine('routine'),
    async steps({ press }) {
      await press('common.more_options')
      await press(entry)
    },
  }) satisfies Stop

export const routineTour: Tour<typeof routineRoutes> = {
  RoutineList: { at: `${TAB}/routine-list` },
  RoutineDetails: { at: ofRoutine('routine') },
  RoutineStatistics: { at: ofRoutine('routine-statistics') },
  RoutineWorkoutHistory: { at: ofRoutine('routine-history') },
  NewRoutine: fromMenu('common.button.clone'),
  EditRoutine: fromMenu('common.button.edit'),
  SelectRoutineGroup: fromMenu('folder.move_to_folder'),
  FeaturedRoutineList: { at: `${TAB}/featured-routine-list` },
  FeaturedRoutine: {
    at: ({ featuredRoutine }) => `${TAB}/featured-routine/${featuredRoutine.id}`,
  },
}
