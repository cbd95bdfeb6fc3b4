import { type NativeModule, requireNativeModule } from 'expo'
import type { ExpoKeyEventModuleEvents } from 'expo-key-event'
import { AccessibilityInfo, TextInput } from 'react-native'
import { crash } from '#/platform/crash'
import { isIOS } from '../flags'
import { toHardwareKey } from './keyNames'
import type { HardwareKeys } from './types'

declare class KeyEvents extends NativeModule<ExpoKeyEventModuleEvents> {
  startListening(): void
  stopListening(): void
}

/** Keys without a character, by their usage in the USB standard and by Android's key code. */
const names: Record<string, string> = isIOS
  ? {
      40: 'Enter',
      88: 'Enter',
      42: 'Backspace',
      76: 'Delete',
      79: 'ArrowRight',
      80: 'ArrowLeft',
      81: 'ArrowDown',
      82: 'ArrowUp',
    }
  : {
      66: 'Enter',
      160: 'Enter',
      67: 'Backspace',
      112: 'Delete',
      19: 'ArrowUp',
      20: 'ArrowDown',
      21: 'ArrowLeft',
      22: 'ArrowRight',
    }

// The package offers only hooks, so this goes to its native module. That one listens through an
// invisible view, which takes the focus when it starts and loses it to any text field. On Android the
// view also lies over the whole screen, and would take the finger of who explores it by touch
// (expo-key-event 1.9).
const keyEvents = requireNativeModule<KeyEvents>('ExpoKeyEvent')
let listeners = 0
let isTouchExplored = false
const onScreenReader = (isOn: boolean) => {
  isTouchExplored = isOn && !isIOS
}
AccessibilityInfo.isScreenReaderEnabled().then(onScreenReader).catch(crash.capture)
AccessibilityInfo.addEventListener('screenReaderChanged', onScreenReader)

export const hardwareKeys: HardwareKeys = {
  onKey(listener) {
    const subscription = keyEvents.addListener('onKeyPress', (event) => {
      if (event.ctrlKey || event.metaKey || event.altKey) return
      const key = toHardwareKey(names[event.key] ?? event.character ?? '')
      if (!key || (event.repeat && key !== 'Backspace')) return
      if (!TextInput.State.currentlyFocusedInput()) listener(key, Boolean(event.repeat))
    })
    if (listeners++ === 0 && !isTouchExplored) keyEvents.startListening()
    return () => {
      subscription.remove()
      if (--listeners === 0) keyEvents.stopListening()
    }
  },
}
