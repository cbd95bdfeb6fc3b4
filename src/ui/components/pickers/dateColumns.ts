import dayjs, { type Dayjs } from 'dayjs'
import { clamp } from '#/utils/clamp'

export type DateMode = 'date' | 'time' | 'datetime'
export type DateUnit = 'year' | 'month' | 'date' | 'hour' | 'minute'

export type DateParts = Partial<Record<DateUnit, number | undefined>>

export interface DateBounds {
  minimumDate?: Date
  maximumDate?: Date
}

export interface DateTimePickerProps extends DateBounds {
  value: Date
  mode: DateMode
  onChange: (date: Date) => void
}

/** How far the years reach where nothing bounds them. */
const FIRST_YEAR = 1900
const YEARS_AHEAD = 50

export function clampDate(date: Date, { minimumDate, maximumDate }: DateBounds): Date {
  if (minimumDate && date < minimumDate) return minimumDate
  return maximumDate && date > maximumDate ? maximumDate : date
}

function rangeOf(unit: DateUnit, date: Dayjs, { minimumDate, maximumDate }: DateBounds) {
  if (unit !== 'year') {
    const last = { month: 11, date: date.daysInMonth(), hour: 23, minute: 59 }[unit]
    return [unit === 'date' ? 1 : 0, last] as const
  }
  const lastYear = Math.max(date.year(), dayjs().year() + YEARS_AHEAD)
  return [minimumDate?.getFullYear() ?? FIRST_YEAR, maximumDate?.getFullYear() ?? lastYear] as const
}

/** The values that one wheel offers while the others stand at `date`. */
export function valuesOf(unit: DateUnit, date: Date, bounds: DateBounds): number[] {
  const { minimumDate, maximumDate } = bounds
  const shown = dayjs(date)
  const [first, last] = rangeOf(unit, shown, bounds)
  return Array.from({ length: last - first + 1 }, (_, index) => first + index).filter((value) => {
    const turned = shown.set(unit, value)
    const isEarly = minimumDate && turned.isBefore(minimumDate, unit)
    const isLate = maximumDate && turned.isAfter(maximumDate, unit)
    return !isEarly && !isLate
  })
}

/** What can be typed on a wheel, if that is more: a day may come before the month that has it. */
export const typableValuesOf = (unit: DateUnit) =>
  unit === 'year' ? undefined : valuesOf(unit, new Date(2000, 0), {})

/** The date after one wheel was turned. What is held counts as soon as it fits. */
export function turnDate(
  date: Date,
  unit: DateUnit,
  value: number,
  bounds: DateBounds,
  held: DateParts = {},
): Date {
  const meant = withParts(date, { ...held, [unit]: value })
  if (clampDate(meant, bounds) === meant) return meant
  const offered = valuesOf(unit, date, bounds)
  const nearest = clamp(value, offered[0] ?? value, offered.at(-1) ?? value)
  return clampDate(withParts(date, { [unit]: nearest }), bounds)
}

/**
 * What the date may still lack: a day, until its month and its year are chosen, and a month that was typed
 * before its year.
 */
export function hold(held: DateParts, unit: DateUnit, value: number, turned: Date): DateParts {
  const isMet = unit !== 'date' && dayjs(turned).get(unit) === value
  return { ...held, [unit]: isMet ? undefined : value }
}

/** A day that the month lacks becomes its last. */
function withParts(date: Date, { date: day = date.getDate(), ...others }: DateParts) {
  let turned = dayjs(date).date(1)
  for (const [unit, value] of Object.entries(others)) {
    if (value !== undefined) turned = turned.set(unit as DateUnit, value)
  }
  return turned.date(Math.min(day, turned.daysInMonth())).toDate()
}

/** Day, month and year in the order of a pattern such as "DD/MM/YYYY". */
export function unitsInOrder(pattern = 'DD/MM/YYYY'): DateUnit[] {
  const places = {
    date: pattern.indexOf('D'),
    month: pattern.indexOf('M'),
    year: pattern.indexOf('Y'),
  }
  const units: (keyof typeof places)[] = ['date', 'month', 'year']
  return units.sort((a, b) => places[a] - places[b])
}
