import type { ComponentType } from 'react'
import { KeyboardAvoidingView, StyleSheet, View } from 'react-native'

/**
 * Android draws the app behind its keyboard as well, and no longer makes room for it (React Native
 * 0.88). Ending above it, the app keeps its text fields in sight: a scroll area that shrinks follows
 * the focused one.
 */
export function aboveKeyboard<Props extends object>(Root: ComponentType<Props>) {
  return (props: Props) => (
    <KeyboardAvoidingView behavior="padding" style={styles.window}>
      <RestingFocus />
      <Root {...props} />
    </KeyboardAvoidingView>
  )
}

/**
 * When the focused view goes, such as the one through which `hardwareKeys` listens, Android gives the
 * focus to the first view that takes it. Without this one that is a text field, and the page jumps there.
 */
const RestingFocus = () => <View hasTVPreferredFocus aria-hidden style={styles.restingFocus} />

const styles = StyleSheet.create({
  window: { flex: 1 },
  // Android gives the focus to nothing without a size.
  restingFocus: { position: 'absolute', width: 1, height: 1 },
})
