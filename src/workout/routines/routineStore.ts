import { create } from 'zustand'
import type { RoutineDto } from '#/api'
import { registerUserData } from '#/auth/userData'
import { analytics } from '#/platform/analytics'
import { persist } from '#/services/storage/persisted'
import { useWorkoutLogStore } from '../history/historyStore'
import { putRecord, receive, recoverUnsent } from '../history/syncUtils'
import { receivers } from '../queue/endpoints'
import { useQueueStore } from '../queue/queueStore'
import { useWorkoutStore } from '../state/stores'

interface RoutineStore {
  /** In the order in which screens show them. */
  routines: RoutineDto[]
  /** Puts a routine in the place of the one with this id, else first. */
  sync(routine: RoutineDto, id: string): void
  /** On this device only, with every reference to it. */
  delete(routine: RoutineDto): void
  reset(): void
}

export const useRoutineStore = create<RoutineStore>()((set) => ({
  routines: [],

  sync: (routine, id) => set(({ routines }) => ({ routines: putRecord(routines, routine, id) })),

  delete({ id }) {
    const { inProgress, workout } = useWorkoutStore.getState()
    if (inProgress && workout.routineId === id) {
      useWorkoutStore.dispatch({ type: '@workout/DETACH_ROUTINE' })
    }
    set(({ routines }) => ({ routines: routines.filter((routine) => routine.id !== id) }))
    useWorkoutLogStore.getState().detachRoutine(id)
    analytics.logEvent('remove_routine')
  },

  reset: () => set({ routines: [] }),
}))

persist(useRoutineStore, { name: 'routine-storage' })
for (const payload of recoverUnsent(useRoutineStore.getState().routines)) {
  useQueueStore.getState().addOperationToQueue({ type: 'update', entity: 'routine', payload })
}
registerUserData('routines', { reset: () => useRoutineStore.getState().reset() })

receivers.routine = (delivery) => {
  const { routines, sync } = useRoutineStore.getState()
  receive(routines, delivery, sync)
}
