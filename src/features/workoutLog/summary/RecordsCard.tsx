/*
 * Shows a card with one line for each exercise row that holds a record: its name, its awards and
 * its best set. The rows are derived from the workout passed in and the names from the exercise
 * store, so the card keeps no state of its own.
 */
import { View } from 'react-native'
import Animated, { ZoomIn } from 'react-native-reanimated'
import type { WorkoutDto } from '#/api'
import { useLocalize } from '#/localization/LocalizationContext'
import { createStyleSheet, Icon, Radius, Spacing, Text, useStyles, useTheme } from '#/ui'
import { getAwards } from '#/workout/arithmetic/counts'
import { useExerciseStore } from '#/workout/exercises/exerciseStore'
import { getExerciseName } from '#/workout/exercises/names'
import { AwardTags } from '../AwardTags'
import { describeBestSet, rowsWithRecords } from '../details/records'

/** Celebrates the records of a workout. It comes up by itself when the backend has found them. */
export function RecordsCard({ workout }: { workout: WorkoutDto }) {
  const { t } = useLocalize()
  const { colors } = useTheme()
  const styles = useStyles(themed)
  const exercises = useExerciseStore((store) => store.exercises)
  // Worked out on each render, so records that arrive with a newer workout object show up without
  // any further signal.
  const rows = rowsWithRecords(workout)
  // The hooks stand above this return because the card can go from no rows to some between two
  // renders, and React needs the same hooks in both.
  if (rows.length === 0) return null
  // As a polite live region it lets a screen reader finish its sentence before the change is read
  // out. The medal zooms in only when it mounts, so later changes to the rows do not replay it.
  return (
    <View testID="workout-records" aria-live="polite" style={styles.card}>
      <View style={styles.line}>
        <Animated.View entering={ZoomIn.duration(400)} style={styles.medal}>
          <Icon type="MaterialCommunityIcons" name="trophy" size={26} color={colors.Appearance} />
        </Animated.View>
        <Text variant="title2" role="heading" aria-level={2} style={styles.wide}>
          {t(rows.length === 1 ? 'workout.new_record' : 'workout.records')}
        </Text>
      </View>
      {rows.map((row) => (
        <View key={row.sequence} style={styles.line}>
          <View style={styles.wide}>
            <Text variant="callout" weight="600">
              {getExerciseName(exercises[row.exerciseId])}
            </Text>
            <AwardTags awards={getAwards(row)} />
          </View>
          <Text variant="headline" weight="700" color="secondary" tabular>
            {describeBestSet(row)}
          </Text>
        </View>
      ))}
    </View>
  )
}

/**
 * `wide` takes the width that the medal or the best set leaves over, which pushes the best set to
 * the end of its line.
 */
const themed = createStyleSheet((colors) => ({
  card: {
    marginHorizontal: Spacing.Horizontal,
    marginTop: Spacing.Base,
    padding: 14,
    gap: 14,
    borderRadius: Radius.Large,
    borderWidth: 1,
    borderColor: colors.SecondaryFill,
    backgroundColor: colors.Gray(6),
  },
  line: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  wide: { flex: 1, gap: 4 },
  medal: {
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: Radius.Full,
    backgroundColor: colors.SecondaryFill,
  },
}))
