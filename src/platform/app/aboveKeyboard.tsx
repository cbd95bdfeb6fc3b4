import type { ComponentType } from 'react'
import { KeyboardAvoidingView, StyleSheet } from 'react-native'

/**
 * Android draws the app behind its keyboard as well, and no longer makes room for it. Ending above it,
 * the app keeps its text fields in sight: a scroll area that shrinks follows the focused one.
 */
export function aboveKeyboard<Props extends object>(Root: ComponentType<Props>) {
  return (props: Props) => (
    <KeyboardAvoidingView behavior="padding" style={styles.window}>
      <Root {...props} />
    </KeyboardAvoidingView>
  )
}

const styles = StyleSheet.create({ window: { flex: 1 } })
