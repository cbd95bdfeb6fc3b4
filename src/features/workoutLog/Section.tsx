/*
 * Puts a heading above its children, with the same margins and gap for each section.
 */
import type { PropsWithChildren } from 'react'
import { StyleSheet, View } from 'react-native'
import { Spacing, Text } from '#/ui'

/** A titled part of a workout's details or summary. */
export function Section({ title, children }: PropsWithChildren<{ title: string }>) {
  // Level 2 places the title below a page's main heading for screen readers.
  return (
    <View style={styles.section}>
      <Text variant="title3" weight="700" role="heading" aria-level={2}>
        {title}
      </Text>
      {children}
    </View>
  )
}

const styles = StyleSheet.create({
  section: { marginHorizontal: Spacing.Horizontal, marginTop: Spacing.Large, gap: 12 },
})
