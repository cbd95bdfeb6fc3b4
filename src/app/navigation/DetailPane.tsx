/*
 * Runs a navigation container of its own inside the window's and ties the two together. Whenever
 * the pane is ready or changes, `follow` publishes its root route in `navigator.chosen`, then
 * brings the browser history and the panes into line. Navigation that the pane can't handle goes
 * to `MasterNavigator`, and on Android one handler decides which container goes back.
 */
import { HeaderBackContext } from '@react-navigation/elements'
import {
  type NavigationAction,
  NavigationContainer,
  NavigationIndependentTree,
  useIsFocused,
  useLocale,
} from '@react-navigation/native'
import { useEffect, useState } from 'react'
import { PaneInFrontContext } from '#/navigation/isInFront'
import { navigationRef } from '#/navigation/navigationService'
import { MasterNavigator, type PaneNavigator } from '#/navigation/navigator'
import { app } from '#/platform/app'
import { back } from '#/platform/back'
import { isAndroid } from '#/platform/flags'
import { useTheme } from '#/ui'
import { browserHistory } from './browserHistory'
import { RouteStack } from './stack'
import type { TabLayout } from './stacks'
import { fitPanes } from './usePanesByWidth'

/** A screen that the pane does not have opens over the whole window. */
function passOn(action: NavigationAction) {
  // Other unhandled actions, such as going back from the pane's root, end here without effect.
  if (action.type === 'NAVIGATE' || action.type === 'PUSH') MasterNavigator.dispatch(action)
}

/**
 * Every container takes Android's back key if it can go back, the newest first (React Navigation 7.5):
 * a pane also behind another tab, and never before the window around it if both came up together.
 */
function useBackKey(pane: PaneNavigator, isInFront: boolean) {
  useEffect(() => {
    if (!isAndroid) return
    return back.onBack(() => {
      // False leaves the key to the handlers registered earlier.
      if (!pane.container?.canGoBack()) return false
      const front = isInFront ? pane.container : navigationRef
      // Reached when the pane has screens to go back to but lies behind a tab, and the window
      // itself has none.
      if (!front.canGoBack()) return app.exit()
      front.goBack()
      return true
    })
  }, [isInFront, pane])
}

export function DetailPane({ pane }: { pane: NonNullable<TabLayout['pane']> }) {
  const { navigator } = pane
  const { NavigationTheme } = useTheme()
  const { direction } = useLocale()
  // Keeps the value of the first drawing, since the effect below clears `waiting` after it.
  const [initialState] = useState(navigator.waiting)

  useEffect(() => {
    navigator.waiting = undefined
    return () => navigator.chosen.setState({ route: undefined })
  }, [navigator])

  const isInFront = useIsFocused()
  useBackKey(navigator, isInFront)

  function follow() {
    // The root, not the top: with B opened over A, A stays the chosen one.
    navigator.chosen.setState({ route: navigator.container?.getRootState()?.routes[0] })
    browserHistory.follow()
    fitPanes()
  }

  return (
    <NavigationIndependentTree>
      <NavigationContainer
        ref={navigator.setRef}
        theme={NavigationTheme}
        direction={direction}
        initialState={initialState}
        documentTitle={{ enabled: false }}
        onUnhandledAction={passOn}
        onReady={follow}
        onStateChange={follow}
      >
        <HeaderBackContext value={undefined}>
          <PaneInFrontContext value={isInFront}>
            <RouteStack layout={pane} unanimated={navigator.roots} />
          </PaneInFrontContext>
        </HeaderBackContext>
      </NavigationContainer>
    </NavigationIndependentTree>
  )
}
