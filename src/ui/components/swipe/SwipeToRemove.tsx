import { useRef } from 'react'
import { Swipeable, type SwipeableRowProps } from './Swipeable'
import { SwipeableAccordion } from './SwipeableAccordion'
import { useSwipeActions } from './useSwipeActions'

interface Props extends SwipeableRowProps {
  disabled?: boolean
  /** The row folds away before `onRightSwipe` is called, which then has to remove it. */
  useAccordion?: boolean
}

/** A row with a delete button at its end. A swipe the other way runs `onLeftSwipe` at once. */
export function SwipeToRemove({ disabled, useAccordion, ...row }: Props) {
  const accordion = useRef<{ close: () => void }>(null)
  const { left, right } = useSwipeActions(row, 'Success')
  if (disabled || !(left || right)) return row.children
  if (!useAccordion || !right) return <Swipeable {...row} firesLeft left={left} right={right} />
  const folding = { ...right, onPress: () => accordion.current?.close() }
  return (
    <SwipeableAccordion key={row.itemKey} ref={accordion} onClose={right.onPress}>
      <Swipeable {...row} firesLeft left={left} right={folding} />
    </SwipeableAccordion>
  )
}
