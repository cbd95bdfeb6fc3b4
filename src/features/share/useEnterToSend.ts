import { useEffect, useState } from 'react'
import { isAndroid, isWeb } from '#/platform/flags'
import { systemKeyboard } from '#/platform/systemKeyboard'
import type { ThemedTextInputProps } from '#/ui/components/rows/ThemedTextInput'

/** Beside a hardware keyboard a tablet still shows a bar of suggestions. */
const LOWEST_KEYBOARD = 120

/**
 * Properties for a field of several lines. Enter on a hardware keyboard sends, and with Shift breaks
 * the line. A keyboard on the screen has no Shift for it, so its Enter always breaks the line.
 */
export function useEnterToSend(send: () => void): ThemedTextInputProps {
  // Android's keyboard takes its Enter key from the field before it comes up, and keeps it. So the field
  // must not want to send until letters have come without that keyboard (test: "a chat beside the list").
  const [isOnScreen, setOnScreen] = useState(isAndroid)
  useEffect(
    () => systemKeyboard.onDidShow(({ height }) => setOnScreen(height >= LOWEST_KEYBOARD)),
    [],
  )

  if (!isWeb) {
    return {
      onChange: () => !systemKeyboard.isVisible() && setOnScreen(false),
      submitBehavior: isOnScreen ? 'newline' : 'submit',
      onSubmitEditing: send,
    }
  }
  return {
    onKeyPress(event) {
      // While a word is being composed, as in Japanese, Enter chooses it: in Safari only the code tells.
      const { key, keyCode, shiftKey, isComposing } = event.nativeEvent as unknown as KeyboardEvent
      if (key !== 'Enter' || shiftKey || isComposing || keyCode === 229 || isOnScreen) return
      event.preventDefault()
      send()
    },
  }
}
