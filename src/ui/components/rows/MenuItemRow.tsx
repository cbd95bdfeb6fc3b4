/*
 * Wraps a chosen-value row in a dropdown menu, which takes over the part of a press handler.
 */
import type { ContextMenuAction } from '../../menus/chosenAction'
import { WrappedContextMenu } from '../../menus/WrappedContextMenu'
import { ChosenValueRow, type ChosenValueRowProps } from './ChosenValueRow'
import { useRowProps } from './rowPlace'

interface Props extends Omit<ChosenValueRowProps, 'onPress'> {
  actions?: readonly ContextMenuAction[]
}

/** An input row whose value is chosen from a menu. */
export function MenuItemRow({ actions, ...row }: Props) {
  // Read only for `disabled`. The row below gets the unsplit props, because it calls `useRowProps`
  // itself.
  const [, { disabled }] = useRowProps(row)
  return (
    <WrappedContextMenu dropdownMenuMode actions={actions} disabled={disabled}>
      <ChosenValueRow {...row} />
    </WrappedContextMenu>
  )
}
