import { i18n } from '#/localization/i18n'
import { twoDigits } from './timeMask'

/** "45min", "1hr 30min"; whole hours end with a blank, as "2hrs ". */
export function displayDuration(minutes: number): string {
  const total = Math.round(minutes)
  const hours = Math.floor(total / 60)
  const minutesText = `${total % 60}${i18n.t('time.min')}`
  if (hours === 0) return minutesText
  const hoursText = `${hours}${i18n.t(hours === 1 ? 'time.hr' : 'time.hrs')} `
  return total % 60 ? hoursText + minutesText : hoursText
}

/** "05 min", "75 min" */
export function displayDurationInMinutes(millis: number): string {
  return `${twoDigits(wholeMinutes(millis))} ${i18n.t('time.min')}`
}

/** "01:05" for an hour and five minutes. */
export function displayDurationMinutes(millis: number): string {
  const minutes = wholeMinutes(millis)
  return `${sign(millis)}${twoDigits(Math.floor(minutes / 60))}:${twoDigits(minutes % 60)}`
}

/** "1:05", "1:02:05". A countdown reads 0:00 in its last second and -0:01 right after its end. */
export function displayDurationSeconds(millis: number): string {
  const total = Math.abs(Math.floor(millis / 1000))
  const hours = Math.floor(total / 3600)
  const minutes = Math.floor(total / 60) % 60
  const clock = hours ? `${hours}:${twoDigits(minutes)}` : minutes
  return `${sign(millis)}${clock}:${twoDigits(total % 60)}`
}

/** "1 hour and 30 minutes"; whole hours end with a blank. */
export function displayFullSummaryDuration(minutes: number): string {
  const hours = Math.trunc(minutes / 60)
  const left = Math.floor(minutes % 60)
  const hoursText = `${hours} ${i18n.t('units.time.hours', { count: hours }).toLowerCase()} `
  const minutesText = `${left} ${i18n.t('units.time.minutes', { count: left })}`
  if (hours === 0) return minutesText
  return left === 0 ? hoursText : `${hoursText}${i18n.t('common.and')} ${minutesText}`
}

const wholeMinutes = (millis: number) => Math.floor(Math.abs(millis) / 60_000)
const sign = (millis: number) => (millis < 0 ? '-' : '')
