import { type ComponentProps, type ComponentRef, type Ref, useRef } from 'react'
import type { FlatList, ScrollView } from 'react-native'
import ReorderableList, {
  type ReorderableListProps,
  reorderItems,
  ScrollViewContainer,
} from 'react-native-reorderable-list'
import { scheduleOnRN } from 'react-native-worklets'
import { isWeb } from '#/platform/flags'
import { HapticFeedback } from '#/services/haptics'
import { CLIPPED } from '../components/clipped'
import { readableWidth } from '../layout/readableWidth'
import { ROOM_FOR_SCROLL_BAR } from '../layout/scrollBar'
import { useRestAboveTabBar } from '../layout/tabBarHeight'
import { useEndOfPage } from '../layout/useEndOfPage'
import { useDraggableAccordion } from './DraggableAccordionProvider'
import { DraggableRow, type DraggableRowInfo } from './DraggableRow'
import { NestedList } from './NestedList'
import { useListGesture } from './useRowDrag'

interface DragResult<Item> {
  /** The rows in their new order. */
  data: Item[]
  from: number
  to: number
}

interface Props<Item>
  extends Omit<
    ReorderableListProps<Item>,
    'renderItem' | 'onReorder' | 'onDragStart' | 'onDragEnd' | 'onIndexChange'
  > {
  ref?: Ref<FlatList<Item>>
  renderItem: (info: DraggableRowInfo<Item>) => React.ReactNode
  /**
   * It stands in a row of another list, and never scrolls the page. All lists that do share one
   * gesture, which an inner one would take along when it goes (react-native-reorderable-list 0.18).
   */
  isWithinRow?: boolean
  /** See `isBare` of `DraggableRow`. */
  hasBareRows?: boolean
  onDragBegin?: (index: number) => void
  /** The place where the row would be dropped has changed. */
  onPlaceholderIndexChange?: (index: number) => void
  /** Also after a row was dropped where it had been. */
  onDragEnd?: (result: DragResult<Item>) => void
}

type ContainerProps = ComponentProps<typeof ScrollViewContainer>

interface ScrollProps extends Omit<ContainerProps, 'ref'> {
  ref?: Ref<ComponentRef<typeof ScrollView>>
}

/** Scrolls lists of draggable rows together with what stands around them. */
export function NestableScrollContainer({ ref, ...props }: ScrollProps) {
  const endOfPage = useEndOfPage()
  return (
    <ScrollViewContainer
      contentInsetAdjustmentBehavior="automatic"
      keyboardShouldPersistTaps="handled"
      {...props}
      // The list's types take the component for its instance.
      ref={ref as ContainerProps['ref']}
      // The bar goes during a drag, and the rows would grow under the pointer.
      style={[useRestAboveTabBar(), ROOM_FOR_SCROLL_BAR, props.style]}
      contentContainerStyle={[readableWidth, endOfPage, props.contentContainerStyle]}
    />
  )
}

/** A list whose rows can be dragged into another order, inside a `NestableScrollContainer`. */
export function NestableDraggableFlatList<Item>(props: Props<Item>) {
  const { renderItem, onDragBegin, onPlaceholderIndexChange, onDragEnd, ...others } = props
  const { isWithinRow, hasBareRows, ...rest } = others
  const { data } = rest
  const List = isWithinRow ? ReorderableList : NestedList
  const accordion = useDraggableAccordion()
  const panGesture = useListGesture(props.panGesture, Boolean(props.panActivateAfterLongPress))
  const isDragging = useRef(false)

  function begin(index: number) {
    onDragBegin?.(index)
    isDragging.current = true
  }

  function changePlace(index: number) {
    if (isDragging.current) HapticFeedback.TriggerIos('impactLight')
    onPlaceholderIndexChange?.(index)
  }

  function end(from: number, to: number) {
    accordion?.setIsDragging(false)
    onDragEnd?.({ data: reorderItems(data, from, to), from, to })
    isDragging.current = false
  }

  return (
    <List
      contentInsetAdjustmentBehavior="automatic"
      keyboardShouldPersistTaps="handled"
      shouldUpdateActiveItem
      cellAnimations={UNCHANGED}
      {...(isWithinRow && { scrollEnabled: false, autoscrollSpeedScale: 0 })}
      {...rest}
      // A row that is held below the end would make the list longer and longer (Chromium 156).
      contentContainerStyle={[isWeb && CLIPPED, rest.contentContainerStyle]}
      panGesture={panGesture}
      renderItem={({ item, index }) => (
        <DraggableRow
          item={item}
          index={index}
          count={data.length}
          renderItem={renderItem}
          onStep={(to) => to in data && end(index, to)}
          isBare={hasBareRows}
        />
      )}
      onDragStart={({ index }) => {
        'worklet'
        scheduleOnRN(begin, index)
      }}
      onIndexChange={({ index }) => {
        'worklet'
        scheduleOnRN(changePlace, index)
      }}
      onDragEnd={({ from, to }) => {
        'worklet'
        if (from === to) scheduleOnRN(end, from, to)
      }}
      onReorder={({ from, to }) => end(from, to)}
    />
  )
}

/** The rows themselves show that they are lifted. */
const UNCHANGED = { opacity: 1, transform: [] }
