/*
 * Draws a small grey pill around a text, led by a timer icon when it stands for a rest.
 */
import { View } from 'react-native'
import { createStyleSheet, Radius, Text, ThemedIcon, useStyles } from '#/ui'

/** One thing that a set asks for. Without a text there is no chip. */
export function TargetChip({ text, isRest }: { text: string | undefined; isRest?: boolean }) {
  const styles = useStyles(themed)
  // Stops an empty text as well as a missing one. The style hook stays above, since React needs
  // the same hooks on each render.
  if (!text) return null
  return (
    <View style={styles.chip}>
      {isRest && <ThemedIcon type="MaterialCommunityIcons" name="timer" size={16} />}
      <Text variant="footnote" tabular>
        {text}
      </Text>
    </View>
  )
}

const themed = createStyleSheet((colors) => ({
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 3,
    paddingHorizontal: 5,
    paddingVertical: 1,
    borderRadius: Radius.Small,
    backgroundColor: colors.Gray(5),
  },
}))
