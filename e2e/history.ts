import type { WorkoutDto } from '#/api'
import { randomId } from '#/utils/ids'
import { sampleBands, sampleWeights } from '../server/startingData/sample/body'
import { samplePlan } from '../server/startingData/sample/program'
import { sampleTraining } from '../server/startingData/sample/training'
import type { Client } from '../server/testing/client'

/** Half a year of training up to yesterday, with routines, a running plan, bands and weights. */
export async function addHistory(api: Client) {
  const now = Date.now()
  const plan = await api.plans.workoutProgramPost(samplePlan)
  const { routines, workouts, planSession } = sampleTraining({
    now,
    newId: randomId,
    planId: plan.id,
  })
  for (const band of sampleBands) await api.bands.trainingBandPost(band)
  for (const { createdAt, ...entry } of sampleWeights(now)) {
    await api.weights.weightMeasurementPost({ ...entry, createdAt: new Date(createdAt) })
  }
  for (const routine of routines) await api.routines.v2RoutinePost(routine)
  await logUnseen(api, workouts)
  await api.planSessions.v2WorkoutProgramSessionPost(planSession)
}

/** Without posts: so many would push those of other tests out of the feed, which all share. */
export async function logUnseen(api: Client, workouts: WorkoutDto[]) {
  await api.account.accountSettingsPublicProfilePut(false)
  for (const workout of workouts) await api.workouts.v2WorkoutPost(workout)
  await api.account.accountSettingsPublicProfilePut(true)
}
