import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { isIOS, isWeb } from '#/platform/flags'

// What the platform's tab bar takes until it has reported itself.
let height = isIOS ? 79 : 49.067

export const getTabBarHeight = () => height

export function setTabBarHeight(measured: number) {
  height = measured
}

/** What the bar covers. Elsewhere it stands on the safe area, which its height on iOS includes. */
export function useTabBarCover() {
  const { bottom } = useSafeAreaInsets()
  return isIOS ? height : height + bottom
}

/** Browsers scroll to what takes the focus. This lets it come to rest above the bar, not behind. */
export function useRestAboveTabBar() {
  const scrollPaddingBottom = useTabBarCover()
  return isWeb ? ({ scrollPaddingBottom } as object) : undefined
}
