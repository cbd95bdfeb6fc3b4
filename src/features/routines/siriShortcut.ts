/*
 * Describes a routine's Siri shortcut as plain data.
 */
import type { Shortcut } from '#/platform/shortcuts/types'

/** Starts the routine by voice. */
export function getSiriRoutineShortcut(routineId: string, name: string): Shortcut {
  // The id makes the identifier differ for each routine, and in `userInfo` it tells which one to
  // start.
  return {
    persistentIdentifier: `com.velkaro.Trenvo.startRoutine.${routineId}`,
    title: 'Start Routine',
    suggestedInvocationPhrase: `Start routine ${name}`,
    keywords: ['workout', 'routine', 'trenvo'],
    userInfo: { routineId },
    requiredUserInfoKeys: ['routineId'],
    isEligibleForSearch: true,
    isEligibleForPrediction: true,
    needsSave: true,
  }
}
