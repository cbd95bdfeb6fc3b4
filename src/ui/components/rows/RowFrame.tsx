import { RowContainer, type RowContainerProps } from './RowContainer'
import { RowFoundation } from './RowFoundation'
import type { RowPlace } from './rowPlace'

interface Props extends Omit<RowContainerProps, keyof RowPlace> {
  place: RowPlace
  /** Unless its place says otherwise, the row is a block of its own. */
  standsAlone?: boolean
}

/** Everything around the content of a row. */
export function RowFrame({ place, standsAlone, ...body }: Props) {
  const { isFirst = standsAlone, isLast = standsAlone } = place
  const settled = { ...place, isFirst, isLast }
  return (
    <RowFoundation {...settled}>
      <RowContainer {...settled} {...body} />
    </RowFoundation>
  )
}
