import { errorReporter } from '#/services/logging/errorReporter'

/**
 * Everything on the device that belongs to the signed-in user, in the order in which a sign-out
 * removes it. Each owner registers its own entry when its module loads.
 */
const owners = [
  'auth',
  'runningWorkout',
  'notificationList',
  'plans',
  'coachFolders',
  'notificationSettings',
  'measurements',
  'history',
  'exercises',
  'profiles',
  'routines',
  'comments',
  'trainers',
  'posts',
  'user',
  'chats',
  'pupils',
  'planSessions',
  'pupilPlanSessions',
  'drafts',
  'bands',
] as const

type Owner = (typeof owners)[number]

export interface SessionEnd {
  userId: string
  /** The backend ended the session, not the user: unfinished work must come back with its owner. */
  isForced: boolean
}

interface UserData {
  reset(end: SessionEnd): void
  /** Brings back what a forced end of this user's session has put aside. */
  restore?(userId: string): void
}

const entries = new Map<Owner, UserData>()

export function registerUserData(owner: Owner, data: UserData) {
  entries.set(owner, data)
}

export function resetUserData(end: SessionEnd) {
  forEachOwner((data) => data.reset(end))
}

export function restoreUserData(userId: string) {
  forEachOwner((data) => data.restore?.(userId))
}

/** One owner's failure must not leave the next one's data on the device. */
function forEachOwner(task: (data: UserData) => void) {
  for (const owner of owners) {
    const data = entries.get(owner)
    try {
      if (data) task(data)
    } catch (failure) {
      errorReporter.capture(failure)
    }
  }
}
