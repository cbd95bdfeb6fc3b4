import { useLocalize } from '#/localization/LocalizationContext'
import { isIOS } from '#/platform/flags'
import { BottomSheetBase } from '#/ui/components/sheets/BottomSheetBase'
import { MagicRestTimePicker } from './MagicRestTimePicker'

interface Props {
  visible: boolean
  /** The wheel stands on the nearest of `values`. */
  timestamp: number
  values: readonly number[]
  display: (value: number) => string
  setValue: (value: number) => void
  /** The sheet has closed: time to take `visible` back. */
  onClose: () => void
}

export function SheetDurationTimePicker(props: Props) {
  const { visible, timestamp, values, display, setValue, onClose } = props
  const { t } = useLocalize()
  if (!visible) return null
  const title = t('workout.duration_time')
  return (
    <BottomSheetBase
      headerOptions={{ title }}
      // A pull on the system's wheel must not take the sheet along.
      enableContentPanningGesture={!isIOS}
      onClose={onClose}
    >
      <MagicRestTimePicker
        label={title}
        items={values}
        value={timestamp}
        displayValue={display}
        onScrollComplete={setValue}
      />
    </BottomSheetBase>
  )
}
