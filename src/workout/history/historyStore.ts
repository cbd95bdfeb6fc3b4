import { create } from 'zustand'
import { Api, knowing, type WorkoutDto } from '#/api'
import { storage } from '#/platform/storage'
import { attempt } from '#/services/logging/attempt'
import { errorReporter } from '#/services/logging/errorReporter'
import { withoutRecord } from '#/services/records'
import { restoreStore } from '#/services/storage/persisted'
import { persistRecords } from '#/services/storage/persistedRecords'
import { orderByDescending, toMap } from '#/utils/lists'
import { synced } from '../queue/fetching'
import { isQueued, isUnsent } from '../queue/queueStore'
import { recordShapes } from '../queue/recordShapes'
import type { ExerciseProgress } from '../state/types'
import { mapProgressFromHistory } from '../wire/recordMapping'
import { indexed, putRecord } from './syncUtils'

interface WorkoutLogStore {
  /** Newest first. */
  history: WorkoutDto[]
  /** Record sets, in the order of the history: an exercise's first one is its current record. */
  progresses: ExerciseProgress[]
  /** Never rejects: gives its failure, if there was one. */
  fetchAll(): Promise<unknown>
  /** Any workout that the user may see. Only one of their own joins the history. */
  fetchSingle(id: string): Promise<WorkoutDto>
  /** For an own workout that another device may have changed. */
  refresh(id: string): Promise<void>
  /** Puts a workout in the place of the one with this id, or adds it, where its date belongs. */
  sync(workout: WorkoutDto, id: string): void
  delete(workout: WorkoutDto): void
  detachRoutine(routineId: string): void
  /** Has the backend find all records anew. Rejects when it could not. */
  recalculateProgresses(): Promise<void>
  getWorkoutsByIds(ids: readonly string[]): WorkoutDto[]
  reset(): void
}

/** The user's logged workouts, so that they are there without a connection. */
export const useWorkoutLogStore = create<WorkoutLogStore>()((set, get) => ({
  history: [],
  progresses: [],

  fetchAll: () =>
    attempt(() => backend.fetchAll((held) => knowing(Api.Workout, held).workoutGet())),

  async fetchSingle(id) {
    const workout = await Api.Workout.workoutIdGet(id)
    // A workout doesn't say whose it is: only the user's own list does.
    await get().fetchAll()
    return workout
  },

  async refresh(id) {
    // A change that waits to be sent is newer than any answer.
    if (!isUnsent(id)) await backend.fetchOne(() => Api.Workout.workoutIdGet(id))
  },

  sync: (workout, id) => set((state) => withWorkout(state, workout, id)),

  delete: ({ id }) =>
    set(({ history, progresses }) => ({
      history: indexed(withoutRecord(history, id)),
      progresses: progresses.filter(({ workoutId }) => workoutId !== id),
    })),

  detachRoutine: (routineId) =>
    set((state) => {
      if (!state.history.some((workout) => workout.routineId === routineId)) return state
      const detach = (workout: WorkoutDto) =>
        workout.routineId === routineId ? { ...workout, routineId: undefined } : workout
      return { history: state.history.map(detach) }
    }),

  async recalculateProgresses() {
    await backend.fetchAll((held) => knowing(Api.Workout, held).workoutEqualizeProgressesV2Post())
  },

  getWorkoutsByIds(ids) {
    const workouts = toMap(get().history, ({ id }) => id)
    return ids.flatMap((id) => workouts[id] ?? [])
  },

  reset: () => set({ history: [], progresses: [] }),
}))

export type History = Pick<WorkoutLogStore, 'history' | 'progresses'>

function inOrder(workouts: WorkoutDto[]): History {
  const history = indexed(orderByDescending(workouts, ({ startedAt }) => startedAt))
  return { history, progresses: history.flatMap(mapProgressFromHistory) }
}

/** Spares a single change the way through the sets of the whole history. */
function withWorkout(before: History, workout: WorkoutDto, id: string): History {
  const history = putRecord(before.history, workout, id)
  const place = history.indexOf(workout)
  const [newer = workout, older = workout] = [history[place - 1], history[place + 1]]
  const isInOrder = newer.startedAt >= workout.startedAt && workout.startedAt >= older.startedAt
  if (id !== workout.id || !isInOrder) return inOrder(history)
  const replaced = history.length === before.history.length ? before.history[place] : undefined
  const progresses = before.progresses.toSpliced(
    history.slice(0, place).flatMap(mapProgressFromHistory).length,
    replaced ? mapProgressFromHistory(replaced).length : 0,
    ...mapProgressFromHistory(workout),
  )
  return { history, progresses }
}

const SNAPSHOT = 'history-storage'

persistRecords(useWorkoutLogStore, {
  name: SNAPSHOT,
  fields: ['history'],
  shapes: { history: [recordShapes.workout] },
  idOf: ({ id }: WorkoutDto) => id,
  complete: ({ history }) => inOrder(history),
  isLate: true,
})

/** The app starts without the stored workouts. */
export const restoreLateHistory = () => storage.loadLate().then(() => restoreStore(SNAPSHOT))

const backend = synced('workout', {
  records: (): WorkoutDto[] => useWorkoutLogStore.getState().history,
  replace: (workouts) => useWorkoutLogStore.setState(inOrder(workouts)),
  put: (workout, id) => useWorkoutLogStore.getState().sync(workout, id),
  remove: (workout) => useWorkoutLogStore.getState().delete(workout),
  onAccepted(type, workout) {
    const newest = useWorkoutLogStore.getState().history.find(({ syncedAt }) => syncedAt)
    isOutdated ||= type !== 'create' || workout?.id !== newest?.id
    // The workouts that wait to be sent would make the backend judge all records once more.
    if (isOutdated && !isQueued('workout')) void renewRecords()
  },
})

let isRenewing = false
let isOutdated = false

/**
 * Every change but a new latest workout can move the records of all others. Many changes in a row
 * cost two answers.
 */
async function renewRecords() {
  if (isRenewing) return
  isRenewing = true
  while (isOutdated) {
    isOutdated = false
    await useWorkoutLogStore.getState().recalculateProgresses().catch(errorReporter.capture)
  }
  isRenewing = false
}
