import type { WorkoutProgramDto } from '#/api'
import { RoleUtils } from '#/auth/authStore'
import { getCurrentUserId } from '#/auth/userStore'
import { useExerciseStore } from '#/workout/exercises/exerciseStore'
import { planExercises } from '#/workout/plans/planDays'
import { usePlanSessionStore } from '#/workout/plans/planSessionStore'
import { usePupilStore } from '../coach/pupilStore'
import { PupilUtils } from '../coach/pupilUtils'
import { useWorkoutPlanApiStore } from './planStore'
import { usePupilPlanSessionsStore } from './pupilSessionStore'

/** The plans with all that they need offline: their exercises and sessions. */
export async function fetchPlansWithRecords() {
  const plans = await useWorkoutPlanApiStore.getState().fetchAsync()
  await Promise.all([fetchPlanExercises(plans), fetchPlanSessions(plans)])
}

/** All of the user's own, and for a coach those of the pupils with these plans. */
export function fetchPlanSessions(plans: WorkoutProgramDto[]) {
  return Promise.all([
    usePlanSessionStore.getState().fetchSessionsAsync(),
    RoleUtils.isCoach() && fetchPupilSessions(plans),
  ])
}

/** Those that the library lacks, such as a coach's own. */
export function fetchPlanExercises(plans: WorkoutProgramDto[]) {
  const ids = plans.flatMap(planExercises).map(({ exerciseId }) => exerciseId)
  return useExerciseStore.getState().batchGetOrFetchAsync(ids, true)
}

async function fetchPupilSessions(plans: WorkoutProgramDto[]) {
  const assigned = plans
    .flatMap(({ assignments }) => assignments ?? [])
    .filter(({ trainerId }) => trainerId === getCurrentUserId())
    .map(({ userId }) => userId)
  if (assigned.length === 0) return
  // A plan can be assigned before the pupil has agreed; their sessions would be refused.
  const coops = await usePupilStore.getState().fetchPupilsAsync()
  const open = coops.filter(
    (coop) => assigned.includes(coop.pupilId) && PupilUtils.hasOpenRecords(coop),
  )
  const { fetchSessionsAsync } = usePupilPlanSessionsStore.getState()
  await Promise.all(open.map(({ pupilId }) => fetchSessionsAsync(pupilId)))
}
