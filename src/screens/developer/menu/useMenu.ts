/*
 * Builds the developer menu as data: section titles mapped to rows of title, icon and action. Most
 * rows open a screen through the navigation of the calling component, some run an imported action,
 * and the last section resets stored state. The settings screen filters these rows, draws them and
 * runs the chosen one. It is a hook because navigation and the increment button's reset come from
 * other hooks, so call it during render.
 */
import { CommonActions } from '@react-navigation/native'
import { useIncrementButtonState } from '#/features/keyboard/useIncrementButtonState'
import { inAppReviewStorage } from '#/features/support/review'
import type { DeveloperParams } from '#/navigation/params/developer'
import { useStackNavigation } from '#/navigation/useStackNavigation'
import { DeviceUtils } from '#/services/deviceUtils'
import { Toast } from '#/services/feedback/toast'
import { whatsNewStorage } from '#/state/whatsNew/whatsNew'
import type { GlyphName } from '#/ui/icons/families'
import * as actions from './actions'

/**
 * The action may return anything, a promise included; the settings screen wraps the result in a
 * promise and reports a rejection.
 */
type MenuRow = [title: string, icon: GlyphName<'MaterialCommunityIcons'>, run: () => unknown]
/**
 * Routes opened from here by name in addition to the keys of DeveloperParams. A route in neither
 * group fails the type check.
 */
type OtherRoute = 'AdminAnalytics' | 'ExerciseDeveloper' | 'FindCoach' | 'WhatsNew' | 'Streak'

/** The rows under the titles of their sections. */
export function useMenu(): Record<string, MenuRow[]> {
  const navigation = useStackNavigation()
  const { resetIncrementButtonState } = useIncrementButtonState()
  // Returns the press handler rather than navigating, so open('Streak') in a row does nothing
  // until that row is pressed. The route's name is all that is dispatched, with no params.
  const open = (route: keyof DeveloperParams | OtherRoute) => () =>
    navigation.dispatch(CommonActions.navigate(route))

  // Sections appear in the order written here. The settings screen flattens the sections into one
  // list and uses the titles as React keys, so a title must be unique across the whole menu, not
  // just within its section.
  return {
    ANALYTICS: [
      ['Users Counter', 'counter', open('UsersCounter')],
      ['Admin Analytics', 'chart-line', open('AdminAnalytics')],
      ['Exercise Manager', 'dumbbell', open('ExerciseDeveloper')],
    ],
    UTILITIES: [
      ['Welcome Coach', 'hand-wave-outline', open('WelcomeCoach')],
      ['ASO Key Manager', 'key-outline', open('ASOKeyTool')],
      ['Widget Manager', 'widgets-outline', open('WidgetManager')],
      ['Social Media Utilities', 'share-variant', open('SocialMediaUtils')],
      ['Version Control', 'source-branch', open('VersionManager')],
      ['Store Manager', 'database-outline', open('ReduxSettings')],
      ['Switch User Context', 'account-switch-outline', open('ChangeUserContext')],
      ['Crashlytics', 'bug-outline', open('Crashlytics')],
    ],
    'NAVIGATION PLAYGROUND': [
      ['Find Coach', 'account-search-outline', open('FindCoach')],
      ['Whats New', 'new-box', open('WhatsNew')],
      ['Streak', 'fire', open('Streak')],
    ],
    SANDBOX: [
      ['Components Library', 'shape-outline', open('ComponentLibrary')],
      ['Offline Mode', 'wifi-off', open('OfflineMode')],
      ['Error Boundary Sandbox', 'alert-octagon-outline', open('ErrorBoundary')],
      ['Zustand Playground', 'bookshelf', open('ZustandPlayground')],
      ['Muscle Involvement Indicator', 'arm-flex-outline', open('MuscleSizeIndicator')],
      ['Notifications Explorer', 'bell-outline', open('NotificationManager')],
      ['Push Admin Notifications', 'send-outline', open('NotificationPlayground')],
    ],
    ACTIONS: [
      ["Copy User's ID", 'content-copy', actions.copyUserId],
      ['Copy FCM Token', 'content-copy', actions.copyPushToken],
      ['Copy APNS Token', 'content-copy', actions.copyAppleToken],
      ['Copy Authorization Token', 'content-copy', actions.copyAccessToken],
      ['Get Firebase Installation ID', 'content-copy', actions.copyInstallationId],
      ['Copy Workout to JSON', 'code-json', actions.copyWorkout],
      ['Load Workout from JSON', 'content-paste', actions.askForWorkout],
    ],
    MMKV: [
      ['Reset In-App Review Storage', 'restore', telling(() => inAppReviewStorage.clearAll())],
      ['Reset Whats New Storage', 'restore', () => whatsNewStorage.clearAll()],
      ['Reset Increment Keyboard Button State', 'restore', telling(resetIncrementButtonState)],
      ['Clear device info storage', 'cellphone-remove', telling(DeviceUtils.resetDeviceInfo)],
    ],
  }
}

/** For an action that changes nothing in sight. */
const telling = (reset: () => void) => () => {
  // The toast follows only when the reset has returned, so one that throws shows no Done. The
  // result is not awaited, hence an asynchronous reset would be announced before it finished.
  reset()
  Toast.success({ text: 'Done' })
}
