import { type ComponentRef, useEffect, useEffectEvent, useRef } from 'react'
import { AccessibilityInfo, View, type ViewProps } from 'react-native'
import { isIOS } from '#/platform/flags'
import { systemKeyboard } from '#/platform/systemKeyboard'

export interface SheetDialogProps extends ViewProps {
  isClosing: boolean
  onDismiss: () => void
}

/** What a sheet is to keyboards and screen readers: the only thing there, until it is dismissed. */
export function SheetDialog(props: SheetDialogProps) {
  const { isClosing, onDismiss, 'aria-label': name, ...rest } = props
  const ref = useRef<ComponentRef<typeof View>>(null)

  // What the screen reader was at is hidden by now. VoiceOver goes on to the sheet's first element, but
  // TalkBack only to what is an element itself.
  const takeReader = useEffectEvent(() => {
    if (isIOS && ref.current) AccessibilityInfo.sendAccessibilityEvent(ref.current, 'focus')
    else if (name) AccessibilityInfo.announceForAccessibility(name)
  })

  useEffect(() => {
    systemKeyboard.dismiss()
    takeReader()
  }, [])

  // React Native 0.88 would leave the view out, and with it the way to dismiss the sheet without sight.
  return (
    <View ref={ref} collapsable={false} role="dialog" onAccessibilityEscape={onDismiss} {...rest} />
  )
}
