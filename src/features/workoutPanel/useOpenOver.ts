import type { ScreenTarget } from '#/navigation/params/all'
import { useStackNavigation } from '#/navigation/useStackNavigation'

/**
 * Opens a modal screen over the panel. Navigating could return to a modal that lies beneath, and
 * close an editor on its way, with all that was corrected there.
 */
export function useOpenOver() {
  const navigation = useStackNavigation()
  return (target: ScreenTarget) => {
    if (navigation.isFocused()) navigation.push('Modal', target)
  }
}
