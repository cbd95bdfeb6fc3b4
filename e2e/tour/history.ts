/*
 * Gives the history routes their addresses from the sample's workout, with details and editing
 * sharing one.
 */
import type { historyRoutes } from '#/app/routes/history'
import type { Sample } from './sample'
import type { Tour } from './stop'

const details = ({ workout }: Sample) => `/classic/logs/workout/${workout.id}`

export const historyTour: Tour<typeof historyRoutes> = {
  TrainingHistory: { at: '/classic/logs' },
  CalendarLogs: { at: '/classic/logs/calendar' },
  WorkoutDetails: { at: details },
  WorkoutSummary: { at: ({ workout }) => `/summary/${workout.id}` },
  ShareSummary: { at: ({ workout }) => `/share/${workout.id}` },
  EditWorkout: {
    at: details,
    // The editor is reached through the menu on the details page, so the menu has to open first.
    async steps({ press }) {
      await press('common.more_options')
      await press('workout.edit_workout')
    },
  },
}
