import type { PropsWithChildren } from 'react'
import { View } from 'react-native'
import { createStyleSheet, Radius, Spacing, ThemedTouchable, useStyles } from '#/ui'

/** One entry of a history, as a card. A tap does the same as the long press that few would try. */
export function RecordRow({
  children,
  onLongPress,
}: PropsWithChildren<{ onLongPress?: () => void }>) {
  const styles = useStyles(themed)
  return (
    <View style={styles.card}>
      <ThemedTouchable
        testID="record-row"
        onPress={onLongPress}
        onLongPress={onLongPress}
        style={styles.content}
      >
        {children}
      </ThemedTouchable>
    </View>
  )
}

const themed = createStyleSheet((colors) => ({
  card: {
    ...Spacing.HorizontalSpacing,
    marginTop: Spacing.Base,
    borderRadius: Radius.Medium,
    overflow: 'hidden',
    backgroundColor: colors.Gray(6),
  },
  content: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: Spacing.Base,
    minHeight: 56,
    paddingHorizontal: Spacing.Horizontal,
    paddingVertical: 10,
    borderRadius: Radius.Medium,
  },
}))
