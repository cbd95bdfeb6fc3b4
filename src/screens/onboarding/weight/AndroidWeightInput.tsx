/*
 * Shows a kilogram/pound switch above a large decimal field. The component keeps no state of its
 * own: text and unit come from the entry, and typed text goes out through onChange. A chosen unit
 * goes to changeWeightUnit instead, so the parent sees it only when a new entry comes in.
 */
import { StyleSheet, View } from 'react-native'
import { WeightUnit } from '#/api'
import { changeWeightUnit } from '#/auth/accountActions'
import { useLocalize } from '#/localization/LocalizationContext'
import { Spacing, tabularDigits, useTheme } from '#/ui'
import { ThemedLargeInput } from '#/ui/components/pickers/ThemedLargeInput'
import { SegmentedControl } from '#/ui/components/rows/SegmentedControl'
import type { WeightEntry } from './weightEntry'

interface Props {
  /** The field has the focus from the start, so a screen reader hears only its name. */
  label: string
  entry: WeightEntry
  /**
   * Gets the field's text unparsed, so a comma or a stray letter can arrive here.
   */
  onChange(text: string): void
  onSubmit(): void
}

/**
 * Feeds both the segments and the indexOf lookup, which keeps the selected index in step with the
 * order shown.
 */
const weightUnits = [WeightUnit.KG, WeightUnit.LB]

export function AndroidWeightInput(props: Props) {
  const { label, entry, onChange, onSubmit } = props
  const { text, unit } = entry
  const { t } = useLocalize()
  const { colors } = useTheme()
  return (
    <View style={styles.form}>
      <SegmentedControl
        aria-label={t('exercise_form.unit_of_measure')}
        values={weightUnits}
        style={{ backgroundColor: colors.Gray(6) }}
        selectedIndex={weightUnits.indexOf(unit)}
        onValueChange={(chosen) => chosen !== unit && changeWeightUnit(chosen)}
      />
      <ThemedLargeInput
        aria-label={label}
        autoFocus
        inputMode="decimal"
        maxLength={6}
        placeholder={unit.toLowerCase()}
        value={text}
        onChangeText={onChange}
        onSubmitEditing={onSubmit}
        style={tabularDigits}
      />
    </View>
  )
}

const styles = StyleSheet.create({ form: { gap: Spacing.Large } })
