import { Swipeable, type SwipeableRowProps } from './Swipeable'
import { useSwipeActions } from './useSwipeActions'

/**
 * A row that slides aside for a button at either end. Its icons are named after the direction of
 * the swipe: `leftIcon` is that of the right panel.
 */
export function SwipeableRow({ leftIcon, rightIcon, ...row }: SwipeableRowProps) {
  const actions = useSwipeActions({ ...row, leftIcon: rightIcon, rightIcon: leftIcon }, 'Secondary')
  return actions.left || actions.right ? <Swipeable {...row} {...actions} /> : row.children
}
