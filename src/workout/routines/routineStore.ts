import { create } from 'zustand'
import { Api, type FolderDto, knowing, type RoutineDto } from '#/api'
import { withSpinner } from '#/services/feedback/globalSpinner'
import { attempt } from '#/services/logging/attempt'
import { ask, withoutRecord, withRecord } from '#/services/records'
import { persist } from '#/services/storage/persisted'
import { useExerciseStore } from '../exercises/exerciseStore'
import { useWorkoutLogStore } from '../history/historyStore'
import { putRecord } from '../history/syncUtils'
import { synced } from '../queue/fetching'
import { isUnsent } from '../queue/queueStore'
import { recordShapes } from '../queue/recordShapes'
import { useWorkoutStore } from '../state/stores'
import { writeRecord } from '../write/writeRecord'

interface RoutineStore {
  /** In the order in which screens show them. */
  routines: RoutineDto[]
  /** The folders. They are read offline, but only changed through the backend. */
  groups: FolderDto[]
  /**
   * With the exercises that they name, once a `library` that is on its way has come. Never rejects:
   * gives its failure, if there was one.
   */
  fetchAll(library?: Promise<unknown>): Promise<unknown>
  /** Puts a routine in the place of the one with this id, else first. */
  sync(routine: RoutineDto, id: string): void
  /** On this device only, with every reference to it. */
  delete(routine: RoutineDto): void
  fetchFolders(): Promise<FolderDto[]>
  createFolder(name: string): Promise<FolderDto>
  updateFolder(folder: FolderDto): Promise<FolderDto>
  /** Its routines go on naming it, and count as being in none. */
  deleteFolder(id: string): Promise<void>
  moveRoutineToFolder(routineId: string, groupId: string): Promise<RoutineDto>
  reset(): void
}

export const useRoutineStore = create<RoutineStore>()((set, get) => ({
  routines: [],
  groups: [],

  fetchAll: (library) => attempt(() => fetchWithExercises(library)),

  sync: (routine, id) => set(({ routines }) => ({ routines: putRecord(routines, routine, id) })),

  delete({ id }) {
    const { inProgress, workout } = useWorkoutStore.getState()
    if (inProgress && workout.routineId === id) {
      useWorkoutStore.dispatch({ type: '@workout/DETACH_ROUTINE' })
    }
    set(({ routines }) => ({ routines: withoutRecord(routines, id) }))
    useWorkoutLogStore.getState().detachRoutine(id)
  },

  async fetchFolders() {
    const withChangesSince = ask(() => get().groups)
    const fetched = await Api.Routine.routineGroupGet()
    set({ groups: withChangesSince(fetched) })
    return fetched
  },

  async createFolder(name) {
    const folder = await withSpinner(Api.Routine.routineFolderPost({ name }))
    set({ groups: withRecord(get().groups, folder, 'first') })
    return folder
  },

  async updateFolder(changed) {
    const folder = await withSpinner(Api.Routine.routineFolderPut(changed))
    set({ groups: withRecord(get().groups, folder, 'first') })
    return folder
  },

  async deleteFolder(id) {
    await withSpinner(Api.Routine.routineFolderDelete({ id }))
    set({ groups: withoutRecord(get().groups, id) })
  },

  async moveRoutineToFolder(routineId, groupId): Promise<RoutineDto> {
    const routine = get().routines.find(({ id }) => id === routineId)
    // The backend may not know the routine yet, and the change that waits would move it back.
    if (routine && isUnsent(routineId)) {
      return writeRecord('update', 'routine', { ...routine, routineGroupId: groupId })
    }
    const move = () => Api.Routine.routineFolderMovePut({ routineId, groupId })
    return withSpinner(backend.fetchOne(move))
  },

  reset: () => set({ routines: [], groups: [] }),
}))

persist(useRoutineStore, {
  name: 'routine-storage',
  shapes: { routines: [recordShapes.routine], groups: [{ id: '', name: '' }] },
})

const backend = synced('routine', {
  records: (): RoutineDto[] => useRoutineStore.getState().routines,
  replace: (routines) => useRoutineStore.setState({ routines }),
  put: (routine, id) => useRoutineStore.getState().sync(routine, id),
  remove: (routine) => useRoutineStore.getState().delete(routine),
})

/** The routines don't wait for the exercises, one of which may take a bad connection a minute. */
async function fetchWithExercises(library?: Promise<unknown>) {
  // A restored backend gets own exercises back before the routines that name them. A new device has
  // neither, and shows its routines while the library is still on its way.
  if (useRoutineStore.getState().routines.length > 0) await library
  const routines = await backend.fetchAll((held) => knowing(Api.Routine, held).routineGet())
  const ids = routines.flatMap(({ exercises }) => exercises.map(({ exerciseId }) => exerciseId))
  await library
  await useExerciseStore.getState().batchGetOrFetchAsync(ids, true)
}
