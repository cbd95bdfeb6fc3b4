import { HeaderHeightContext } from '@react-navigation/elements'
import { type PropsWithChildren, use } from 'react'
import { KeyboardAvoidingView, StyleSheet } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { isIOS } from '#/platform/flags'

interface Props extends PropsWithChildren {
  /** The header takes its room from the screen instead of lying over it. */
  isBelowHeader?: boolean
}

/** Keeps a list and its composer above the keyboard. Elsewhere the page itself ends there. */
export function ChatKeyboardAvoidingView({ isBelowHeader, children }: Props) {
  const headerHeight = use(HeaderHeightContext) ?? 0
  // The keyboard covers the safe area, for which the composer has made room.
  const { bottom } = useSafeAreaInsets()
  return (
    <KeyboardAvoidingView
      behavior={isIOS ? 'padding' : undefined}
      keyboardVerticalOffset={(isBelowHeader ? headerHeight : 0) - bottom}
      style={styles.frame}
    >
      {children}
    </KeyboardAvoidingView>
  )
}

const styles = StyleSheet.create({ frame: { flex: 1 } })
