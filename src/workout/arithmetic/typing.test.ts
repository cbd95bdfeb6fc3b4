/*
 * Checks what cells show while somebody types and how times turn into milliseconds and back. The
 * cases cover time masks, weights, repetitions and tempos, and need neither a store nor a
 * dictionary.
 */
import { expect, it } from 'vitest'
import { normalizeTempoValue, normalizeWeightRepsValue } from './keypad'
import {
  addDigitToMaskInput,
  MMSSToMillis,
  millisToMMSS,
  removeDigitFromMaskInput,
  type TimeMask,
} from './timeMask'

it.each<{ mask: TimeMask; typed: string; shown: string[] }>([
  { mask: '00:00', typed: '13059', shown: ['00:01', '00:13', '01:30', '13:05', '13:05'] },
  { mask: '0:00', typed: '1305', shown: ['0:01', '0:13', '1:30', '1:30'] },
])('fills $mask from the right until it is full', ({ mask, typed, shown }) => {
  let text: string = mask
  // Each key works on the text that the one before has left. After 13:05 a further 9 changes
  // nothing, as four digits without a leading zero fill the mask.
  expect([...typed].map((digit) => (text = addDigitToMaskInput(text, digit, mask)))).toEqual(shown)
  expect(removeDigitFromMaskInput('', mask)).toBe(mask)
})

it('takes the last digit back', () => {
  expect(removeDigitFromMaskInput('13:05')).toBe('01:30')
})

// Minutes do not roll over into hours, so 6,000,000 ms reads 100:00, and the sign is dropped.
it.each([
  { millis: 90_000, long: '01:30', short: '1:30' },
  { millis: '725999', long: '12:05', short: '12:05' },
  { millis: 6_000_000, long: '100:00', short: '100:00' },
  { millis: -5000, long: '00:05', short: '0:05' },
  { millis: null, long: '00:00', short: '0:00' },
])('writes $millis ms as $long or $short', ({ millis, long, short }) => {
  expect([millisToMMSS(millis), millisToMMSS(millis, '0:00')]).toEqual([long, short])
})

it.each([
  ['1:30', 90_000],
  ['00:99', 99_000],
  ['5', 300_000],
  ['', 0],
])('reads the time %j as %i ms', (text, millis) => {
  expect(MMSSToMillis(text)).toBe(millis)
})

// A key that does not fit leaves the text as it was: a fourth digit before the point, a third
// after it, a second point, or one beyond maxLength.
it.each([
  { text: '0', key: '5', next: '5' },
  { text: '0', key: '.', next: '0.' },
  { text: null, key: '.', next: '0.' },
  { text: '99', key: '9', next: '999' },
  { text: '100', key: '0', next: '100' },
  { text: '999', key: '.', next: '999.' },
  { text: '12.5', key: '5', next: '12.55' },
  { text: '12.55', key: '1', next: '12.55' },
  { text: '12.5', key: '.', next: '12.5' },
  { text: '12.5', key: '5', maxLength: 4, next: '12.5' },
])('makes $next of $text and the key $key', ({ text, key, maxLength, next }) => {
  expect(normalizeWeightRepsValue(text, key, maxLength)).toBe(next)
})

it('takes four characters for a tempo', () => {
  expect([...'31X10'].reduce(normalizeTempoValue, '')).toBe('31X1')
})
