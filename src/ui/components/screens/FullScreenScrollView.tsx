import type { ComponentProps } from 'react'
import { ScrollView, StyleSheet } from 'react-native'

/** A scroll area that fills its parent, and whose content is at least as high as itself. */
export function FullScreenScrollView({
  style,
  contentContainerStyle,
  ...rest
}: ComponentProps<typeof ScrollView>) {
  return (
    <ScrollView
      alwaysBounceVertical={false}
      scrollEventThrottle={16}
      keyboardShouldPersistTaps="handled"
      {...rest}
      style={[styles.area, style]}
      contentContainerStyle={[styles.content, contentContainerStyle]}
    />
  )
}

const styles = StyleSheet.create({ area: { flex: 1 }, content: { flexGrow: 1 } })
