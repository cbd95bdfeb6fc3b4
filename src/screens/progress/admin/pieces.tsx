/*
 * Holds the card and the titled block that the admin pages are put together from, so that their
 * spacing and headings agree.
 */
import type { PropsWithChildren } from 'react'
import { StyleSheet, View } from 'react-native'
import { Spacing, Text } from '#/ui'
import { ThemedContainer } from '#/ui/components/cards/ThemedContainer'

/** The card of one page. */
export function Panel({ children }: PropsWithChildren) {
  return (
    <ThemedContainer rootStyle={styles.root} style={styles.panel}>
      {children}
    </ThemedContainer>
  )
}

export function Titled({ title, children }: PropsWithChildren<{ title: string }>) {
  return (
    <View style={styles.titled}>
      <Text role="heading" aria-level={2} variant="headline">
        {title}
      </Text>
      {children}
    </View>
  )
}

/**
 * No side margin on the card, since the pager already sets the width of a page and the gap between
 * pages.
 */
const styles = StyleSheet.create({
  root: { marginHorizontal: 0 },
  panel: { gap: Spacing.Base },
  titled: { gap: 4 },
})
