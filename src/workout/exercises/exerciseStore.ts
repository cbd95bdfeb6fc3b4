import { create } from 'zustand'
import { Api, type CreateExercise, type ExerciseDto, knowing, underKey } from '#/api'
import { imageToFormParam } from '#/auth/imageActions'
import { sessionSignal } from '#/auth/session'
import { getCurrentUserId } from '#/auth/userStore'
import { DEFAULT_LANG, isAvailable, type Language } from '#/localization/languages'
import type { Photo } from '#/platform/photos/types'
import { withSpinner } from '#/services/feedback/globalSpinner'
import { logger } from '#/services/logging/logger'
import { persist } from '#/services/storage/persisted'
import { globalMMKV, MMKVKeys } from '#/services/storage/settings'
import { joinRecords } from '#/utils/joinRecords'
import { distinct, toMap } from '#/utils/lists'
import { withoutKey } from '#/utils/records'
import { alphabeticallySorter } from './sorters'

type Exercises = Record<string, ExerciseDto>

interface ExerciseStore {
  exercises: Exercises
  /** From the id of each merged exercise to the id of the one that took its place. */
  oldMapping: Record<string, string>
  /** Keeps what the library lacks and is `named` as it arrives, until it is fetched by itself. */
  fetchAsync(named?: () => readonly string[]): Promise<void>
  /** Keeps what the library lacks: the logs and plans of the running app may name it. */
  refreshAsync(): Promise<void>
  /** For an exercise that another device may have changed. */
  refreshOneAsync(id: string): Promise<void>
  fetchMappingAsync(): Promise<void>
  removeMapping(oldId: string): Promise<void>
  getOrFetchAsync(id: string): Promise<ExerciseDto>
  /** Never rejects: the result holds what could be had. */
  batchGetOrFetchAsync(ids: readonly string[], silent?: boolean): Promise<Exercises>
  createAsync(exercise: CreateExercise, key?: string): Promise<ExerciseDto>
  updateAsync(exercise: ExerciseDto): Promise<void>
  uploadImageAsync(exercise: ExerciseDto, image: Photo): Promise<void>
  update(exercise: ExerciseDto): void
  /** @public */
  remove(id: string): void
  reset(): void
}

const emptyLibrary = { exercises: {}, oldMapping: {} }

/**
 * The exercises of earlier libraries. Logs, routines and plans may name some that the newest lacks, and
 * in a gym the network is often gone before they are fetched by themselves.
 */
let replaced: Exercises = joinRecords()

/** The ids of exercises that the newest library lacked: the copies here may be old. */
const outdated = new Set<string>()

/** The device's copy of the exercise library, so that workouts can be logged offline. */
export const useExerciseStore = create<ExerciseStore>()((set, get) => {
  const add = (added: ExerciseDto[]) =>
    set(({ exercises }) => ({ exercises: { ...exercises, ...byId(added) } }))

  return {
    ...emptyLibrary,

    async fetchAsync(named = () => []) {
      const library = await fetchLibrary()
      if (!library) return
      replaced = joinRecords(replaced, get().exercises)
      const kept = distinct(named()).flatMap((id) => (library[id] ? [] : (replaced[id] ?? [])))
      for (const { id } of kept) outdated.add(id)
      set({ exercises: { ...library, ...byId(kept) } })
    },

    async refreshAsync() {
      const [library] = await Promise.all([fetchLibrary(), get().fetchMappingAsync()])
      // The library comes first for its order, and last for its records.
      if (library) set(({ exercises }) => ({ exercises: { ...library, ...exercises, ...library } }))
    },

    async refreshOneAsync(id) {
      const held = get().exercises[id]
      const exercise = await Api.Exercise.exerciseIdGet(id)
      // What was changed meanwhile is newer than the answer.
      if (held === get().exercises[id]) add([exercise])
    },

    async fetchMappingAsync() {
      set({ oldMapping: await Api.Exercise.mergeGet() })
    },

    async removeMapping(oldId) {
      await Api.Exercise.mergeIdDelete(oldId)
      set(({ oldMapping }) => ({ oldMapping: withoutKey(oldMapping, oldId) }))
      // The exercise is missing here, or has the load rules of the one that it was merged into.
      add([await Api.Exercise.exerciseIdGet(oldId)])
    },

    async getOrFetchAsync(id) {
      const cached = get().exercises[id]
      if (cached) return cached
      const exercise = await Api.Exercise.exerciseIdGet(id)
      add([exercise])
      return exercise
    },

    async batchGetOrFetchAsync(ids, silent = false) {
      const wanted = distinct(ids)
      if (!silent) {
        // Nobody has to wait for what the device still knows.
        const kept = wanted.flatMap((id) => (get().exercises[id] ? [] : (replaced[id] ?? [])))
        if (kept.length > 0) add(kept)
      }
      const { exercises } = get()
      const found = byId(wanted.flatMap((id) => exercises[id] ?? []))
      const missing = wanted.filter((id) => !exercises[id] || (silent && outdated.has(id)))
      if (missing.length === 0) return found
      for (const id of missing) outdated.delete(id)

      try {
        const answers = await (silent ? fetchEach(missing) : withSpinner(fetchEach(missing)))
        // The answers come last, and so replace the kept copies.
        const fetched = [...missing.flatMap((id) => replaced[id] ?? []), ...answers]
        if (fetched.length > 0) add(fetched)
        Object.assign(found, byId(fetched))
        const failed = missing.filter((id) => !found[id])
        if (failed.length > 0) {
          logger.error(`Failed to fetch exercises with ids ${failed.join(', ')}`)
        }
      } catch (failure) {
        logger.error(failure)
      }
      return found
    },

    async createAsync(command, key) {
      const exercise = await underKey(Api.Exercise, key).exercisePost(command)
      add([exercise])
      return exercise
    },

    async updateAsync(exercise) {
      add([await Api.Exercise.exercisePut(exercise)])
    },

    async uploadImageAsync({ id }, image) {
      add([await Api.Exercise.exerciseIdImagePut(id, imageToFormParam(image))])
    },

    update: (exercise) => add([exercise]),
    remove(id) {
      replaced = withoutKey(replaced, id)
      set(({ exercises }) => ({ exercises: withoutKey(exercises, id) }))
    },
    reset() {
      replaced = joinRecords()
      outdated.clear()
      set(emptyLibrary)
    },
  }
})

