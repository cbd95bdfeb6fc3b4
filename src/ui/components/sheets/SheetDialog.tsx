import { useEffect } from 'react'
import { View, type ViewProps } from 'react-native'
import { systemKeyboard } from '#/platform/systemKeyboard'

export interface SheetDialogProps extends ViewProps {
  isClosing: boolean
  onDismiss: () => void
}

/** What a sheet is to keyboards and screen readers: the only thing there, until it is dismissed. */
export function SheetDialog({ isClosing, onDismiss, ...rest }: SheetDialogProps) {
  useEffect(() => systemKeyboard.dismiss(), [])
  return <View role="dialog" aria-modal onAccessibilityEscape={onDismiss} {...rest} />
}
