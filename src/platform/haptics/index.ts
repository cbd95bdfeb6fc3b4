/*
 * Plays haptics without letting the caller wait; a rejected promise goes to `crash`. On Android
 * two entries of the shared `feedback` record are replaced at load, before `trigger` can look them
 * up.
 */
import { AndroidHaptics, performAndroidHapticsAsync } from 'expo-haptics'
import { Vibration } from 'react-native'
import { crash } from '#/platform/crash'
import { isAndroid } from '#/platform/flags'
import { feedback } from './feedback'
import type { Haptics } from './types'

if (isAndroid) {
  feedback.keyboardTap = () => performAndroidHapticsAsync(AndroidHaptics.Keyboard_Tap)
  feedback.effectTick = () => performAndroidHapticsAsync(AndroidHaptics.Clock_Tick)
}

export const haptics: Haptics = {
  trigger: (kind) => void feedback[kind]().catch(crash.capture),
  vibrate: (milliseconds) => Vibration.vibrate(milliseconds),
}
