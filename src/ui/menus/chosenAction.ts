/*
 * Links a nested menu to the functions of its entries: one function follows a choice down the
 * levels, the other flattens the levels into labelled actions.
 */
import type { MenuAction, MenuChoice } from '#/platform/menu/types'
import type { RowAction } from '../contexts/rowActions'
import type { SystemIcon } from './systemIcons'

export interface ContextMenuAction extends MenuAction {
  systemIcon?: SystemIcon
  actions?: readonly ContextMenuAction[]
  onPress?: () => void
}

/** What the chosen entry does, if anything. */
export function chosenAction(actions: readonly ContextMenuAction[], choice: MenuChoice) {
  const { index, indexPath = [index] } = choice
  let level: readonly ContextMenuAction[] | undefined = actions
  let onPress: ContextMenuAction['onPress']
  for (const place of indexPath) {
    const action: ContextMenuAction | undefined = level?.[place]
    // The last entry found keeps its say: if entry 1 has no place 5 below it, [1, 5] gives the
    // action of entry 1. An empty path gives undefined.
    if (!action) break
    onPress = action.onPress
    level = action.actions
  }
  return onPress
}

/** All that a menu leads to, without its levels. */
export const allActions = (
  actions: readonly ContextMenuAction[],
  submenu?: string,
): readonly RowAction[] =>
  actions.flatMap(({ title, disabled, onPress, inlineChildren, actions: below }) => {
    // An entry with others below it is left out itself. Only a real submenu lends its title, as in
    // `Curve type: Smooth`, and the innermost one replaces those above.
    if (below) return allActions(below, inlineChildren ? submenu : title)
    return disabled || !onPress ? [] : { label: submenu ? `${submenu}: ${title}` : title, onPress }
  })
