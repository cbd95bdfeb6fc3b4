import { type ComponentProps, useLayoutEffect, useRef } from 'react'
import { View } from 'react-native'
import { isWeb } from '#/platform/flags'

type Props = ComponentProps<typeof View> & { index: number }

/**
 * The cell of every `FlashList`. A browser reports a size a moment late, to the handler of the place
 * that the cell had then. If the list has shrunk meanwhile, that one throws.
 */
export function ListCell({ index, onLayout, style, ...rest }: Props) {
  const latest = useRef(onLayout)
  useLayoutEffect(() => {
    latest.current = onLayout
  })
  return (
    <View
      {...rest}
      {...(isWeb && LIST_CELL)}
      style={[style, isWeb && readingOrder(index)]}
      onLayout={(event) => latest.current?.(event)}
    />
  )
}

/** A list that is drawn upside down is read from its last row. */
export const InvertedListCell = (props: Props) => <ListCell {...props} index={-props.index} />

// Cells are used again wherever one is needed, so the page holds them in no order. This gives the
// Tab key and screen readers that of the list; index.html has the rule for the cells' parent.
const LIST_CELL = { dataSet: { listCell: true } }
const readingOrder = (index: number): object => ({ readingOrder: String(index) })
