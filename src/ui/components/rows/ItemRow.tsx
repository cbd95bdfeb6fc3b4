/*
 * Nests the body of a navigation row in a swipeable, and that in the row's frame, so the frame
 * stays outside what the swipe handles.
 */
import { useId } from 'react'
import { SwipeableRow } from '../swipe/SwipeableRow'
import { NavigationRowBody, type NavigationRowProps } from './NavigationRowBody'
import { RowFrame } from './RowFrame'
import { ICON_WIDTH } from './rowMeasures'
import { useRowProps } from './rowPlace'

/** A navigation row that a swipe opens for removing. */
export function ItemRow(props: NavigationRowProps & { onRightSwipe?: () => void }) {
  const [place, { onRightSwipe, ...rest }] = useRowProps(props)
  // Differs between mounted rows and lasts as long as the row, even if two rows show the same
  // content.
  const identity = useId()
  return (
    <RowFrame place={place} standsAlone dividerExtraMargin={rest.icon ? ICON_WIDTH : 0}>
      <SwipeableRow itemKey={identity} onRightSwipe={onRightSwipe}>
        <NavigationRowBody {...rest} place={place} isSwipeable />
      </SwipeableRow>
    </RowFrame>
  )
}

ItemRow.displayName = 'Row.ItemRow'
