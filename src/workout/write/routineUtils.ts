import type { RoutineDto } from '#/api'
import { analytics } from '#/platform/analytics'
import { useQueueStore } from '../queue/queueStore'
import type { OperationType } from '../queue/types'
import { useRoutineStore } from '../routines/routineStore'
import { editRecord, withCurrentIds } from './editRecord'

/** The one way in which routines are written: here at once, later to the backend. */
export const RoutineUtils = {
  create(routine: RoutineDto) {
    save('create', routine)
    analytics.logEvent('create_new_routine')
  },

  update(routine: RoutineDto) {
    save('update', editRecord(routine, useRoutineStore.getState().routines))
  },

  remove(routine: RoutineDto) {
    const current = withCurrentIds(routine)
    enqueue('delete', current)
    useRoutineStore.getState().delete(current)
  },
}

function save(type: OperationType, routine: RoutineDto) {
  enqueue(type, routine)
  useRoutineStore.getState().sync(routine, routine.id)
}

function enqueue(type: OperationType, payload: RoutineDto) {
  useQueueStore.getState().addOperationToQueue({ type, entity: 'routine', payload })
}
