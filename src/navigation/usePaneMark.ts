import { useStore } from 'zustand'
import { Colors, useTheme } from '#/ui'
import type { PaneNavigator } from './navigator'
import type { RouteParams, ScreenName } from './params/all'

/** The style of a list's row while the pane beside the list shows what that row opens. */
export function usePaneMark<Name extends ScreenName>(
  pane: PaneNavigator,
  name: Name,
  isOwn: (params: RouteParams[Name]) => boolean = () => true,
) {
  const { colors } = useTheme()
  const isShown = useStore(
    pane.chosen,
    ({ route }) => route?.name === name && isOwn(route.params as RouteParams[Name]),
  )
  return isShown ? markOf(colors) : undefined
}

export const markOf = ({ Primary }: { Primary: string }) => ({
  backgroundColor: Colors.setOpacity(Primary, 0.06),
})
