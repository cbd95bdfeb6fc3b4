import { HeaderHeightContext } from '@react-navigation/elements'
import { type PropsWithChildren, use } from 'react'
import { KeyboardAvoidingView, StyleSheet } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { isWeb } from '#/platform/flags'

interface Props extends PropsWithChildren {
  /** The screen begins at the window's top, under a translucent header. */
  isUnderHeader?: boolean
}

/** Keeps a list and its composer above the keyboard. A browser moves the page by itself. */
export function ChatKeyboardAvoidingView({ isUnderHeader, children }: Props) {
  const headerHeight = use(HeaderHeightContext) ?? 0
  // The keyboard covers the safe area, for which the composer has made room.
  const { bottom } = useSafeAreaInsets()
  return (
    <KeyboardAvoidingView
      behavior={isWeb ? undefined : 'padding'}
      keyboardVerticalOffset={(isUnderHeader ? 0 : headerHeight) - bottom}
      style={styles.frame}
    >
      {children}
    </KeyboardAvoidingView>
  )
}

const styles = StyleSheet.create({ frame: { flex: 1 } })
