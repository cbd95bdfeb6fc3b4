import { NavigationContainerRefContext } from '@react-navigation/native'
import { type PropsWithChildren, type Ref, use, useImperativeHandle, useState } from 'react'
import { isIOS } from '#/platform/flags'
import { Portal } from '../portal/Portal'
import { useScreenBlur } from '../useScreenBlur'
import { SheetPanel, type SheetPanelProps } from './SheetPanel'
import { TopWindow } from './TopWindow'
import { type SheetControls, type SheetEvents, useSheetMotion } from './useSheetMotion'

export interface SheetProps extends PropsWithChildren<SheetPanelProps>, SheetEvents {
  ref?: Ref<SheetControls>
  /** iOS: also covers the screens that the system presents. Over the modal stack it always does. */
  topNativeView?: boolean
}

/** What all sheets share. It rises when it is drawn, and never outstays its screen. */
export function Sheet({ ref, topNativeView, onClosing, onClose, ...rest }: SheetProps) {
  const motion = useSheetMotion({ onClosing, onClose })
  useImperativeHandle(ref, () => motion.controls)
  useScreenBlur(motion.controls.close)
  const isOverModal = useOpensOverModal()
  if (motion.phase === 'closed') return null
  const panel = <SheetPanel {...rest} motion={motion} />
  return <Portal>{topNativeView || isOverModal ? <TopWindow>{panel}</TopWindow> : panel}</Portal>
}

/** iOS presents the modal stack above the app's own views, the portal's among them. */
function useOpensOverModal() {
  const navigation = use(NavigationContainerRefContext)
  const [isOverModal] = useState(
    () => isIOS && navigation?.getRootState()?.routes.some(({ name }) => name === 'Modal'),
  )
  return isOverModal
}
