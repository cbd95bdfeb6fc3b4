import { type ComponentProps, useLayoutEffect, useRef } from 'react'
import { View } from 'react-native'
import { isWeb } from '#/platform/flags'
import { orderCellsSoon } from './cellOrder'

type Props = ComponentProps<typeof View> & { index: number }

/**
 * The cell of every `FlashList`. A browser reports a cell's size a moment late, to the handler of the place
 * that the cell had before. If the list has become shorter, that handler throws (@shopify/flash-list 2.3).
 */
export function ListCell({ index, onLayout, ...rest }: Props) {
  const latest = useRef(onLayout)
  useLayoutEffect(() => {
    latest.current = onLayout
  })
  // biome-ignore lint/correctness/useExhaustiveDependencies: a cell that changes its place is out of order
  useLayoutEffect(orderCellsSoon, [index])
  return (
    <View
      {...rest}
      {...(isWeb && { dataSet: { listCell: index } })}
      onLayout={(event) => latest.current?.(event)}
    />
  )
}

/** A list that is drawn upside down is read from its last row. */
export const InvertedListCell = (props: Props) => <ListCell {...props} index={-props.index} />
