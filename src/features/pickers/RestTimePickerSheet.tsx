import type { Ref } from 'react'
import { useLocalize } from '#/localization/LocalizationContext'
import { BottomSheet, type SheetHandle } from '#/ui/components/sheets/BottomSheet'
import { MagicRestTimePicker } from './MagicRestTimePicker'
import { displayRestTimeValue, restPickerValues } from './restTimes'

interface WheelProps {
  /** In milliseconds. The wheel follows it. */
  value: number
  onValueChange: (millis: number) => void
}

export function RestTimeWheel({ value, onValueChange }: WheelProps) {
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

interface Props extends WheelProps {
  ref: Ref<SheetHandle>
  onClose?: () => void
}

/** Every choice counts at once: there is nothing to confirm. */
export function RestTimePickerSheet({ ref, onClose, ...wheel }: Props) {
  const { t } = useLocalize()
  return (
    <BottomSheet ref={ref} headerOptions={{ title: t('workout.rest_time') }} onClose={onClose}>
      <RestTimeWheel {...wheel} />
    </BottomSheet>
  )
}
