/*
 * Renders a workout's name and the localized date it started on, as a row that can be pressed if
 * it has somewhere to lead.
 */
import { View } from 'react-native'
import type { WorkoutDto } from '#/api'
import { useLocalize } from '#/localization/LocalizationContext'
import {
  createStyleSheet,
  NavigationArrowIcon,
  Spacing,
  Text,
  ThemedTouchable,
  useStyles,
} from '#/ui'

/** Stays above a workout's sets while they scroll. */
export function WorkoutTitle({ workout, onPress }: { workout: WorkoutDto; onPress?: () => void }) {
  const { moment } = useLocalize()
  const styles = useStyles(themed)
  // Without onPress the row is disabled and has no arrow, which is how the chart screen shows a
  // pupil's workouts.
  return (
    <ThemedTouchable disabled={!onPress} onPress={onPress} style={styles.row}>
      <View style={styles.texts}>
        <Text variant="headline" numberOfLines={1}>
          {workout.name}
        </Text>
        <Text variant="footnote" color="inactive">
          {moment(workout.startedAt).format('LL')}
        </Text>
      </View>
      {onPress && <NavigationArrowIcon />}
    </ThemedTouchable>
  )
}

/**
 * The background covers the sets that scroll beneath the row, and flex: 1 leaves the arrow its
 * room beside a long name.
 */
const themed = createStyleSheet((colors) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: Spacing.Base,
    paddingHorizontal: Spacing.Horizontal,
    backgroundColor: colors.Background,
  },
  texts: { flex: 1 },
}))
