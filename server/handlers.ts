/*
 * Joins the handlers of the separate areas into one record, so that whoever uses it needs no
 * knowledge of which area an operation belongs to.
 */
import { accountHandlers } from './areas/account/handlers'
import { adminHandlers } from './areas/admin/handlers'
import { bodyHandlers } from './areas/body/handlers'
import { chatHandlers } from './areas/chats/handlers'
import { coachingHandlers } from './areas/coaching/handlers'
import { deviceHandlers } from './areas/devices/handlers'
import { exerciseHandlers } from './areas/exercises/handlers'
import { imageHandlers } from './areas/images/handlers'
import { notificationHandlers } from './areas/notifications/handlers'
import { planHandlers } from './areas/plans/handlers'
import { profileHandlers } from './areas/profiles/handlers'
import { routineHandlers } from './areas/routines/handlers'
import { socialHandlers } from './areas/social/handlers'
import { trainingHandlers } from './areas/training/handlers'
import { workoutHandlers } from './areas/workouts/handlers'
import type { ServerHandlers } from './storedList'

/**
 * Names must be unique across the areas: where two spreads share one, the later silently replaces
 * the earlier, and TypeScript doesn't report it. The annotation checks the joined record, but not
 * for names that `ServerHandlers` lacks.
 */
export const handlers: ServerHandlers = {
  ...accountHandlers,
  ...adminHandlers,
  ...bodyHandlers,
  ...chatHandlers,
  ...coachingHandlers,
  ...deviceHandlers,
  ...exerciseHandlers,
  ...imageHandlers,
  ...notificationHandlers,
  ...planHandlers,
  ...profileHandlers,
  ...routineHandlers,
  ...socialHandlers,
  ...trainingHandlers,
  ...workoutHandlers,
}
