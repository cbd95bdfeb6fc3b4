import { NavigationContext, NavigationRouteContext } from '@react-navigation/native'
import {
  Fragment,
  type PropsWithChildren,
  type ReactNode,
  use,
  useId,
  useLayoutEffect,
} from 'react'
import { create } from 'zustand'

/** In the order in which they appeared, which is the order in which they cover each other. */
const useLayers = create<ReadonlyMap<string, ReactNode>>(() => new Map())

/**
 * Draws its children over the whole window, header and tab bar included. They keep their screen's
 * navigation and route, but no other context from around the portal.
 */
export function Portal({ children }: PropsWithChildren) {
  const id = useId()
  const navigation = use(NavigationContext)
  const route = use(NavigationRouteContext)

  // Any later, and a text field in the layer would lose its caret with every letter.
  useLayoutEffect(() => {
    const layer = (
      <NavigationContext value={navigation}>
        <NavigationRouteContext value={route}>{children}</NavigationRouteContext>
      </NavigationContext>
    )
    useLayers.setState((layers) => new Map(layers).set(id, layer), true)
  }, [id, navigation, route, children])

  useLayoutEffect(
    () => () =>
      useLayers.setState((layers) => new Map([...layers].filter(([key]) => key !== id)), true),
    [id],
  )

  return null
}

/** To be mounted once, after everything that the layers cover. */
export function PortalHost() {
  return [...useLayers()].map(([id, layer]) => <Fragment key={id}>{layer}</Fragment>)
}
