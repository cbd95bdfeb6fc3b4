/*
 * Sets a field and its caption side by side, the field first. The height is only a minimum, so a
 * field of several lines can stretch the line.
 */
import type { PropsWithChildren } from 'react'
import { StyleSheet, View } from 'react-native'
import { ROW_ITEM_HEIGHT } from '../../layout/measures'
import { Spacing } from '../../layout/spacing'
import { Text } from '../../text/Text'

/** A field, and the caption that names its value. */
export function InputLine({ title, children }: PropsWithChildren<{ title?: string }>) {
  return (
    <View style={styles.line}>
      {children}
      {title ? (
        <Text variant="callout" color="inactive" style={styles.caption}>
          {title}
        </Text>
      ) : null}
    </View>
  )
}

/**
 * The caption takes at most 55% of the width, so that a long one cannot push the field out.
 */
const styles = StyleSheet.create({
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.Base,
    minHeight: ROW_ITEM_HEIGHT,
    marginStart: Spacing.Large,
    marginEnd: Spacing.Horizontal,
  },
  caption: { maxWidth: '55%', textAlign: 'end' },
})
