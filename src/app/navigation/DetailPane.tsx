import { HeaderBackContext } from '@react-navigation/elements'
import {
  type NavigationAction,
  NavigationContainer,
  NavigationIndependentTree,
  useLocale,
} from '@react-navigation/native'
import { useEffect, useState } from 'react'
import { MasterNavigator } from '#/navigation/navigator'
import { useTheme } from '#/ui'
import { browserHistory } from './browserHistory'
import { RouteStack } from './stack'
import type { TabLayout } from './stacks'

/** A screen that the pane does not have opens over the whole window. */
function passOn(action: NavigationAction) {
  if (action.type === 'NAVIGATE' || action.type === 'PUSH') MasterNavigator.dispatch(action)
}

export function DetailPane({ pane }: { pane: NonNullable<TabLayout['pane']> }) {
  const { navigator } = pane
  const { NavigationTheme } = useTheme()
  const { direction } = useLocale()
  const [initialState] = useState(navigator.waiting)

  useEffect(() => {
    navigator.waiting = undefined
    return () => navigator.chosen.setState({ route: undefined })
  }, [navigator])

  function follow() {
    navigator.chosen.setState({ route: navigator.container?.getRootState()?.routes[0] })
    browserHistory.follow()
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
          <RouteStack layout={pane} unanimated={navigator.roots} />
        </HeaderBackContext>
      </NavigationContainer>
    </NavigationIndependentTree>
  )
}
