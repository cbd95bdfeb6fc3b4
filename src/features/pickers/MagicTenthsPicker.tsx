/*
 * Edits a number with one decimal on two wheels. Both find their place from the single `value`,
 * and each reports a complete number, joined from its own choice and the digits of the other
 * wheel. Nothing is stored here, which is why a report that is not passed back is lost to the next
 * one.
 */
import { StyleSheet } from 'react-native'
import { useLocalize } from '#/localization/LocalizationContext'
import { useTheme } from '#/ui'
import { range } from '#/utils/lists'
import { LeftToRight } from './LeftToRight'
import { nearestRow } from './wheel/geometry'
import { MagicPicker, magicPickerStyle } from './wheel/MagicPicker'

interface Props {
  label: string
  wholes: readonly number[]
  /** Every reported value has to come back here: the other wheel builds on it. */
  value: number
  onValueChange: (value: number) => void
}

export const TENTHS = range(10)

/**
 * Both ends are included: 30 and 200 give 171 numbers.
 */
export const wholeNumbers = (first: number, last: number) =>
  range(last - first + 1).map((index) => first + index)

const displayTenth = (digit: number) => `.${digit}`

/** A wheel of whole numbers beside one of tenths. */
export function MagicTenthsPicker({ label, wholes, value, onValueChange }: Props) {
  const { t } = useLocalize()
  const { Mixins } = useTheme()
  // Rounding before the split lets a tenth carry over: 72.96 becomes 730, so 73 and .0, where
  // splitting first would give 72 and ten tenths.
  const inTenths = Math.round(value * 10)
  // A number beyond the list stands at its nearest end but keeps its tenth: with wholes from 30 to
  // 200, 250.4 shows as 200.4.
  const whole = wholes[nearestRow(wholes, Math.floor(inTenths / 10))]!
  const tenth = inTenths % 10

  return (
    <LeftToRight style={[styles.row, Mixins.border.vertical]}>
      <MagicPicker
        {...magicPickerStyle.huge}
        label={label}
        items={wholes}
        value={whole}
        onChangeValue={(chosen) => onValueChange(Number(`${chosen}.${tenth}`))}
        itemStyle={styles.wholeItem}
        style={styles.whole}
      />
      <MagicPicker
        {...magicPickerStyle.huge}
        label={t('workout.keyboard.tenths')}
        items={TENTHS}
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
  whole: { marginStart: 15 },
  wholeItem: { alignItems: 'flex-end' },
  tenths: { marginStart: 30 },
})
