import type { Shortcut } from '#/platform/shortcuts/types'

/** Starts the routine by voice. */
export function getSiriRoutineShortcut(routineId: string, name: string): Shortcut {
  const activityType = `com.velkaro.Trenvo.startRoutine.${routineId}`
  return {
    activityType,
    persistentIdentifier: activityType,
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
