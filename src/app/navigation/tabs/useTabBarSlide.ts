import { startTransition, useEffect, useRef, useState } from 'react'
import { Animated } from 'react-native'
import { Navigation, navigationRef } from '#/navigation/navigationService'
import { isAndroid, isWeb } from '#/platform/flags'
import { systemKeyboard } from '#/platform/systemKeyboard'
import { all } from '#/utils/subscriptions'
import { routeOf } from '../../routes/all'
import { tabInFront } from '../shownTabs'

/** Whether the focused tab shows a screen that needs the whole height. */
function isBarHidden() {
  // The page ends above Android's keyboard, which leaves no room for the bar.
  if (isAndroid && systemKeyboard.isVisible()) return true
  const screen = tabInFront()?.state?.routes.at(-1)
  return Boolean(screen && routeOf(screen.name)?.hidesTabBar)
}

/** The style that moves the tab bar out of view, and out of the keyboard's reach. */
export function useTabBarSlide() {
  const slide = useRef(new Animated.Value(0)).current
  const [isGone, setGone] = useState(false)

  useEffect(() => {
    let wasHidden = false
    function follow(duration: number) {
      const isHidden = isBarHidden()
      if (isHidden === wasHidden) return
      wasHidden = isHidden
      setGone(false)
      const toValue = Number(isHidden)
      Animated.timing(slide, { toValue, duration, useNativeDriver: !isWeb }).start(
        ({ finished }) => {
          // All tabs are drawn again for it. The screen that has just opened comes first.
          if (finished) startTransition(() => setGone(isHidden))
        },
      )
    }
    // A link or a reload may have started the app on such a screen.
    const atStart = setTimeout(() => follow(0))
    return all(
      () => clearTimeout(atStart),
      navigationRef.addListener('state', () => follow(150)),
      systemKeyboard.onDidShow(() => follow(0)),
      systemKeyboard.onHide(() => follow(0)),
    )
  }, [slide])

  const translateY = Animated.multiply(slide, Navigation.getTabBarHeight())
  return { transform: [{ translateY }], ...(isGone && { display: 'none' as const }) }
}
