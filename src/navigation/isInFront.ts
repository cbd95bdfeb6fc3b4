import { NavigationContext } from '@react-navigation/native'
import {
  createContext,
  use,
  useCallback,
  useLayoutEffect,
  useRef,
  useSyncExternalStore,
} from 'react'
import { app } from '#/platform/app'
import { all } from '#/utils/subscriptions'

/** Whether the tab of the detail pane around is in front. The pane's own navigation can't tell. */
export const PaneInFrontContext = createContext(true)

/** Whether the screen around is the one that the user has in front. */
export function useIsInFront() {
  const isPaneInFront = use(PaneInFrontContext)
  const navigation = use(NavigationContext)
  const subscribe = useCallback(
    (onChange: () => void) =>
      navigation
        ? all(navigation.addListener('focus', onChange), navigation.addListener('blur', onChange))
        : () => {},
    [navigation],
  )
  const isFocused = useSyncExternalStore(subscribe, () => navigation?.isFocused() ?? true)
  return isFocused && isPaneInFront
}

/** For handlers that were made earlier, such as those that a list over the screen has got. */
export function useIsInFrontNow() {
  const isInFront = useIsInFront()
  const latest = useRef(isInFront)
  useLayoutEffect(() => {
    latest.current = isInFront
  })
  return () => latest.current
}

/** Whether the user has the screen around before their eyes: in front, in an app that is too. */
export function useIsInView() {
  const isInFront = useIsInFront()
  return useSyncExternalStore(app.onState, app.state) === 'active' && isInFront
}
