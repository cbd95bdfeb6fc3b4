import { CommonActions, createNavigationContainerRef } from '@react-navigation/native'
import { useCoachNavStateStore } from '#/auth/coachView'
import { afterUnsavedQuestion } from '#/ui/components/screens/useUnsavedQuestion'
import { getTabBarHeight, setTabBarHeight } from '#/ui/layout/tabBarHeight'
import {
  MasterNavigator,
  MessagesDetailsNavigator,
  type PaneNavigator,
  PupilDetailsNavigator,
  SettingsDetailsNavigator,
} from './navigator'
import type { Destination, RouteParams, TabName, TabTarget } from './params/all'

export const navigationRef = createNavigationContainerRef<RouteParams>()

/** No navigator takes this action: it reaches the app, which knows the tabs and their panes. */
export const OPEN_PLACE = 'OPEN_PLACE'

const isCoachView = () => useCoachNavStateStore.getState().isCoachView
export const shownTabSet = () => (isCoachView() ? 'CoachTabs' : 'Tabs')

/**
 * Moves between screens from code that is no screen itself. A name is enough: a screen that the
 * stack in front does not have opens where it is at home, in the modal stack or in its tab.
 */
export const Navigation = {
  getTabBarHeight,
  setBottomTabHeight: setTabBarHeight,

  /** Returns to the screen if it is open beneath; `push` always opens another. */
  navigate: MasterNavigator.navigate,
  push: MasterNavigator.push,
  replace: MasterNavigator.replace,

  goBack() {
    if (navigationRef.isReady() && navigationRef.canGoBack()) navigationRef.goBack()
  },

  rootTabNavigate(target: TabTarget<TabName>) {
    MasterNavigator.dispatch(CommonActions.navigate(shownTabSet(), target))
  },

  /** On top of the tab's first screen, so that there is a way back, or in the pane beside it. */
  openInTab(tab: TabName, ...[name, params]: Destination) {
    const within = { tabSet: shownTabSet(), tab }
    MasterNavigator.dispatch({ type: OPEN_PLACE, payload: { name, params, within } })
  },

  isCoachView,

  /**
   * Without a wanted view it changes to the other one. Await it to navigate in the new view: it never
   * ends if the user would rather keep what is typed in a form of this one.
   */
  switchToCoach(wanted = !isCoachView()): Promise<void> | undefined {
    if (wanted === isCoachView()) return undefined
    return new Promise((resolve) => {
      const change = () => {
        useCoachNavStateStore.getState().setCoach(wanted)
        resolve(waitForTabs())
      }
      afterUnsavedQuestion(change, { keepsDrafts: true })
    })
  },

  resetCoachView: () => useCoachNavStateStore.getState().reset(),

  splitPupils: splitNavigation(PupilDetailsNavigator),
  splitSettings: splitNavigation(SettingsDetailsNavigator),
  splitMessages: splitNavigation(MessagesDetailsNavigator),
}

/** Into the detail pane where there is one, else onto the stack in front. */
function splitNavigation(pane: PaneNavigator) {
  const isRoot = (name: string) => pane.roots.some((root) => root === name)
  return {
    navigate(...destination: Destination) {
      const [name, params] = destination
      if (!pane.isMounted()) MasterNavigator.push(...destination)
      else if (isRoot(name)) pane.show({ name, params })
      else pane.navigate(...destination)
    },
    replace(...destination: Destination) {
      const [name, params] = destination
      if (!pane.isMounted()) MasterNavigator.replace(...destination)
      else if (isRoot(name)) pane.show({ name, params })
      else pane.replace(...destination)
    },
  }
}

const showsWantedTabs = () =>
  navigationRef.isReady() && navigationRef.getRootState()?.routes[0]?.name === shownTabSet()

/** At most five seconds. */
function waitForTabs(): Promise<void> {
  return new Promise((resolve) => {
    let looks = 0
    const timer = setInterval(() => {
      if (!showsWantedTabs() && looks++ < 250) return
      clearInterval(timer)
      resolve()
    }, 20)
  })
}
