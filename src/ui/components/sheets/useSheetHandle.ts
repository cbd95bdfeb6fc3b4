import { type Ref, useImperativeHandle, useRef, useState } from 'react'
import type { SheetControls } from './useSheetMotion'

/** How its owner opens a sheet that stands in a screen's layout. */
export interface SheetHandle extends Pick<SheetControls, 'close' | 'snapToPosition'> {
  open: () => void
}

/** Draws a sheet from `open` until it has closed. */
export function useSheetHandle(handle: Ref<SheetHandle> | undefined, onClose?: () => void) {
  const [isShown, setShown] = useState(false)
  const sheet = useRef<SheetControls>(null)

  useImperativeHandle(
    handle,
    () => ({
      open() {
        setShown(true)
        // A sheet that is sliding away comes back.
        sheet.current?.expand()
      },
      close: () => sheet.current?.close(),
      snapToPosition: (position) => sheet.current?.snapToPosition(position),
    }),
    [],
  )

  function remove() {
    setShown(false)
    onClose?.()
  }

  return { isShown, sheet, remove }
}
