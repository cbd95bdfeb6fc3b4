import { Api, type CooperationDto } from '#/api'
import { signedInUser } from '#/auth/session'
import { errorReporter } from '#/services/logging/errorReporter'
import { orderBy, range } from '#/utils/lists'
import { useExerciseStore } from '#/workout/exercises/exerciseStore'
import { usePupilWeightMeasurementStore } from '../body/pupilWeightStore'
import { fetchPlansWithRecords } from '../plans/fetchPlans'
import { useWorkoutPlanApiStore } from '../plans/planStore'
import { usePupilPlanSessionsStore } from '../plans/pupilSessionStore'
import { pupilRelationSelector, usePupilStore } from './pupilStore'
import { PupilUtils } from './pupilUtils'
import { takePupilWorkout, usePupilWorkoutLog } from './pupilWorkoutLog'
import { useTrainerStore } from './trainerStore'

/** Two requests each: a browser has six connections (Chromium 156), and the user needs some. */
const PUPILS_AT_A_TIME = 2

const stores = [usePupilWorkoutLog, usePupilWeightMeasurementStore]

/** The next page, if the pupil's records are open to the coach. Never rejects. */
export async function fetchPupilWorkouts(pupilId: string) {
  if (isOpen(pupilId)) await usePupilWorkoutLog.getState().fetch(pupilId)
}

/** The next page, if the pupil's records are open to the coach. Never rejects. */
export async function fetchPupilWeights(pupilId: string) {
  if (isOpen(pupilId)) await usePupilWeightMeasurementStore.getState().fetch(pupilId)
}

/** One workout that the pages may not hold, with its exercises. */
export async function fetchPupilWorkout(pupilId: string, workoutId: string) {
  if (!isOpen(pupilId)) return undefined
  const workout = await Api.Workout.workoutIdGet(workoutId)
  if (!isOpen(pupilId)) return undefined
  const exerciseIds = workout.workoutExercises.map(({ exerciseId }) => exerciseId)
  await Promise.all([
    takePupilWorkout(pupilId, workout),
    useExerciseStore.getState().batchGetOrFetchAsync(exerciseIds, true),
  ])
  return workout
}

/** Loads the first workouts and weights that a pupil doesn't have yet. Never rejects. */
export async function fetchFirstPupilPages(pupilId: string) {
  if (!isOpen(pupilId)) return
  const unloaded = stores.filter((store) => store.getState().getOrDefault(pupilId).currentPage < 2)
  await Promise.all(unloaded.map((store) => store.getState().fetch(pupilId)))
}

/** Fetches the loaded pages anew: the pupil may have changed records since. Never rejects. */
export async function refreshPupilPages(pupilId: string) {
  if (isOpen(pupilId)) await Promise.all(stores.map((store) => store.getState().refresh(pupilId)))
}

/** A coach's start: the pupils, then the first pages of each, the archived ones last. */
export async function fetchPupilsWithRecords(library?: Promise<unknown>) {
  const coops = await usePupilStore.getState().fetchPupilsAsync()
  // If the library can't be had, the workouts ask for their own exercises.
  await Promise.allSettled([library])
  // One iterator for all loops, so that each pupil is taken by exactly one of them.
  const waiting = orderBy(coops, ({ isArchived }) => Number(isArchived)).values()
  await Promise.all(
    range(PUPILS_AT_A_TIME).map(async () => {
      for (const { pupilId } of waiting) await fetchFirstPupilPages(pupilId)
    }),
  )
}

function isOpen(pupilId: string, pupils = usePupilStore.getState()) {
  return PupilUtils.hasOpenRecords(pupilRelationSelector(pupilId)(pupils))
}

// When a relation ends, the coach loses sight of what was loaded too.
usePupilStore.subscribe(() => {
  const closed = (records: object) => Object.keys(records).filter((pupilId) => !isOpen(pupilId))
  for (const store of stores) {
    const { pages, forget } = store.getState()
    for (const pupilId of closed(pages)) forget(pupilId)
  }
  const { sessions, forget } = usePupilPlanSessionsStore.getState()
  for (const pupilId of closed(sessions)) forget(pupilId)
})

// The list of pupils tells the last workout also of one who has just accepted or registered.
usePupilStore.subscribe(({ coops }, before) => {
  const known = new Set(before.coops.map(({ id }) => id))
  for (const { id, pupilId } of coops) {
    if (known.has(id) && !isOpen(pupilId, before)) void fetchFirstPupilPages(pupilId)
  }
})

// Assigned plans end with their relation, for both sides, and move to the account of a pupil who
// registers.
for (const store of [usePupilStore, useTrainerStore]) {
  store.subscribe(({ coops }, before) => {
    const pairOf = ({ trainerId, pupilId }: CooperationDto) => `${trainerId} ${pupilId}`
    const held = new Set(coops.map((coop) => `${coop.id} ${pairOf(coop)}`))
    const gone = new Set(
      before.coops.filter((coop) => !held.has(`${coop.id} ${pairOf(coop)}`)).map(pairOf),
    )
    const isOutdated = useWorkoutPlanApiStore
      .getState()
      .myWorkoutPlans.some(({ assignments }) =>
        assignments?.some(({ trainerId, userId }) => gone.has(`${trainerId} ${userId}`)),
      )
    // Signing out empties the list too, but ends the session first.
    if (isOutdated && signedInUser()) fetchPlansWithRecords().catch(errorReporter.capture)
  })
}
