import { useSyncExternalStore } from 'react'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { isAndroid } from '#/platform/flags'
import { systemKeyboard } from '#/platform/systemKeyboard'
import { useIsSplitView, useTabBarCover } from '#/ui'
import { all } from '#/utils/subscriptions'

const onKeyboard = (listener: () => void) =>
  all(systemKeyboard.onDidShow(listener), systemKeyboard.onHide(listener))

/** How much of a chat's foot lies under the safe area or, beside the list, under the tab bar. */
export function useCoverBelow() {
  const { bottom } = useSafeAreaInsets()
  const tabBar = useTabBarCover()
  const isTyping = useSyncExternalStore(onKeyboard, systemKeyboard.isVisible)
  // Only on Android the keyboard replaces the tab bar (test: "a chat beside the list").
  const hasTabBar = useIsSplitView() && !(isAndroid && isTyping)
  return hasTabBar ? tabBar : bottom
}
