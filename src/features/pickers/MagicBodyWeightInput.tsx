/*
 * Sets up the tenths picker for body weight, with whole numbers from 30 to 200 for KG and from 60
 * to 436 for LB. The `key` mounts new wheels when the unit changes, instead of moving the old ones
 * onto another list.
 */
import type { WeightUnit } from '#/api'
import { useLocalize } from '#/localization/LocalizationContext'
import { MagicTenthsPicker, TENTHS, wholeNumbers } from './MagicTenthsPicker'

export const weightPickerValues = {
  integer: { KG: wholeNumbers(30, 200), LB: wholeNumbers(60, 436) },
  decimal: TENTHS,
}

interface Props {
  /** In `weightUnit`. Every reported weight has to come back here. */
  value: number
  weightUnit: WeightUnit
  onValueChange: (value: number) => void
}

export function MagicBodyWeightInput({ weightUnit, ...weight }: Props) {
  const { t } = useLocalize()
  return (
    <MagicTenthsPicker
      key={weightUnit}
      {...weight}
      label={t('bodyweight.weight')}
      wholes={weightPickerValues.integer[weightUnit]}
    />
  )
}
