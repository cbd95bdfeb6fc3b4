import {
  NavigationContainerRefContext,
  NavigationContext,
  NavigationRouteContext,
} from '@react-navigation/native'
import {
  Fragment,
  type PropsWithChildren,
  type ReactNode,
  use,
  useId,
  useLayoutEffect,
  useState,
} from 'react'
import { StyleSheet, View } from 'react-native'
import { create } from 'zustand'
import { isIOS, isWeb } from '#/platform/flags'
import { TopWindow, type TopWindowProps } from './TopWindow'

/** In the order in which they appeared, which is the order in which they cover each other. */
const useLayers = create<ReadonlyMap<string, { content: ReactNode; isModal?: boolean }>>(
  () => new Map(),
)

interface Props extends TopWindowProps {
  /** iOS: also covers the screens that the system presents. Over one of those it always does. */
  topNativeView?: boolean
}

/**
 * Draws its children over the whole window, header and tab bar included. They keep their screen's
 * navigation and route, but no other context from around the portal.
 */
export function Portal({ topNativeView, isModal, children }: Props) {
  const id = useId()
  const opensOverModal = useOpensOverModal()
  const isOnTop = topNativeView || opensOverModal
  const navigation = use(NavigationContext)
  const route = use(NavigationRouteContext)

  // Any later, and a text field in the layer would lose its caret with every letter.
  useLayoutEffect(() => {
    const content = (
      <NavigationContext value={navigation}>
        <NavigationRouteContext value={route}>
          {isOnTop ? <TopWindow isModal={isModal}>{children}</TopWindow> : children}
        </NavigationRouteContext>
      </NavigationContext>
    )
    useLayers.setState((layers) => new Map(layers).set(id, { content, isModal }), true)
  }, [id, navigation, route, isOnTop, isModal, children])

  useLayoutEffect(
    () => () =>
      useLayers.setState((layers) => new Map([...layers].filter(([key]) => key !== id)), true),
    [id],
  )

  return null
}

/** iOS presents modal screens above the host of the portals (test: "a sheet comes up above the screens"). */
function useOpensOverModal() {
  const navigation = use(NavigationContainerRefContext)
  const [isOverModal] = useState(() => {
    if (!isIOS || !navigation) return false
    const options: { presentation?: string } = navigation.getCurrentOptions() ?? {}
    // Whatever opens above a modal screen is one too, without a word in its options.
    const isAboveOthers = (navigation.getRootState()?.routes.length ?? 0) > 1
    return isAboveOthers || /modal/i.test(options.presentation ?? '')
  })
  return isOverModal
}

/** To be mounted once, after everything that the layers cover. */
export function PortalHost() {
  return [...useLayers()].map(([id, { content }]) => <Fragment key={id}>{content}</Fragment>)
}

/** What the layers cover. Under a modal one a phone's screen reader would still wander through it. */
export function BeneathLayers({ children }: PropsWithChildren) {
  const isHidden = useLayers((layers) => [...layers.values()].some(({ isModal }) => isModal))
  if (isWeb) return children
  return (
    <View collapsable={false} aria-hidden={isHidden} style={styles.window}>
      {children}
    </View>
  )
}

const styles = StyleSheet.create({ window: { flex: 1 } })
