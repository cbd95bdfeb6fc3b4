import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { isIOS } from '#/platform/flags'

/** Keeps the end of a page above the system's own bar, which iOS does by itself. */
export function useEndOfPage() {
  const { bottom } = useSafeAreaInsets()
  return !isIOS && { paddingBottom: bottom }
}
