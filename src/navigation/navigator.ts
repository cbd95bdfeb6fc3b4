import {
  CommonActions,
  type InitialState,
  type NavigationAction,
  type NavigationContainerRef,
  StackActions,
} from '@react-navigation/native'
import { createStore } from 'zustand/vanilla'
import type { Destination, RouteParams, ScreenName } from './params/all'

type Container = NavigationContainerRef<RouteParams>

/** Lets code outside a navigation container move inside it. Unbound, it does nothing. */
class Navigator {
  container: Container | null = null

  setRef = (container: Container | null) => {
    this.container = container
  }
  isMounted = () => this.container !== null

  dispatch(action: NavigationAction) {
    if (this.container?.isReady()) this.container.dispatch(action)
  }
  navigate = (...[name, params]: Destination) => this.dispatch(CommonActions.navigate(name, params))
  push = (...[name, params]: Destination) => this.dispatch(StackActions.push(name, params))
  replace = (...[name, params]: Destination) => this.dispatch(StackActions.replace(name, params))
}

/** The detail pane of a split view, which is a container of its own. */
export class PaneNavigator extends Navigator {
  /** The screens that take the place of what the pane shows instead of stacking on it. */
  readonly roots: readonly ScreenName[]
  /** What a link or a reload has asked for before the pane was there. */
  waiting?: InitialState
  /** The pane's lowest screen, for the list to mark the row that has opened it. */
  readonly chosen = createStore<{ route?: { name: string; params?: object } }>(() => ({}))

  constructor(roots: readonly ScreenName[]) {
    super()
    this.roots = roots
  }

  show(...routes: { name: string; params?: object }[]) {
    const state = { routes }
    if (this.isMounted()) this.dispatch(CommonActions.reset(state))
    else this.waiting = state
  }

  /** Closes a screen and what lies over it. False while it asks about changes first. */
  close(name: ScreenName) {
    const count = () => {
      const routes = this.container?.getRootState()?.routes ?? []
      const place = routes.findIndex((route) => route.name === name)
      return place < 0 ? 0 : routes.length - place
    }
    if (count() > 0) this.dispatch(StackActions.pop(count()))
    return count() === 0
  }
}

const SPLIT_DETAILED_ROOT_SCREENS = [
  'PushNotifications',
  'Theme',
  'EditProfile',
  'LogsSettings',
  'ExportWorkoutData',
  'Help',
  'Information',
  'PrivacySettings',
  'LanguageList',
] as const satisfies ScreenName[]
/** A page that the menu of the settings opens. */
export type SettingsPage = (typeof SPLIT_DETAILED_ROOT_SCREENS)[number]

const SPLIT_DETAILED_MESSAGE_ROOT_SCREENS: ScreenName[] = ['Chat']
const SPLIT_DETAILED_PUPIL_ROOT_SCREENS: ScreenName[] = ['PupilDetails']

export const MasterNavigator = new Navigator()
export const PupilDetailsNavigator = new PaneNavigator(SPLIT_DETAILED_PUPIL_ROOT_SCREENS)
export const SettingsDetailsNavigator = new PaneNavigator(SPLIT_DETAILED_ROOT_SCREENS)
export const MessagesDetailsNavigator = new PaneNavigator(SPLIT_DETAILED_MESSAGE_ROOT_SCREENS)

/** The largest width of the list beside a detail pane. */
export const SIDEBAR_WIDTH = 400
