/*
 * Draws the title of a list section, larger and bolder when it is a letter of the alphabetical
 * order. The heading role lets screen readers move from section to section.
 */
import { View } from 'react-native'
import { createStyleSheet, readableWidth, Spacing, Text, useStyles } from '#/ui'

/** Opaque and as wide as the rows, for when it sticks above them. */
export function SectionTitle({ title, isLetter }: { title: string; isLetter: boolean }) {
  const styles = useStyles(themed)
  return (
    <View style={[readableWidth, styles.section]}>
      <Text
        role="heading"
        aria-level={2}
        size={isLetter ? 24 : 20}
        weight={isLetter ? 'bold' : '600'}
        style={styles.title}
      >
        {title}
      </Text>
    </View>
  )
}

const themed = createStyleSheet((colors) => ({
  section: {
    paddingTop: 10,
    paddingBottom: 6,
    paddingHorizontal: Spacing.Horizontal,
    backgroundColor: colors.Background,
  },
  title: { textAlign: 'end' },
}))
