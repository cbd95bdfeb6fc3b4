/*
 * Three wheels side by side edit one weight: its whole part, its tenths and its unit. The entry's
 * text is split into two numbers, and a turn of either number wheel joins them again with a point
 * and reports the full text. The unit wheel goes straight to changeWeightUnit.
 */
import { StyleSheet } from 'react-native'
import { WeightUnit } from '#/api'
import { changeWeightUnit } from '#/auth/accountActions'
import { LeftToRight } from '#/features/pickers/LeftToRight'
import { weightPickerValues } from '#/features/pickers/MagicBodyWeightInput'
import { nearestRow } from '#/features/pickers/wheel/geometry'
import { useLocalize } from '#/localization/LocalizationContext'
import { Text } from '#/ui'
import { Wheel } from '#/ui/components/pickers/Wheel'
import type { WeightEntry } from './weightEntry'

interface Props {
  entry: WeightEntry
  onChange(text: string): void
}

const itemsOf = <Value extends string | number>(values: Value[]) =>
  values.map((value) => ({ value, label: String(value).toLowerCase() }))

export function IosWeightScrollPicker({ entry: { text, unit }, onChange }: Props) {
  const { t } = useLocalize()
  const wholes = weightPickerValues.integer[unit]
  // "75.3" gives 75 and 3, and "75" leaves the tenth at 0. Empty text gives 0 for both, as
  // Number('') is 0. The text must have one decimal at most: "75.35" would give a tenth of 35.
  const [exactWhole = 0, tenth = 0] = text.split('.').map(Number)
  // The two units' wheels don't end at the same weights.
  const whole = wholes[nearestRow(wholes, exactWhole)]
  return (
    <LeftToRight style={styles.wheels}>
      <Wheel
        aria-label={t('bodyweight.weight')}
        items={itemsOf(wholes)}
        value={whole}
        onChange={(chosen) => onChange(`${chosen}.${tenth}`)}
      />
      <Text variant="title2">,</Text>
      <Wheel
        aria-label={t('workout.keyboard.tenths')}
        items={itemsOf(weightPickerValues.decimal)}
        value={tenth}
        onChange={(chosen) => onChange(`${whole}.${chosen}`)}
      />
      <Wheel
        aria-label={t('exercise_form.unit_of_measure')}
        items={itemsOf([WeightUnit.KG, WeightUnit.LB])}
        value={unit}
        onChange={changeWeightUnit}
      />
    </LeftToRight>
  )
}

const styles = StyleSheet.create({ wheels: { flexDirection: 'row', alignItems: 'center' } })
