import { getFocusedRouteNameFromRoute, type NavigationState } from '@react-navigation/native'
import { useRef } from 'react'
import { Animated } from 'react-native'
import { isWeb } from '#/platform/flags'
import { Navigation } from '../navigationService'
import { TAB_HIDDEN_ROUTES } from '../routes'

/** Moves the tab bar out of view while the focused tab shows a screen that needs the whole height. */
export function useTabBarSlide() {
  const slide = useRef(new Animated.Value(0)).current

  function follow({ routes, index }: NavigationState) {
    const tab = routes[index]
    const screen = tab && getFocusedRouteNameFromRoute(tab)
    Animated.timing(slide, {
      toValue: screen && TAB_HIDDEN_ROUTES.has(screen) ? 1 : 0,
      duration: 150,
      useNativeDriver: !isWeb,
    }).start()
  }

  const translateY = Animated.multiply(slide, Navigation.getTabBarHeight())
  return { follow, style: { transform: [{ translateY }] } }
}
