/*
 * Joins the stretching picture, the fading header and the space for the tab bar. The scroll
 * handler moves the shared values, and the header receives the opacity that results.
 */
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useTabBarCover } from '../layout/tabBarHeight'
import { useAnimatedStretchyHeader } from './useAnimatedStretchyHeader'
import { useInvisibleHeader } from './useInvisibleHeader'

/** What the two picture screens have in common. */
export function usePictureScroll(header: { headerTitle?: string; disableHeader?: boolean }) {
  const { scrollHandler, ...animated } = useAnimatedStretchyHeader()
  const { bottom } = useSafeAreaInsets()
  const tabBarHeight = useTabBarCover()
  useInvisibleHeader({ ...header, animatedHeaderOpacity: animated.animatedHeaderOpacity })
  // With a tab bar cover of 83 and a bottom inset of 34, the content is padded by 83 but the
  // indicator by 49, as iOS adds the safe area to it itself.
  return {
    imageContainerAnimatedStyle: animated.imageContainerAnimatedStyle,
    contentStyle: { paddingBottom: tabBarHeight },
    scrollProps: {
      onScroll: scrollHandler,
      scrollEventThrottle: 16,
      scrollIndicatorInsets: { bottom: tabBarHeight - bottom },
      style: { flex: 1 },
    },
  }
}
