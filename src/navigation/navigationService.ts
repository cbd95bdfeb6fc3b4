import { createNavigationContainerRef } from '@react-navigation/native'
import { useCoachNavStateStore } from '#/auth/coachView'
import { getTabBarHeight, setTabBarHeight } from '#/ui/layout/tabBarHeight'
import type { RouteParameters } from './routes'

export const navigationRef = createNavigationContainerRef<RouteParameters>()

type Name = keyof RouteParameters
type Arguments<Route extends Name> = undefined extends RouteParameters[Route]
  ? [parameters?: RouteParameters[Route]]
  : [parameters: RouteParameters[Route]]

/** Moves between screens from code that is no screen itself. */
export const Navigation = {
  getTabBarHeight,
  setBottomTabHeight: setTabBarHeight,

  navigate<Route extends Name>(route: Route, ...[parameters]: Arguments<Route>) {
    if (navigationRef.isReady()) {
      navigationRef.dispatch({ type: 'NAVIGATE', payload: { name: route, params: parameters } })
    }
  },

  goBack() {
    if (navigationRef.isReady() && navigationRef.canGoBack()) navigationRef.goBack()
  },

  isCoachView: () => useCoachNavStateStore.getState().isCoachView,

  /** Without a wanted view it changes to the other one. Await it to navigate in the new view. */
  switchToCoach(wanted?: boolean): Promise<void> | undefined {
    const { isCoachView, setCoach } = useCoachNavStateStore.getState()
    if (wanted === isCoachView) return undefined
    setCoach(wanted ?? !isCoachView)
    return Navigation.waitUntilReady()
  },

  resetCoachView: () => useCoachNavStateStore.getState().reset(),

  /** Looks once per interval, and gives up waiting after so many tries. */
  waitUntilReady(interval = 1000, tries = 5): Promise<void> {
    return new Promise((resolve) => {
      let count = 0
      const timer = setInterval(() => {
        if (!navigationRef.isReady() && count++ < tries) return
        clearInterval(timer)
        resolve()
      }, interval)
    })
  },
}
