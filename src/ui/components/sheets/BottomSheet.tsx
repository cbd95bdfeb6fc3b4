/*
 * Puts any children into a sheet that its handle opens and closes. While it isn't shown the
 * children aren't mounted, so state kept inside them starts afresh at the next `open`.
 */
import type { Ref } from 'react'
import { StyleSheet } from 'react-native'
import { isIOS } from '#/platform/flags'
import { ModalCloseButtonBase } from '../../buttons/ModalCloseButton'
import { BottomSheetBase, type BottomSheetBaseProps } from './BottomSheetBase'
import { type SheetHandle, useSheetHandle } from './useSheetHandle'

export type { SheetHandle }

export interface BottomSheetProps extends Omit<BottomSheetBaseProps, 'ref'> {
  ref?: Ref<SheetHandle>
  /** On iOS a close button stands in for the header. */
  hideHeader?: boolean
}

/** A sheet for any content, opened through its `ref`. */
export function BottomSheet(props: BottomSheetProps) {
  // With `hideHeader` the base gets no `headerOptions`, so it can't name the dialog by its title
  // either. A caller who wants a name passes `aria-label`.
  const { ref, hideHeader, headerOptions, onClose, children, ...rest } = props
  const { isShown, sheet, remove } = useSheetHandle(ref, onClose)
  if (!isShown) return null
  return (
    <BottomSheetBase
      {...rest}
      ref={sheet}
      headerOptions={hideHeader ? undefined : headerOptions}
      onClose={remove}
    >
      {isIOS && hideHeader && (
        <ModalCloseButtonBase
          color="dark"
          noPadding
          style={styles.close}
          onPress={() => sheet.current?.close()}
        />
      )}
      {children}
    </BottomSheetBase>
  )
}

/**
 * The close button comes before the children, so without `zIndex` they would be drawn over it.
 */
const styles = StyleSheet.create({
  close: { position: 'absolute', end: 13, zIndex: 1 },
})
