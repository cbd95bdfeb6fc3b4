import { useRef, useState } from 'react'
import { BottomSheetBase, type SheetControls } from '../sheets/BottomSheetBase'
import { DateTimePicker } from './DateTimePicker'
import { clampDate, type DateBounds, type DateMode } from './dateColumns'

interface Props extends DateBounds {
  visible: boolean
  title?: string
  mode?: DateMode
  /** In milliseconds. Without it the wheels start at the present. */
  value?: number
  onChange?: (date: Date) => void
  onClose?: () => void
}

export function SheetDateTimePicker({ visible, ...rest }: Props) {
  return visible ? <OpenSheet {...rest} /> : null
}

function OpenSheet({
  title,
  mode = 'date',
  value,
  onChange,
  onClose,
  ...bounds
}: Omit<Props, 'visible'>) {
  const sheet = useRef<SheetControls>(null)
  // Kept here, because an owner may take the date only when the sheet closes.
  const [date, setDate] = useState(() => clampDate(new Date(value ?? Date.now()), bounds))

  function change(turned: Date) {
    setDate(turned)
    onChange?.(turned)
  }

  function done() {
    // Without a value, or with one out of bounds, the date at which the wheels start is news as well.
    if (date.getTime() !== value) onChange?.(date)
    sheet.current?.close()
  }

  return (
    <BottomSheetBase
      ref={sheet}
      headerOptions={{ title, onSubmit: done }}
      enableContentPanningGesture={false}
      onClose={onClose}
    >
      <DateTimePicker {...bounds} mode={mode} value={date} onChange={change} />
    </BottomSheetBase>
  )
}