persist(useExerciseStore, {
  name: 'exercise-storage',
  shapes: {
    exercises: { '*': { id: '', units: Array.isArray, translations: {}, exerciseMuscles: {} } },
    oldMapping: { '*': '' },
  },
})

/** What can be chosen. A merged exercise is held only for logs, routines and plans that name it. */
export const offeredExercises = (library: Pick<ExerciseStore, 'exercises' | 'oldMapping'>) =>
  Object.values(library.exercises).filter(({ id }) => !library.oldMapping[id])

function byId(exercises: ExerciseDto[]): Exercises {
  return toMap(exercises, ({ id }) => id)
}

/** The language that the user has chosen in the app; the device's own does not count here. */
function libraryLanguage() {
  const chosen = globalMMKV.getString(MMKVKeys.LANGUAGE)
  const language = isAvailable(chosen) ? chosen : DEFAULT_LANG
  return language.toUpperCase() as Uppercase<Language>
}

/** Nothing if the language has changed meanwhile: whoever did that has asked again. */
async function fetchLibrary(): Promise<Exercises | undefined> {
  const language = libraryLanguage()
  const asked = useExerciseStore.getState().exercises
  const library = await knowing(Api.Exercise, Object.values(asked)).exerciseGet(language)
  if (language !== libraryLanguage()) return undefined
  library.push(...(await bringBackOwn(Object.values(asked), library)))
  // What was added or changed meanwhile is newer than the answer.
  const newer = Object.values(useExerciseStore.getState().exercises).filter(
    (exercise) => exercise !== asked[exercise.id],
  )
  // Lists keep this order among exercises that are equally popular.
  return byId([...library.sort(alphabeticallySorter), ...newer])
}

/**
 * The library lists all exercises of the user but merged ones. Any other that it lacks was lost with a
 * restored backup. It is sent again before the workouts that name it, and stays here even if that fails.
 */
async function bringBackOwn(held: ExerciseDto[], library: ExerciseDto[]) {
  const listed = new Set(library.map(({ id }) => id))
  const user = getCurrentUserId()
  const unlisted = held.filter(({ id, addedBy }) => addedBy === user && !listed.has(id))
  if (unlisted.length === 0) return []
  const session = sessionSignal()
  const merged = await Api.Exercise.mergeGet()
  const lost = unlisted.filter(({ id }) => !merged[id])
  const answers = await Promise.allSettled(lost.map((one) => Api.Exercise.exercisePut(one)))
  session.throwIfAborted()
  return answers.map((answer, index) =>
    answer.status === 'fulfilled' ? answer.value : lost[index]!,
  )
}

/** All side by side; those that the backend doesn't give are left out. */
async function fetchEach(ids: string[]) {
  const answers = await Promise.allSettled(ids.map((id) => Api.Exercise.exerciseIdGet(id)))
  return answers.flatMap((answer) => (answer.status === 'fulfilled' ? answer.value : []))
}
