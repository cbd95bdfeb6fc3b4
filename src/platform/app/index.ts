import { reloadAppAsync } from 'expo'
import { clearInitialURL } from 'expo-linking'
import { NavigationBar } from 'expo-navigation-bar'
import * as SplashScreen from 'expo-splash-screen'
import { StatusBar } from 'expo-status-bar'
import { AppState, BackHandler, I18nManager, LogBox } from 'react-native'
import { LaunchArguments } from 'react-native-launch-arguments'
import { crash } from '#/platform/crash'
import { isAndroid } from '#/platform/flags'
import { aboveKeyboard } from './aboveKeyboard'
import { appearance } from './appearance'
import { knowingItsWindow } from './knowingItsWindow'
import type { App, AppState as State } from './types'

// The launch screen would leave with the first view (expo-splash-screen 58).
SplashScreen.preventAutoHideAsync().catch(crash.capture)
// Since iOS 27.1 an iPhone that unfolds would lay clock and bars over the side of the screens, which keep
// free only the upper and the lower end.
StatusBar.setVerticalBarBehaviorIOS('disabled')

function named(state: string | null | undefined): State {
  return state === 'background' || state === 'inactive' ? state : 'active'
}

export const app: App = {
  ...appearance,
  state: () => named(AppState.currentState),
  onState(listener) {
    const subscription = AppState.addEventListener('change', (state) => listener(named(state)))
    return () => subscription.remove()
  },
  startArgument(name) {
    // On Android the package waits for a screen, and a push starts an app without one
    // (react-native-launch-arguments 4.1).
    if (AppState.currentState === 'background') return null
    try {
      const value = LaunchArguments.value()[name]
      return value === undefined ? null : String(value)
    } catch (failure) {
      // Only tests give arguments: without the native part the app starts all the same.
      crash.capture(failure)
      return null
    }
  },
  restart() {
    // Or the link that had started the app would open once more (expo-linking 58).
    clearInitialURL()
    void reloadAppAsync().catch(crash.capture)
  },
  exit() {
    if (isAndroid) BackHandler.exitApp()
    return isAndroid
  },
  hideLaunchScreen({ fade }) {
    SplashScreen.setOptions({ fade })
    SplashScreen.hide()
  },
  setStatusBar: (isVisible) => StatusBar.setHidden(!isVisible, 'none'),
  setButtonBar(background) {
    // It names the buttons' colour, whatever the package's types say (expo-navigation-bar 58).
    if (isAndroid) NavigationBar.setStyle(background === 'dark' ? 'light' : 'dark')
  },
  silenceWarnings: () => LogBox.ignoreAllLogs(),
  setLanguage() {},
  isRTL: () => I18nManager.isRTL,
  setRTL(isOn) {
    I18nManager.allowRTL(isOn)
    I18nManager.forceRTL(isOn)
  },
  wrapRoot: isAndroid ? aboveKeyboard : knowingItsWindow,
}
