import type { ComponentProps, Ref } from 'react'
import { useLocalize } from '#/localization/LocalizationContext'
import { isIOS } from '#/platform/flags'
import { BottomSheet, type SheetHandle } from '#/ui/components/sheets/BottomSheet'
import { KeyboardRestPicker } from './KeyboardRestPicker'

interface Props extends ComponentProps<typeof KeyboardRestPicker> {
  ref: Ref<SheetHandle>
  onClose?: () => void
}

/** Every choice counts at once: there is nothing to confirm. */
export function RestTimePickerSheet({ ref, onClose, ...wheel }: Props) {
  const { t } = useLocalize()
  return (
    <BottomSheet
      ref={ref}
      headerOptions={{ title: t('workout.rest_time') }}
      // A pull on the system's wheel must not take the sheet along.
      enableContentPanningGesture={!isIOS}
      onClose={onClose}
    >
      <KeyboardRestPicker {...wheel} />
    </BottomSheet>
  )
}
