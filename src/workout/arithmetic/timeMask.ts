import { type NumberOrText, readNumber } from './numbers'

/** How a time cell looks when it is empty. */
export type TimeMask = '00:00' | '0:00'

export function millisToMMSS(millis: NumberOrText, mask: TimeMask = '00:00'): string {
  const seconds = Math.floor(Math.abs(readNumber(millis) || 0) / 1000)
  const minutes = String(Math.floor(seconds / 60)).padStart(mask === '0:00' ? 1 : 2, '0')
  return `${minutes}:${twoDigits(seconds % 60)}`
}

/** Seconds may go beyond 59, and a text without a colon counts minutes. */
export function MMSSToMillis(text: string): number {
  const [minutes, seconds] = text.split(':')
  return readNumber(minutes) * 60_000 + readNumber(seconds) * 1000
}

/** The cell fills from the right, like a calculator, until its first digit is taken. */
export function addDigitToMaskInput(text: string, digit: string, mask: TimeMask = '00:00'): string {
  const digits = digitsOf(text)
  const isFull = digits.length >= sizeOf(mask) && !digits.startsWith('0')
  return isFull ? text : fillMask(digits + digit, mask)
}

export function removeDigitFromMaskInput(text: string, mask: TimeMask = '00:00'): string {
  return fillMask(digitsOf(text).slice(0, -1), mask)
}

export function twoDigits(value: number): string {
  return String(value).padStart(2, '0')
}

const digitsOf = (text: string) => text.replace(/\D/g, '')
const sizeOf = (mask: TimeMask) => mask.length - 1

function fillMask(digits: string, mask: TimeMask): string {
  const filled = digits.slice(-sizeOf(mask)).padStart(sizeOf(mask), '0')
  return `${filled.slice(0, -2)}:${filled.slice(-2)}`
}
