// The store has to be there before anything is written to it.
import '../routines/routineStore'
import type { RoutineDto } from '#/api'
import { analytics } from '#/platform/analytics'
import { writeRecord } from './writeRecord'

/** The one way in which routines are written: here at once, later to the backend. */
export const RoutineUtils = {
  create(routine: RoutineDto) {
    writeRecord('create', 'routine', routine)
    analytics.logEvent('create_new_routine')
  },

  update(routine: RoutineDto, base?: RoutineDto) {
    writeRecord('update', 'routine', routine, { base })
  },

  /** What was deleted elsewhere stays deleted: only an edit by hand wins over that. */
  updateResults(routine: RoutineDto) {
    writeRecord('update', 'routine', routine, { isResult: true })
  },

  remove(routine: RoutineDto) {
    writeRecord('delete', 'routine', routine)
    analytics.logEvent('remove_routine')
  },
}
