/*
 * Gives the edit screens their common frame: a scrolling page with even padding and, where a label
 * is passed, a small grey heading above the content.
 */
import type { PropsWithChildren } from 'react'
import { StyleSheet, View } from 'react-native'
import { ScreenScrollView, Spacing, Text } from '#/ui'

export function FormPage({ label, children }: PropsWithChildren<{ label?: string }>) {
  return (
    <ScreenScrollView>
      <View style={styles.page}>
        {label && (
          <Text variant="footnote" color="inactive" style={styles.label}>
            {label}
          </Text>
        )}
        {children}
      </View>
    </ScreenScrollView>
  )
}

const styles = StyleSheet.create({
  page: { paddingVertical: Spacing.Base, paddingHorizontal: Spacing.Horizontal },
  label: { marginTop: Spacing.Base },
})
