import { type PropsWithChildren, type Ref, useImperativeHandle } from 'react'
import { Portal } from '../portal/Portal'
import { useScreenBlur } from '../useScreenBlur'
import { SheetPanel, type SheetPanelProps } from './SheetPanel'
import { type SheetControls, type SheetEvents, useSheetMotion } from './useSheetMotion'

export interface SheetProps extends PropsWithChildren<SheetPanelProps>, SheetEvents {
  ref?: Ref<SheetControls>
  /** iOS: also covers the screens that the system presents. Over one of those it always does. */
  topNativeView?: boolean
}

/** What all sheets share. It rises when it is drawn, and never outstays its screen. */
export function Sheet(props: SheetProps) {
  const { ref, topNativeView, onClosing, onClose, onCancel, ...rest } = props
  const motion = useSheetMotion({ onClosing, onClose, onCancel })
  useImperativeHandle(ref, () => motion.controls)
  useScreenBlur(motion.controls.close)
  if (motion.phase === 'closed') return null
  return (
    <Portal isModal topNativeView={topNativeView}>
      <SheetPanel {...rest} motion={motion} />
    </Portal>
  )
}
