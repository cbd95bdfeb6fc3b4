import { create } from 'zustand'
import { Api, type WorkoutDto } from '#/api'
import { registerUserData } from '#/auth/userData'
import { errorReporter } from '#/services/logging/errorReporter'
import { persist } from '#/services/storage/persisted'
import { orderByDescending, toMap } from '#/utils/lists'
import { receivers } from '../queue/endpoints'
import { useQueueStore } from '../queue/queueStore'
import type { ExerciseProgress } from '../state/types'
import { mapProgressFromHistory } from '../wire/recordMapping'
import { putRecord, receive, recoverUnsent, SyncUtils } from './syncUtils'

interface WorkoutLogStore {
  /** Newest first. */
  history: WorkoutDto[]
  /** Record sets, in the order of the history: an exercise's first one is its current record. */
  progresses: ExerciseProgress[]
  fetchAll(): Promise<void>
  fetchSingle(id: string): Promise<WorkoutDto>
  /** Puts a workout in the place of the one with this id, else first. */
  sync(workout: WorkoutDto, id: string): void
  delete(workout: WorkoutDto): void
  detachRoutine(routineId: string): void
  /** Has the backend find all records anew. */
  recalculateProgresses(): Promise<void>
  getWorkoutsByIds(ids: readonly string[]): WorkoutDto[]
  reset(): void
}

/** The user's logged workouts, so that they are there without a connection. */
export const useWorkoutLogStore = create<WorkoutLogStore>()((set, get) => {
  const merge = (fetched: WorkoutDto[], asked?: WorkoutDto[]) =>
    set((state) => {
      const merged = SyncUtils.mergeEntities(state.history, fetched, asked)
      const history = orderByDescending(merged, ({ startedAt }) => startedAt)
      return { history, progresses: history.flatMap(mapProgressFromHistory) }
    })

  return {
    history: [],
    progresses: [],

    async fetchAll() {
      try {
        const { history } = get()
        merge(await Api.Workout.workoutGet(), history)
      } catch (failure) {
        errorReporter.capture(failure)
      }
    },

    async fetchSingle(id) {
      try {
        const workout = await Api.Workout.workoutIdGet(id)
        merge([workout])
        return workout
      } catch (failure) {
        errorReporter.capture(failure)
        throw failure
      }
    },

    sync: (workout, id) =>
      set((state) => {
        const history = putRecord(state.history, workout, id)
        return { history, progresses: replaceRecords(state.progresses, history, workout, id) }
      }),

    delete: ({ id }) =>
      set(({ history, progresses }) => ({
        history: history.filter((workout) => workout.id !== id),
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
      try {
        const { history } = get()
        merge(await Api.Workout.workoutEqualizeProgressesV2Post(), history)
      } catch (failure) {
        errorReporter.capture(failure)
      }
    },

    getWorkoutsByIds(ids) {
      const workouts = toMap(get().history, ({ id }) => id)
      return ids.flatMap((id) => workouts[id] ?? [])
    },

    reset: () => set({ history: [], progresses: [] }),
  }
})

/** Spares a single change the way through the sets of the whole history. */
function replaceRecords(
  progresses: ExerciseProgress[],
  history: WorkoutDto[],
  workout: WorkoutDto,
  oldId: string,
) {
  const position = history.indexOf(workout)
  const newer = new Set<string | undefined>(history.slice(0, position).map(({ id }) => id))
  const others = progresses.filter(
    ({ workoutId }) => workoutId !== oldId && workoutId !== workout.id,
  )
  return [
    ...others.filter(({ workoutId }) => newer.has(workoutId)),
    ...mapProgressFromHistory(workout),
    ...others.filter(({ workoutId }) => !newer.has(workoutId)),
  ]
}

persist(useWorkoutLogStore, { name: 'history-storage' })
for (const payload of recoverUnsent(useWorkoutLogStore.getState().history)) {
  useQueueStore.getState().addOperationToQueue({ type: 'update', entity: 'workout', payload })
}
registerUserData('history', { reset: () => useWorkoutLogStore.getState().reset() })

receivers.workout = ({ record, localId, type }) => {
  const { history, sync } = useWorkoutLogStore.getState()
  receive(history, { record, localId }, sync)
  if (type === 'update') renewRecords()
}

let isRenewing = false
let isOutdated = false

/** An edited workout can change the records of all others. Many edits in a row cost two answers. */
async function renewRecords() {
  isOutdated = true
  if (isRenewing) return
  isRenewing = true
  while (isOutdated) {
    isOutdated = false
    await useWorkoutLogStore.getState().recalculateProgresses()
  }
  isRenewing = false
}
