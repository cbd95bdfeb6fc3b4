/*
 * Joins the handlers of all areas into the one object that serves the whole interface.
 */
import type { ServerHandlers } from '../sync/storedList'
import { accountHandlers } from './account/handlers'
import { adminHandlers } from './admin/handlers'
import { bodyHandlers } from './body/handlers'
import { chatHandlers } from './chats/handlers'
import { coachingHandlers } from './coaching/handlers'
import { deviceHandlers } from './devices/handlers'
import { exerciseHandlers } from './exercises/handlers'
import { imageHandlers } from './images/handlers'
import { notificationHandlers } from './notifications/handlers'
import { planHandlers } from './plans/handlers'
import { profileHandlers } from './profiles/handlers'
import { routineHandlers } from './routines/handlers'
import { socialHandlers } from './social/handlers'
import { trainingHandlers } from './training/handlers'
import { workoutHandlers } from './workouts/handlers'

/**
 * Each area checks only its own part, as a Partial. The full type here makes the compiler report
 * an operation that no area handles. Of two handlers with the same name the later spread wins
 * without any error, so names must differ between areas.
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
