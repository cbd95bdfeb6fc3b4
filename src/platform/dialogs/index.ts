/*
 * Uses the system's dialogs on iOS and the app's own box elsewhere.
 */
import { Alert } from 'react-native'
import { isIOS } from '#/platform/flags'
import { box } from './box'
import type { Dialogs } from './types'

export const dialogs: Dialogs = {
  alert: isIOS ? Alert.alert : box.alert,
  prompt: isIOS ? Alert.prompt : box.prompt,
  setHost: box.setHost,
}
