import { useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import { useLocalize } from '#/localization/LocalizationContext'
import { app } from '#/platform/app'
import { Spacing } from '../../layout/spacing'
import { useIsTight } from '../../layout/useIsTight'
import {
  type DateParts,
  type DateTimePickerProps,
  type DateUnit,
  hold,
  turnDate,
  typableValuesOf,
  unitsInOrder,
  valuesOf,
} from './dateColumns'
import { Wheel } from './Wheel'

const names = {
  year: 'time.parts.year',
  month: 'time.parts.month',
  date: 'time.parts.day',
  hour: 'time.parts.hour',
  minute: 'time.parts.minute',
} as const

/** A wheel for each part of a date or a time, which offers only what lies within the bounds. */
export function DateTimePicker({ value, mode, onChange, ...bounds }: DateTimePickerProps) {
  const { t, moment } = useLocalize()
  const shown = moment(value)
  // While a day is typed, the date may have to stop at the latest moment for a while.
  const held = useRef<DateParts>({ hour: value.getHours(), minute: value.getMinutes() })
  const day = mode === 'time' ? [] : unitsInOrder(moment.Ls[moment.locale()]?.formats.L)
  // A whole month's name would leave no room for the year.
  const isTight = useIsTight()
  // A clock reads from left to right in every language.
  const clock: DateUnit[] = app.isRTL() ? ['minute', 'hour'] : ['hour', 'minute']

  function labelOf(unit: DateUnit, number: number) {
    if (unit === 'month') {
      return shown.month(number).format(mode === 'date' && !isTight ? 'MMMM' : 'MMM')
    }
    return String(number).padStart(unit === 'date' ? 1 : 2, '0')
  }

  const itemOf = (unit: DateUnit) => (number: number) => ({
    value: number,
    label: labelOf(unit, number),
    digits: unit === 'month' ? String(number + 1) : undefined,
  })

  function turn(unit: DateUnit, number: number) {
    const turned = turnDate(value, unit, number, bounds, held.current)
    held.current = hold(held.current, unit, number, turned)
    onChange(turned)
  }

  return (
    <View style={[styles.wheels, mode === 'time' && styles.narrow, isTight && styles.tight]}>
      {[...day, ...(mode === 'date' ? [] : clock)].map((unit) => (
        <Wheel
          key={unit}
          aria-label={t(names[unit])}
          items={valuesOf(unit, value, bounds).map(itemOf(unit))}
          typable={typableValuesOf(unit)?.map(itemOf(unit))}
          value={shown.get(unit)}
          onChange={(number) => turn(unit, number)}
          style={{ flex: isTight ? Math.min(widths[unit], widths.year) : widths[unit] }}
        />
      ))}
    </View>
  )
}

const widths = { date: 1, month: 2, year: 1.4, hour: 1, minute: 1 }

const styles = StyleSheet.create({
  wheels: {
    flexDirection: 'row',
    alignSelf: 'center',
    gap: 4,
    width: '100%',
    maxWidth: 440,
    padding: Spacing.Horizontal,
  },
  narrow: { maxWidth: 220 },
  tight: { paddingHorizontal: 0 },
})
