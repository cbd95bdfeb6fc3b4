/*
 * Hands the listeners to React Native's BackHandler; holding and releasing a page do nothing here.
 */
import { BackHandler } from 'react-native'
import type { Back } from './types'

export const back: Back = {
  onBack(listener) {
    const subscription = BackHandler.addEventListener('hardwareBackPress', listener)
    return () => subscription.remove()
  },
  holdPage: () => () => {},
  releasePage() {},
}
