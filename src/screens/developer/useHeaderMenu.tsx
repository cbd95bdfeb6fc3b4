import { type ContextMenuAction, Header, WrappedContextMenu } from '#/ui'
import { useHeader } from '#/ui/components/screens/useHeader'

/** Puts the options button with this menu into the header. */
export function useHeaderMenu(actions: ContextMenuAction[]) {
  useHeader({
    headerRight: () => (
      <WrappedContextMenu {...Header.menu()} actions={actions}>
        <Header.Options />
      </WrappedContextMenu>
    ),
  })
}
