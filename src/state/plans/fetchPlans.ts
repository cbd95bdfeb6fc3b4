import type { WorkoutProgramDto } from '#/api'
import { RoleUtils } from '#/auth/authStore'
import { getCurrentUserId } from '#/auth/userStore'
import { useExerciseStore } from '#/workout/exercises/exerciseStore'
import { planExercises } from '#/workout/plans/planDays'
import { usePupilStore } from '../coach/pupilStore'
import { PupilUtils } from '../coach/pupilUtils'
import { useWorkoutPlanApiStore } from './planStore'
import { usePupilPlanSessionsStore } from './pupilSessionStore'

/** The plans with all that they need offline: their exercises, and a coach's pupils' sessions. */
export async function fetchPlansWithRecords() {
  await fetchPupilSessions(await fetchPlansWithExercises())
}

export async function fetchPlansWithExercises() {
  const plans = await useWorkoutPlanApiStore.getState().fetchAsync()
  await fetchPlanExercises(plans)
  return plans
}

/** The exercises that the library lacks, such as a coach's own. */
export function fetchPlanExercises(plans: WorkoutProgramDto[]) {
  const ids = plans.flatMap(planExercises).map(({ exerciseId }) => exerciseId)
  return useExerciseStore.getState().batchGetOrFetchAsync(ids, true)
}

export async function fetchPupilSessions(plans: WorkoutProgramDto[]) {
  const assigned = plans
    .flatMap(({ assignments }) => assignments ?? [])
    .filter(({ trainerId }) => trainerId === getCurrentUserId())
    .map(({ userId }) => userId)
  if (assigned.length === 0 || !RoleUtils.isCoach()) return
  // A plan can be assigned before the pupil has agreed; their sessions would be refused.
  const coops = await usePupilStore.getState().fetchPupilsAsync()
  const open = coops.filter(
    (coop) => assigned.includes(coop.pupilId) && PupilUtils.hasOpenRecords(coop),
  )
  const { fetchSessionsAsync } = usePupilPlanSessionsStore.getState()
  await Promise.all(open.map(({ pupilId }) => fetchSessionsAsync(pupilId)))
}
