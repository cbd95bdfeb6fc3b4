import { type ComponentRef, useEffect, useEffectEvent, useRef, useState } from 'react'
import { View } from 'react-native'
import { keepFocus } from './keepFocus'
import type { SheetDialogProps } from './SheetDialog'

/** Takes the focus, keeps it, and gives it back to what opened the sheet. */
export function SheetDialog({ isClosing, onDismiss, style, ...rest }: SheetDialogProps) {
  const ref = useRef<ComponentRef<typeof View>>(null)
  // Noted before a field of the sheet can take the focus for itself.
  const [opener] = useState(() => document.activeElement)
  const dismiss = useEffectEvent(onDismiss)

  useEffect(() => {
    const dialog = ref.current as unknown as HTMLElement
    // Text fields keep their keys to themselves, so Escape would do nothing there (react-native-web 0.21).
    dialog.onkeydown = (event) => {
      if (event.key === 'Escape' && isInField(event) && !event.isComposing) dismiss()
    }
    // The sheet's gestures would suppress the menu from which one pastes (react-native-gesture-handler 3.3).
    dialog.addEventListener('contextmenu', keepFieldMenu, { capture: true })
    return keepFocus(dialog, opener)
  }, [opener])

  // A second Enter must not press the same button again.
  useEffect(() => {
    const dialog = ref.current as unknown as HTMLElement
    if (isClosing && dialog.contains(document.activeElement)) dialog.focus({ preventScroll: true })
  }, [isClosing])

  return (
    <View
      ref={ref}
      role="dialog"
      aria-modal={!isClosing || undefined}
      tabIndex={-1}
      {...rest}
      style={[style, NO_RING]}
    />
  )
}

const isInField = ({ target }: Event) => (target as Element).matches('input, textarea')

const keepFieldMenu = (event: Event) => isInField(event) && event.stopPropagation()

const NO_RING = { outlineWidth: 0, outlineStyle: 'solid' } as const
