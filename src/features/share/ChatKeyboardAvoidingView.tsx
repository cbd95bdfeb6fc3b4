import { type PropsWithChildren, useState } from 'react'
import { KeyboardAvoidingView, StyleSheet, useWindowDimensions } from 'react-native'
import { isIOS } from '#/platform/flags'
import { useCoverBelow } from './useCoverBelow'

/** Keeps a list and its composer above the keyboard. Elsewhere the page itself ends there. */
export function ChatKeyboardAvoidingView({ children }: PropsWithChildren) {
  const window = useWindowDimensions().height
  const [foot, setFoot] = useState(window)
  // The keyboard also covers the bars below, for which the composer has made room already.
  const coverBelow = useCoverBelow()
  return (
    <KeyboardAvoidingView
      behavior={isIOS ? 'padding' : undefined}
      // Its foot is the window's. Above it there may be a header, or the edge of a sheet.
      keyboardVerticalOffset={window - foot - coverBelow}
      onLayout={({ nativeEvent: { layout } }) => setFoot(layout.y + layout.height)}
      style={styles.frame}
    >
      {children}
    </KeyboardAvoidingView>
  )
}

const styles = StyleSheet.create({ frame: { flex: 1 } })
