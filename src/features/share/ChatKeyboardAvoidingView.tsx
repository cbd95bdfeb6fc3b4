import type { PropsWithChildren } from 'react'
import { KeyboardAvoidingView, StyleSheet } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { isIOS } from '#/platform/flags'

/** Keeps a list and its composer above the keyboard. Elsewhere the page itself ends there. */
export function ChatKeyboardAvoidingView({ children }: PropsWithChildren) {
  // The keyboard covers the safe area, for which the composer has made room.
  const { bottom } = useSafeAreaInsets()
  return (
    <KeyboardAvoidingView
      behavior={isIOS ? 'padding' : undefined}
      keyboardVerticalOffset={-bottom}
      style={styles.frame}
    >
      {children}
    </KeyboardAvoidingView>
  )
}

const styles = StyleSheet.create({ frame: { flex: 1 } })
