import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { isIOS } from '#/platform/flags'
import { clearTabBar, type ScrollOptions } from './tabBarClearance'
import { useTabBarCover } from './tabBarHeight'

/** What a screen's list passes on so that its last row is never hidden behind the tab bar. */
export function useSafeAreaScrollStyles(options: ScrollOptions) {
  const { bottom: bottomInset } = useSafeAreaInsets()
  return clearTabBar(options, { isIOS, tabBarHeight: useTabBarCover(), bottomInset })
}
