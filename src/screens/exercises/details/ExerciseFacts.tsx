/*
 * Lays out read-only facts about one exercise in two columns of equal width, muscles on the left
 * and measurement on the right, with up to two footnotes beneath. It is drawn entirely from the
 * exercise passed in. Enum values become text through translation keys built from them, so a value
 * without an entry in its `enums` group has no proper label here.
 */
import { StyleSheet, View } from 'react-native'
import type { ExerciseDto } from '#/api'
import { toHeading } from '#/localization/heading'
import { useLocalize } from '#/localization/LocalizationContext'
import { labelled } from '#/localization/labelled'
import { toList } from '#/localization/sentence'
import { Spacing, Text } from '#/ui'
import { ExerciseUtils } from '#/workout/plans/exerciseUtils'

/** What an exercise trains, and how it is measured. */
export function ExerciseFacts({ exercise }: { exercise: ExerciseDto }) {
  // `units` is shown as translated headings joined by " x ", in the order of the array. The
  // percentage is tested by type instead of truthiness: a stored 0 prints as "0%", while null and
  // undefined print nothing.
  const { bodyPart, weightType, units, doubledVolume, weightInvolvementPercent } = exercise
  const { t } = useLocalize()
  // Without a primary muscle the first fact falls back to the broader body part, so the left
  // column has at least one entry.
  const primary = ExerciseUtils.getPrimaryMuscle(exercise)
  const secondary = ExerciseUtils.getSecondaryMuscles(exercise)
  return (
    <>
      <View style={styles.columns}>
        <View style={styles.column}>
          {primary ? (
            <Fact label={t('exercise.primary_muscle')} value={t(`enums.muscle_group.${primary}`)} />
          ) : (
            <Fact label={t('exercise.muscle_group')} value={t(`enums.body_part.${bodyPart}`)} />
          )}
          {secondary.length > 0 && (
            <Fact
              label={t('exercise_details.secondary_muscles')}
              value={toList(secondary.map((group) => t(`enums.muscle_group.${group}`)))}
            />
          )}
        </View>
        <View style={styles.column}>
          <Fact label={t('exercise.weight_type')} value={t(`enums.weight_type.${weightType}`)} />
          <Fact
            label={t('settings.units')}
            value={units.map((unit) => toHeading(t(`enums.set_units.${unit}`))).join(' x ')}
          />
        </View>
      </View>
      {doubledVolume && (
        <Text variant="footnote" color="inactive">
          {t('exercise.double_counted_volume')}
        </Text>
      )}
      {typeof weightInvolvementPercent === 'number' && (
        <Text variant="footnote" color="inactive">
          {labelled(t('bodyweight.bodyweight_involvement'), `${weightInvolvementPercent}%`)}
        </Text>
      )}
    </>
  )
}

function Fact({ label, value }: { label: string; value: string }) {
  return (
    <View>
      <Text variant="footnote" color="inactive">
        {label}
      </Text>
      <Text variant="callout" weight="600">
        {value}
      </Text>
    </View>
  )
}

const styles = StyleSheet.create({
  columns: { flexDirection: 'row', gap: Spacing.Large },
  column: { flex: 1, gap: 12 },
})
