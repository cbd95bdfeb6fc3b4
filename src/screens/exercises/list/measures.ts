import { useSafeAreaInsets } from 'react-native-safe-area-context'

/** What the rows leave free for the letters. */
export const PICKER_WIDTH = 27

/** Of the filter bar, down to the screen's edge. */
export const useBarHeight = () => 64 + useSafeAreaInsets().bottom
