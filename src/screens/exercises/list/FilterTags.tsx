/*
 * Lists the active filters as a wrapping row of tags above the results. It takes no props and
 * reads the filters itself, so the list can use it as its header as it stands, and a changed
 * filter redraws it without help from the screen.
 */
import { View } from 'react-native'
import {
  createStyleSheet,
  icons,
  Radius,
  Spacing,
  Text,
  ThemedIcon,
  ThemedTouchable,
  useStyles,
} from '#/ui'
import { useActiveFilters } from './useActiveFilters'

/** A tap on a tag takes its filter away. */
export function FilterTags() {
  const filters = useActiveFilters()
  const styles = useStyles(themed)
  // Without filters nothing is drawn, as an empty row would still take up its padding above the
  // first result.
  if (filters.length === 0) return null
  return (
    <View testID="filter-tags" style={styles.tags}>
      {filters.map(({ key, label, remove }) => (
        <ThemedTouchable
          key={key}
          iosVariant="opacity"
          hitSlop={TOUCH_MARGIN}
          onPress={remove}
          style={styles.tag}
        >
          <Text variant="subhead" weight="500" style={styles.label}>
            {label}
          </Text>
          <ThemedIcon {...icons.close} size={16} />
        </ThemedTouchable>
      ))}
    </View>
  )
}

/**
 * Enlarges the touch area by 6 above and below without making the tag itself taller.
 */
const TOUCH_MARGIN = { top: 6, bottom: 6 }

const themed = createStyleSheet((colors) => ({
  tags: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: Spacing.Base,
    paddingVertical: 12,
    paddingHorizontal: Spacing.Horizontal,
  },
  tag: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    maxWidth: '100%',
    paddingVertical: 6,
    paddingHorizontal: 12,
    borderRadius: Radius.Full,
    backgroundColor: colors.Gray(4),
  },
  label: { flexShrink: 1 },
}))
