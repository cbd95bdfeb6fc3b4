/*
 * Draws the two cells in which a test result is typed, and the estimate beside them once there is
 * one. The entry keeps its weight in kilograms whatever the lifter's unit, so the weight is
 * converted on the way into the cell and back on the way out. Nothing is stored here: each change
 * goes up through onChange, and the parent returns the new entry and estimate.
 */
import { StyleSheet, View } from 'react-native'
import { WorkoutInput, type WorkoutInputProps } from '#/features/keyboard/cells/WorkoutInput'
import { useLocalize } from '#/localization/LocalizationContext'
import { Spacing, Text } from '#/ui'
import { typedKilos, weightIn } from '#/workout/arithmetic/typedWeight'
import { useUnits } from '#/workout/arithmetic/useUnits'
import type { Entry } from './entries'

export interface ProgressInputsProps {
  index: number
  entry: Entry
  /** In kilograms; 0 while the entry is incomplete, or a pull-up's lifter of unknown weight. */
  oneRepMax: number
  /**
   * Gets just the field that changed, so the receiver has to merge it into the entry.
   */
  onChange: (values: Partial<Entry>) => void
}

export function ProgressInputs({ index, entry, oneRepMax, onChange }: ProgressInputsProps) {
  const { t } = useLocalize()
  const { unit, units, printRepMax } = useUnits()
  // A test has one set per exercise, so the set index stays 0 and the cells differ by exercise and
  // input index.
  const place = { exerciseIndex: index, setIndex: 0 }
  // Cleared weight text is passed on as it is and not converted, so an emptied cell does not turn
  // into a number.
  return (
    <View style={styles.row}>
      <Field
        {...place}
        inputIndex={0}
        label={t('exercise.reps')}
        keyboardType="number-pad"
        placeholder="0-12"
        value={entry.reps}
        onChangeValue={(reps) => onChange({ reps })}
      />
      <Field
        {...place}
        inputIndex={1}
        label={t('exercise.weight')}
        keyboardType="numeric"
        unit={units}
        placeholder={units}
        value={weightIn(unit, entry.weight)}
        onChangeValue={(text) => onChange({ weight: text && typedKilos(unit, text) })}
      />
      {oneRepMax > 0 && (
        <Text tabular variant="headline" color="inactive" style={styles.estimate}>
          {`~ 1RM ${printRepMax(oneRepMax)}${units}`}
        </Text>
      )}
    </View>
  )
}

/**
 * The caption is hidden from screen readers, because the input gets the same label itself.
 */
function Field(input: WorkoutInputProps) {
  return (
    <View style={styles.field}>
      <Text aria-hidden variant="caption1" weight="600" color="inactive">
        {input.label.toUpperCase()}
      </Text>
      <WorkoutInput {...input} isSecondary minWidth={72} style={styles.cell} />
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-end', gap: Spacing.Base },
  field: { gap: 4 },
  cell: { minHeight: 44 },
  estimate: { flex: 1, marginBottom: 11, textAlign: 'center', writingDirection: 'ltr' },
})
