import { StyleSheet } from 'react-native'
import type { WeightUnit } from '#/api'
import { useLocalize } from '#/localization/LocalizationContext'
import { useTheme } from '#/ui'
import { LeftToRight } from './LeftToRight'
import { nearestRow } from './wheel/geometry'
import { MagicPicker } from './wheel/MagicPicker'

const range = (first: number, last: number) =>
  Array.from({ length: last - first + 1 }, (_, index) => first + index)

export const weightPickerValues = {
  integer: { KG: range(30, 200), LB: range(60, 436) },
  decimal: range(0, 9),
}

interface Props {
  /** In `weightUnit`. Every reported weight has to come back here: the other wheel builds on it. */
  value: number
  weightUnit: WeightUnit
  onValueChange: (value: number) => void
}

const displayTenth = (digit: number) => `.${digit}`

export function MagicBodyWeightInput({ value, weightUnit, onValueChange }: Props) {
  const { t } = useLocalize()
  const { Mixins } = useTheme()
  const wholes = weightPickerValues.integer[weightUnit]
  const inTenths = Math.round(value * 10)
  const whole = wholes[nearestRow(wholes, Math.floor(inTenths / 10))]!
  const tenth = inTenths % 10
  const look = {
    animationVariant: 'color',
    hideDividers: true,
    itemHeight: 90,
    height: 180,
    fontStyle: styles.font,
  } as const

  return (
    <LeftToRight key={weightUnit} style={[styles.row, Mixins.border.vertical]}>
      <MagicPicker
        {...look}
        label={t('bodyweight.weight')}
        items={wholes}
        value={whole}
        onChangeValue={(chosen) => onValueChange(Number(`${chosen}.${tenth}`))}
        itemStyle={styles.wholeItem}
        style={styles.whole}
      />
      <MagicPicker
        {...look}
        label={t('workout.keyboard.tenths')}
        items={weightPickerValues.decimal}
        value={tenth}
        displayValue={displayTenth}
        onChangeValue={(chosen) => onValueChange(Number(`${whole}.${chosen}`))}
        style={styles.tenths}
      />
    </LeftToRight>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', marginHorizontal: -15 },
  font: { fontSize: 75, writingDirection: 'ltr' },
  whole: { marginStart: 15 },
  wholeItem: { alignItems: 'flex-end' },
  tenths: { marginStart: 30 },
})
