import {
  type ComponentProps,
  type ComponentRef,
  type RefObject,
  useEffectEvent,
  useLayoutEffect,
} from 'react'
import { View } from 'react-native'
import { orderCellsSoon } from './cellOrder'

interface Props extends Omit<ComponentProps<typeof View>, 'onLayout'> {
  index: number
  ref: RefObject<ComponentRef<typeof View> | null>
  onLayout(event: { nativeEvent: { layout: { width: number; height: number } } }): void
}

/**
 * The cell of every `FlashList`, which tells its size by itself. A `View` would look up its place on the page as
 * well, which costs a cheap phone 2 ms with every row. It would also tell a moment late: if the list has become
 * shorter, that throws (@shopify/flash-list 2.3).
 */
export function ListCell({ index, onLayout, ...rest }: Props) {
  const { ref } = rest
  const tellSize = useEffectEvent(({ width, height }: DOMRectReadOnly) => {
    const isHidden = width === 0
    if (!isHidden) onLayout({ nativeEvent: { layout: { width, height } } })
  })
  useLayoutEffect(() => {
    const watch = new ResizeObserver(([cell]) => tellSize(cell!.contentRect))
    watch.observe(ref.current as unknown as Element)
    return () => watch.disconnect()
  }, [ref])
  // biome-ignore lint/correctness/useExhaustiveDependencies: a cell that changes its place is out of order
  useLayoutEffect(orderCellsSoon, [index])
  return <View {...rest} {...{ dataSet: { listCell: index } }} />
}

/** A list that is drawn upside down is read from its last row. */
export const InvertedListCell = (props: Props) => <ListCell {...props} index={-props.index} />
