import { RoleUtils } from '#/auth/authStore'
import { useUserStore } from '#/auth/userStore'
import { catchUpOnNews } from '#/features/notifications/pushRouting'
import { updates } from '#/platform/updates'
import { attempt } from '#/services/logging/attempt'
import { errorReporter } from '#/services/logging/errorReporter'
import { useTrainingBandStore } from '#/state/bands/bandStore'
import { useMeasurementStore } from '#/state/body/measurementStore'
import { rowsOf } from '#/state/chat/attachments'
import { useChatStore } from '#/state/chat/chatStore'
import { useCoachProgramFolders } from '#/state/coach/programFolderStore'
import { fetchPupilsWithRecords } from '#/state/coach/pupilRecords'
import { useTrainerStore } from '#/state/coach/trainerStore'
import { exercisesInUse } from '#/state/exercisesInUse'
import { useUserNotificationsStore } from '#/state/notifications/notificationStore'
import { fetchPlansWithRecords } from '#/state/plans/fetchPlans'
import { useWorkoutPlanApiStore } from '#/state/plans/planStore'
import { range } from '#/utils/lists'
import { useExerciseStore } from '#/workout/exercises/exerciseStore'
import { useWorkoutLogStore } from '#/workout/history/historyStore'
import { usePlanSessionStore } from '#/workout/plans/planSessionStore'
import type { Entity } from '#/workout/queue/types'
import { useFeaturedRoutineStore } from '#/workout/routines/featuredRoutineStore'
import { useRoutineStore } from '#/workout/routines/routineStore'
import { useWorkoutStore } from '#/workout/state/stores'
import { fetchWorkoutSettings } from '#/workout/trainingSettings'

/**
 * Whatever names exercises waits for `library`, and what is long for those `before` it. A fetch that
 * fails rejects, or reports its failure itself and returns it.
 */
export type Fetch = (library: Promise<unknown>, before: Promise<unknown>) => unknown

/** All records that can be made without a network. */
const syncedRecords: Record<Entity, Fetch> = {
  routine: (library) => useRoutineStore.getState().fetchAll(library),
  'program-session': () => usePlanSessionStore.getState().fetchSessionsAsync(),
  workout: (library, before) => library.then(() => before).then(fetchHistoryWithExercises),
}
const { workout: history, ...shorterRecords } = syncedRecords

/**
 * What is brought up to date for an onboarded user, at every start and sign-in. One that fails is
 * reported and holds up no other.
 */
const startUpFetches: Fetch[] = [
  ...Object.values(shorterRecords),
  fetchWorkoutSettings,
  () => useUserStore.getState().fetchUser(),
  (library) => library.then(fetchRunningExercises),
  (library) => library.then(fetchPlansWithRecords),
  () => useWorkoutPlanApiStore.getState().fetchFavoritesWorkoutPlans(),
  () => useRoutineStore.getState().fetchFolders(),
  () => useFeaturedRoutineStore.getState().fetchFeaturedRoutines(),
  () => useChatStore.getState().fetchChatsAsync(),
  () => useUserNotificationsStore.getState().fetch(),
  () => useMeasurementStore.getState().fetchWeightMeasurements(),
  () => useMeasurementStore.getState().fetchBodyMeasurement(),
  () => useTrainingBandStore.getState().fetchBands(),
  () => useTrainerStore.getState().fetchTrainersAsync(),
  (_, before) => before.then(() => updates.fetchNextScripts?.()),
  history,
  (library) => RoleUtils.isCoach() && fetchPupilsWithRecords(library),
  () => RoleUtils.isCoach() && useCoachProgramFolders.getState().fetchFolders(),
]

/**
 * A browser has six requests to a backend under way. With more at once, the routines and the code of
 * the next press would wait for the rest.
 */
const AT_ONCE = 4

/** Gives those that have got no answer. Once the user has left, no more of them begin. */
export async function fetchAll(
  library: Promise<unknown>,
  ended: AbortSignal,
  fetches = startUpFetches,
) {
  async function run(fetch: Fetch, before: Promise<unknown>) {
    try {
      return isLost(await fetch(library, before)) ? fetch : []
    } catch (failure) {
      if (ended.aborted) return []
      errorReporter.capture(failure)
      return isLost(failure) ? fetch : []
    }
  }
  // It may be lost before the first of them waits for it. Each then gives its failure itself.
  library.catch(() => {})
  const waiting = fetches.values()
  const lost: Promise<Fetch | Fetch[]>[] = []
  async function runInTurn() {
    for (const fetch of waiting) {
      if (ended.aborted) return
      const before = Promise.all(lost).then(() => ended.throwIfAborted())
      before.catch(() => {})
      lost.push(run(fetch, before))
      await lost.at(-1)
    }
  }
  await Promise.all(range(AT_ONCE).map(runInTurn))
  return (await Promise.all(lost)).flat()
}

/** Nobody has answered, or only a proxy while the backend restarts. */
const isLost = (failure: unknown) =>
  failure instanceof Error || (failure instanceof Response && failure.status > 500)

/** What pushes would have brought while their connection was down. */
export function fetchMissedNews() {
  void attempt(() => useChatStore.getState().fetchChatsAsync())
  void attempt(() => useTrainerStore.getState().fetchTrainersAsync())
  void attempt(() => RoleUtils.isCoach() && fetchPupilsWithRecords())
  void attempt(catchUpOnNews)
}

export function fetchLibrary() {
  const { fetchAsync, fetchMappingAsync } = useExerciseStore.getState()
  return Promise.all([fetchAsync(namedExercises), fetchMappingAsync()])
}

/**
 * The library leaves out merged exercises and other people's private ones. Until each has been fetched
 * by itself, logs would lack their names, and all figures their volume.
 */
function namedExercises() {
  const sent = Object.values(useChatStore.getState().attachments)
  const rows = sent.flatMap((messages) => Object.values(messages)).flatMap(rowsOf)
  return [...exercisesInUse(), ...rows.map(({ exerciseId }) => exerciseId)]
}

/** A workout that came in a chat may name its sender's private exercises. Merged ones have successors. */
function fetchRunningExercises() {
  const { oldMapping, batchGetOrFetchAsync } = useExerciseStore.getState()
  const { exercises } = useWorkoutStore.getState().workout
  const ids = exercises.map(({ exerciseId: id }) => oldMapping[id] ?? id)
  return batchGetOrFetchAsync(ids, true)
}

async function fetchHistoryWithExercises() {
  const failure = await useWorkoutLogStore.getState().fetchAll()
  if (failure) return failure
  const rows = useWorkoutLogStore.getState().history.flatMap((log) => log.workoutExercises)
  const ids = rows.map(({ exerciseId }) => exerciseId)
  await useExerciseStore.getState().batchGetOrFetchAsync(ids, true)
}
