import dayjs, { type Dayjs } from 'dayjs'

export type DateMode = 'date' | 'time' | 'datetime'
export type DateUnit = 'year' | 'month' | 'date' | 'hour' | 'minute'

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

/** The date after one wheel was turned. A day that the month lacks becomes its last. */
export const turnDate = (date: Date, unit: DateUnit, value: number, bounds: DateBounds) =>
  clampDate(dayjs(date).set(unit, value).toDate(), bounds)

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
