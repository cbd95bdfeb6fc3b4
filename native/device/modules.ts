// The native modules that the presets leave out, or whose answers the app needs. Nothing of the app
// itself is replaced.
import { randomFillSync, randomUUID } from 'node:crypto'
import { jest } from '@jest/globals'
import { DeviceEventEmitter, NativeModules, Platform } from 'react-native'
import manifest from '../../app.json'
import { noteCommands } from './commands'
import { appleHealth } from './health'
import { opened, tapped } from './links'
import { ClosableSocket, ExpoFetchModule } from './network'
import { File, launchImageLibraryAsync } from './photos'
import { answerSignInPage } from './signInPage'
import { setDevice } from './size'

const { expo } = manifest
const nothing = () => {}
const later = async () => {}
const emitter = { addListener: nothing, removeListeners: nothing }
const granted = async () => ({ status: 'granted', granted: true })
const keychain = new Map<string, string>()

/** iOS gets the time without its milliseconds, and then it may be over (expo-notifications 58). */
async function schedule(_id: string, _content: object, trigger?: { timestamp?: number }) {
  const time = trigger?.timestamp ?? Number.POSITIVE_INFINITY
  const isOver = Math.floor(time / 1000) * 1000 <= Date.now()
  if (isOver && Platform.OS === 'ios') throw new Error('time interval must be greater than 0')
}

const expoModules = {
  ExpoFetchModule,
  // The preset takes the app for one that runs inside Expo Go (jest-expo 58).
  ExpoGo: false,
  ExponentConstants: { manifest: expo, executionEnvironment: 'bare' },
  ExpoApplication: {
    nativeApplicationVersion: expo.version,
    nativeBuildVersion: '1',
    applicationId: expo.android.package,
    androidId: 'phone',
    getIosIdForVendorAsync: async () => 'phone',
  },
  ExpoNetwork: { getIpAddressAsync: async () => '127.0.0.1' },
  ExpoSecureStore: {
    getValueWithKeySync: (key: string) => keychain.get(key) ?? null,
    setValueWithKeySync: (value: string, key: string) => keychain.set(key, value),
    deleteValueWithKeyAsync: async (key: string) => keychain.delete(key),
  },
  ShareSheet: { open: async () => true },
  Signals: { load: () => 1, play: nothing },
  ExpoKeyEvent: { startListening: nothing, stopListening: nothing },
  ExpoQuickActions: {
    isSupported: async () => true,
    setItems: later,
    addListener: DeviceEventEmitter.addListener.bind(DeviceEventEmitter),
  },
  ExpoNotificationsHandlerModule: {},
  ExpoNotificationChannelManager: { setNotificationChannelAsync: later },
  ExpoNotificationChannelGroupManager: {},
  ExpoNotificationPresenter: {
    getPresentedNotificationsAsync: async () => [],
    dismissNotificationAsync: later,
    dismissAllNotificationsAsync: later,
  },
  ExpoNotificationScheduler: {
    getAllScheduledNotificationsAsync: async () => [],
    scheduleNotificationAsync: schedule,
    cancelScheduledNotificationAsync: later,
    cancelAllScheduledNotificationsAsync: later,
  },
  ExpoNotificationsEmitter: Object.assign(tapped, { emit: nothing }),
  ExpoNotificationPermissionsModule: {
    getPermissionsAsync: granted,
    requestPermissionsAsync: granted,
  },
}

Object.assign(globalThis.expo.modules, expoModules)
Object.assign(globalThis.expo, { reloadAppAsync: later })
setDevice('phone')
globalThis.WebSocket = ClosableSocket
// The preset switches off what Expo adds to `FormData` (jest-expo 58).
jest
  .requireActual<typeof import('expo/src/winter/FormData')>('expo/src/winter/FormData')
  .installFormDataPatch(FormData)

const turboModules = {
  LaunchArguments: { value: {} },
  RNCNetInfo: {
    ...emitter,
    configure: nothing,
    getCurrentState: async () => ({ type: 'wifi', isConnected: true, details: {} }),
  },
  RNCWebViewModule: {},
  RNGoogleSignin: { configure: later, getConstants: () => ({}) },
}

// The preset has some of them already, as getters.
for (const [name, value] of Object.entries(turboModules)) {
  Object.defineProperty(NativeModules, name, { value })
}

jest.doMock('react-native/Libraries/Utilities/codegenNativeCommands', () => ({
  __esModule: true,
  default: noteCommands,
}))
jest.doMock('@kingstinct/react-native-healthkit', () => appleHealth)
jest.doMock('expo-crypto', () => ({ randomUUID, getRandomValues: randomFillSync }))
jest.doMock('expo-file-system', () => ({
  ...jest.requireActual<object>('expo-file-system'),
  File,
}))
jest.doMock('expo-image-picker', () => ({
  ...jest.requireActual<object>('expo-image-picker'),
  launchImageLibraryAsync,
}))
jest.doMock('expo-linking', () => ({
  ...jest.requireActual<object>('expo-linking'),
  ...opened,
}))
jest.doMock('expo-web-browser', () => ({ openAuthSessionAsync: answerSignInPage }))
// Under test the storage keeps its values in memory, but still imports this (react-native-mmkv 4.3).
jest.doMock('react-native-nitro-modules', () => ({}))
jest.doMock(
  'react-native-safe-area-context',
  () => jest.requireActual<{ default: object }>('react-native-safe-area-context/jest/mock').default,
)
// The original ties gestures to the interface's own thread, which only a device has.
jest.doMock(
  '../../node_modules/react-native-gesture-handler/lib/module/handlers/gestures/installUIRuntimeBindings',
  () => ({ installUIRuntimeBindings: nothing }),
)
