/*
 * Leaves opening and drawing to the system's menu. Actions go in with their position as id, and
 * choiceOf turns a chosen id such as "2.0" back into index 0 and path [2, 0].
 */
import { MenuView } from '@expo/ui/community/menu'
import { choiceOf, systemActions } from './systemActions'
import type { MenuProps } from './types'

export function SystemMenu(props: MenuProps) {
  const { title, actions, dropdownMenuMode, disabled, onPress, style, children } = props
  if (disabled) return children
  return (
    <MenuView
      title={title}
      actions={systemActions(actions)}
      shouldOpenOnLongPress={!dropdownMenuMode}
      onPressAction={({ nativeEvent }) => onPress(choiceOf(nativeEvent.event))}
      style={style}
    >
      {children}
    </MenuView>
  )
}
