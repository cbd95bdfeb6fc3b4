/*
 * Holds the actions behind the developer menu that copy identifiers, tokens and the workout, or
 * load a workout from pasted text. They read the stores through getState at the moment of the
 * press, so they work outside React and see current values.
 */
import { useAuthStore } from '#/auth/authStore'
import { useUserStore } from '#/auth/userStore'
import { analytics } from '#/platform/analytics'
import { clipboard } from '#/platform/clipboard'
import { push } from '#/platform/push'
import { reportFailure } from '#/services/feedback/reportFailure'
import { readPastedWorkout } from '#/state/admin/pastedWorkout'
import { Alert, AlertPrompt, Toast } from '#/ui'
import { loadExercises } from '#/workout/creation/knownRows'
import { useWorkoutStore } from '#/workout/state/stores'
import { copy } from '../copy'

export const copyUserId = () => copy(useUserStore.getState().user.id)

export function copyPushToken() {
  const { deviceToken } = useUserStore.getState().user
  return deviceToken ? copy(deviceToken) : Alert.alert('Device token not found')
}

export async function copyAppleToken() {
  const token = await push.getAppleToken()
  if (token) return copy(token)
  Toast.info({ text: 'This device has no APNS token' })
  // Empties the clipboard, so an older copy is not pasted as if it were the token.
  await clipboard.setText('')
}

export function copyAccessToken() {
  const { token } = useAuthStore.getState()
  return token ? copy(token.token) : Alert.alert('Authorization token not found')
}

/**
 * Without an id an empty text is copied.
 */
export const copyInstallationId = async () => copy((await analytics.installationId()) ?? '')

export const copyWorkout = () => copy(JSON.stringify(useWorkoutStore.getState().workout))

export const askForWorkout = () =>
  AlertPrompt('Paste workout here', undefined, (text) => loadWorkout(text).catch(reportFailure))

/**
 * Both checks come before the dispatch, so a rejected text leaves the current workout as it was.
 * One unknown exercise rejects the whole workout.
 */
async function loadWorkout(text: string) {
  const payload = readPastedWorkout(text)
  if (!payload) return Alert.alert('Invalid workout', 'The text is not a copied workout.')
  const known = await loadExercises(payload.exercises)
  if (payload.exercises.some(({ exerciseId }) => !known[exerciseId])) {
    return Alert.alert('Invalid workout', 'One of its exercises is not in the library.')
  }
  useWorkoutStore.dispatch({ type: '@workout/LOAD_WORKOUT', payload })
}
