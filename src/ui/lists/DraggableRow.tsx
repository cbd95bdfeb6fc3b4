import type { ReactNode } from 'react'
import { type KeyDownEvent, View } from 'react-native'
import { useRowDrag } from './useRowDrag'

export interface DraggableRowInfo<Item> {
  item: Item
  index: number
  /** Of the list's rows. */
  count: number
  /** Lifts the row, which then follows the finger. To be called while it is pressed. */
  drag: () => void
  /** The row is being dragged. */
  isActive: boolean
  /** Moves the row up or down by one place without a drag. */
  step: (by: -1 | 1) => void
}

interface Props<Item> {
  item: Item
  index: number
  count: number
  renderItem: (info: DraggableRowInfo<Item>) => ReactNode
  onStep: (to: number) => void
  /** There is nothing in the row but its place, so the arrow keys need no Alt. */
  isBare?: boolean
}

/** Whoever cannot drag moves the row with the arrow keys, while Alt is held. */
export function DraggableRow<Item>(props: Props<Item>) {
  const { item, index, count, renderItem, onStep, isBare } = props
  const { ref, drag, isActive } = useRowDrag()

  const step = (by: -1 | 1) => onStep(index + by)

  function pressKey(event: KeyDownEvent) {
    const { altKey, key } = event.nativeEvent
    if (!(altKey || isBare) || (key !== 'ArrowUp' && key !== 'ArrowDown')) return
    event.preventDefault()
    // The row of a list around this one stays where it is.
    event.stopPropagation()
    step(key === 'ArrowUp' ? -1 : 1)
  }

  return (
    <View ref={ref} onKeyDown={pressKey}>
      {renderItem({ item, index, count, drag, isActive, step })}
    </View>
  )
}
