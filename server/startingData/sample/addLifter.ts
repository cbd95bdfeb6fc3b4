/*
 * Replays the training history of one sample person through the handlers of the areas, with a
 * context for the moment at which each thing is meant to have happened. The coach's plan comes
 * first, because the generated training refers to its id. Folders precede the routines that are
 * put into them, and the workouts are posted before the plan session. The workouts go back to the
 * caller, which builds the comments and the chat on them.
 */
import type { WorkoutDto } from '#/api/generated/workouts'
import { randomId } from '#/utils/ids'
import { bodyHandlers } from '../../areas/body/handlers'
import { addWeight } from '../../areas/body/weightChanges'
import { planHandlers } from '../../areas/plans/handlers'
import { createFolder } from '../../areas/routines/folders'
import { routineHandlers } from '../../areas/routines/handlers'
import { trainingHandlers } from '../../areas/training/handlers'
import { workoutHandlers } from '../../areas/workouts/handlers'
import { sampleBands, sampleMeasurements, sampleWeights } from './body'
import { samplePlan } from './program'
import type { Actor } from './stage'
import { sampleTraining } from './training'

interface Cast {
  lifter: Actor
  coach: Actor
  now: number
  /** When the coach takes the lifter on. */
  coachedSince: number
}

/** All that the lifter has logged. Gives the workouts, oldest first. */
export function addLifter({ lifter, coach, now, coachedSince }: Cast): WorkoutDto[] {
  const writing = coach.at(coachedSince)
  const plan = planHandlers.workoutProgramPost({ createWorkoutProgram: samplePlan }, writing)
  const notes = 'Film the last set of each big lift and send it to me.'
  const assignWorkoutPlanCommand = { pupilId: lifter.id, workoutPlanId: plan.id, notes }
  planHandlers.trainerPupilWorkoutPlanAssignPut({ assignWorkoutPlanCommand }, writing)

  const training = sampleTraining({ now, newId: randomId, planId: plan.id })
  const { routines, workouts, planSession } = training
  // Folders, routines, bands and weights are all written as of the first routine's creation, so
  // sampleTraining must give at least one routine.
  const beginning = lifter.at(routines[0]!.createdAt)
  const home = createFolder(beginning, 'routine', { name: 'At home' })
  const gym = createFolder(beginning, 'routine', { name: 'Push Pull Legs' })
  // Goes through a copy from last to first and leaves routines itself in order, so that at(-1)
  // still finds the last one. For A, B, C it posts C, B, A, and only C goes into the home folder.
  for (const routine of routines.toReversed()) {
    const routineGroupId = routine === routines.at(-1) ? home.id : gym.id
    routineHandlers.v2RoutinePost({ routineDto: { ...routine, routineGroupId } }, beginning)
  }
  for (const createBand of sampleBands) trainingHandlers.trainingBandPost({ createBand }, beginning)
  for (const entry of sampleWeights(now)) addWeight(beginning, lifter.id, entry)
  for (const { createdAt, ...createBodyMeasurement } of sampleMeasurements(now)) {
    bodyHandlers.bodyMeasurementPost({ createBodyMeasurement }, lifter.at(createdAt))
  }
  for (const workoutDto of workouts) {
    workoutHandlers.v2WorkoutPost({ workoutDto }, lifter.at(workoutDto.createdAt))
  }
  planHandlers.v2WorkoutProgramSessionPost(
    { workoutProgramSessionDtoV2: planSession },
    lifter.at(planSession.updatedAt!),
  )
  return workouts
}
