import { Sheet, type SheetProps } from './Sheet'

interface Props extends Omit<SheetProps, 'size'> {
  /** The share of the window that the sheet takes. */
  snapPoints: readonly [`${number}%`]
  /** The sheet is lower where its content is. */
  enableDynamicSizing?: boolean
}

/** A sheet without padding for a `BottomSheetFlatList`. It opens when it is drawn. */
export function BottomSheetList({ snapPoints: [share], enableDynamicSizing, ...rest }: Props) {
  return <Sheet {...rest} size={enableDynamicSizing ? { maxHeight: share } : { height: share }} />
}
