import { HeaderHeightContext } from '@react-navigation/elements'
import { type PropsWithChildren, use } from 'react'
import { KeyboardAvoidingView, StyleSheet } from 'react-native'
import { isIOS } from '#/platform/flags'
import { useCoverBelow } from './useCoverBelow'

interface Props extends PropsWithChildren {
  /** The header takes its room from the screen instead of lying over it. */
  isBelowHeader?: boolean
}

/** Keeps a list and its composer above the keyboard. Elsewhere the page itself ends there. */
export function ChatKeyboardAvoidingView({ isBelowHeader, children }: Props) {
  const headerHeight = use(HeaderHeightContext) ?? 0
  // The keyboard covers this too, and the composer has made room for it.
  const coverBelow = useCoverBelow()
  return (
    <KeyboardAvoidingView
      behavior={isIOS ? 'padding' : undefined}
      keyboardVerticalOffset={(isBelowHeader ? headerHeight : 0) - coverBelow}
      style={styles.frame}
    >
      {children}
    </KeyboardAvoidingView>
  )
}

const styles = StyleSheet.create({ frame: { flex: 1 } })
