import type { ComponentProps } from 'react'
import { menu } from '#/platform/menu'
import { RowActions } from '../contexts/rowActions'
import { useTheme } from '../theme/ThemeContext'
import { allActions, type ContextMenuAction, chosenAction } from './chosenAction'
import { MenuPopup } from './MenuPopup'

interface Props
  extends Partial<Omit<ComponentProps<typeof menu.Menu>, 'actions' | 'Popup' | 'onPress'>> {
  actions?: readonly ContextMenuAction[]
}

/** Gives its content a menu. Without actions there is only the content. */
export function WrappedContextMenu({ children, actions, disabled, ...rest }: Props) {
  const { colors } = useTheme()
  if (disabled || !actions?.length) return children
  return (
    <menu.Menu
      previewBackgroundColor={colors.Gray(6)}
      actions={actions}
      onPress={(choice) => chosenAction(actions, choice)?.()}
      Popup={MenuPopup}
      {...rest}
    >
      {rest.dropdownMenuMode ? (
        children
      ) : (
        <RowActions adds actions={allActions(actions)}>
          {children}
        </RowActions>
      )}
    </menu.Menu>
  )
}

/**
 * For a touchable inside a menu, before its own properties. Without them, the long press that opens the
 * menu would also press the touchable.
 */
export const contextMenuLongPressFix = { onLongPress() {}, delayLongPress: 300 }
