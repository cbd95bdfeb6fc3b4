import { useRef, useState } from 'react'
import { useLocalize } from '#/localization/LocalizationContext'
import type { DateBounds, DateMode } from '../pickers/dateColumns'
import { SheetDateTimePicker } from '../pickers/SheetDateTimePicker'
import { ChosenValueRow } from './ChosenValueRow'
import { NavigationRow, type NavigationRowProps } from './NavigationRow'

interface Props extends Omit<NavigationRowProps, 'value' | 'onPress'>, DateBounds {
  value?: Date | number
  mode?: DateMode
  /** On every turn of a wheel. */
  onChange?: (date: Date) => void
  /** Gets the date that was chosen since the wheels opened, if any. */
  onClose?: (date?: Date) => void
  /** Stands in the row instead of the formatted value. */
  displayedValue?: string
  rowVariant?: 'input'
  /** Of the input variant. */
  placeholder?: string
}

const formats = { date: 'L', time: 'LT', datetime: 'L LT' }

/** Shows a date or a time, and opens the wheels that change it. */
export function DatePickerRow(props: Props) {
  const { value, mode = 'date', minimumDate, maximumDate, onChange, onClose, ...others } = props
  const { displayedValue, rowVariant, ...row } = others
  const { moment } = useLocalize()
  const [isOpen, setOpen] = useState(false)
  const chosen = useRef<Date>(undefined)
  const time = value?.valueOf()
  const text = displayedValue || (time === undefined ? '' : moment(time).format(formats[mode]))
  const Shown = rowVariant === 'input' ? ChosenValueRow : NavigationRow

  function change(date: Date) {
    chosen.current = date
    onChange?.(date)
  }

  function close() {
    onClose?.(chosen.current)
    chosen.current = undefined
    setOpen(false)
  }

  return (
    <>
      <Shown {...row} value={text} onPress={() => setOpen(true)} />
      <SheetDateTimePicker
        {...{ mode, minimumDate, maximumDate }}
        visible={isOpen}
        title={row.title ?? row.placeholder}
        value={time}
        onChange={change}
        onClose={close}
      />
    </>
  )
}

DatePickerRow.displayName = 'Row.DatePicker'
