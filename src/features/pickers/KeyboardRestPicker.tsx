import { useLocalize } from '#/localization/LocalizationContext'
import { MagicRestTimePicker } from './MagicRestTimePicker'
import { displayRestTimeValue, restPickerValues } from './restTimes'

interface Props {
  /** In milliseconds. The wheel follows it. */
  value: number
  onValueChange: (millis: number) => void
}

/** The wheel of rest times: the workout keyboard's, and the one in the sheet. */
export function KeyboardRestPicker({ value, onValueChange }: Props) {
  const { t } = useLocalize()
  return (
    <MagicRestTimePicker
      label={t('workout.rest_time')}
      items={restPickerValues}
      value={value}
      displayValue={displayRestTimeValue}
      onScrollComplete={onValueChange}
    />
  )
}
