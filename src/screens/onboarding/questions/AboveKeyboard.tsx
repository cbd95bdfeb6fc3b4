import type { PropsWithChildren } from 'react'
import { KeyboardAvoidingView } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { isIOS } from '#/platform/flags'
import { useTheme } from '#/ui'

/** A whole page that ends at the keyboard, which covers the safe area that the page has left free. */
export function AboveKeyboard({ children }: PropsWithChildren) {
  const { colors } = useTheme()
  const { top, bottom } = useSafeAreaInsets()
  return (
    <KeyboardAvoidingView
      behavior={isIOS ? 'padding' : undefined}
      keyboardVerticalOffset={-bottom}
      style={{ flex: 1, backgroundColor: colors.Background, paddingTop: top }}
    >
      {children}
    </KeyboardAvoidingView>
  )
}
