import { HeaderHeightContext } from '@react-navigation/elements'
import { use } from 'react'
import { useWindowDimensions } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useIsSplitView, useTabBarCover } from '#/ui'
import { clamp } from '#/utils/clamp'

/** Around every key, and once more around them all. */
export const KEY_MARGIN = 3
export const KEY_HEIGHT = 45
export const TOP_KEY_HEIGHT = 40
/** What a key takes with its margins. */
export const SLOT_HEIGHT = KEY_HEIGHT + 2 * KEY_MARGIN
/** The four rows of digits, and whatever stands in their place: the keyboard never jumps. */
export const BODY_HEIGHT = 4 * SLOT_HEIGHT
const KEYS_HEIGHT = TOP_KEY_HEIGHT + BODY_HEIGHT + 4 * KEY_MARGIN

export const REST_TIMER_HEIGHT = 55
export const REST_TIMER_GAP = 10
/** The strip in which the rest timer stands. */
export const REST_TIMER_ROOM = REST_TIMER_HEIGHT + 2 * REST_TIMER_GAP
const SET_HEIGHT = 46

/** What has to stay in sight above the keys: the header, with the clock on Android, and a set. */
export const useHeaderAndSet = () => (use(HeaderHeightContext) ?? 0) + SET_HEIGHT

export function useKeyboardMeasures() {
  const { bottom } = useSafeAreaInsets()
  const tabBar = useTabBarCover()
  const inset = useIsSplitView() ? Math.max(tabBar, bottom) : bottom
  // On a small phone that lies on its side, or in a page that is zoomed in.
  const room = useWindowDimensions().height - inset - useHeaderAndSet()
  const scale = clamp(room / KEYS_HEIGHT, 0.5, 1)
  return { inset, scale, height: KEYS_HEIGHT * scale + inset }
}

/** The room that a list needs at its end, so that its last row can rise above the keyboard. */
export function useKeyboardClearance() {
  return useKeyboardMeasures().height + REST_TIMER_ROOM
}
