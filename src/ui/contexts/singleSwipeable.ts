import { useSharedValue } from 'react-native-reanimated'
import { makeContext } from '#/services/makeContext'

/**
 * Keeps at most one row of a list open: holds the key of the row that opened last. A row writes its
 * own key when it opens and closes itself when another one appears.
 */
export const [useSingleSwipeable, SingleSwipeableProvider] = makeContext(() =>
  useSharedValue<string | undefined>(undefined),
)
