/*
 * Runs `readUserName` over a table of typed texts, one test for each row, and compares both the
 * name and the error.
 */
import { expect, it } from 'vitest'
import { readUserName } from './userNameRules'

it.each([
  { typed: 'Ann.b_9', name: 'Ann.b_9' },
  { typed: 'ann ', name: 'ann_' },
  { typed: 'ann berg', error: 'allowed_characters' },
  { typed: 'jörg', error: 'allowed_characters' },
  { typed: '..', name: '..', error: 'multiple_dots_in_a_row' },
  { typed: '.123', name: '.123', error: 'starts_with_dot' },
  { typed: 'anna.', name: 'anna.', error: 'ends_with_dot' },
  { typed: '1234', name: '1234', error: 'only_numbers' },
  { typed: 'ann', name: 'ann', error: 'min_length' },
  { typed: '', name: '', error: 'min_length' },
])('reads "$typed" as $name with the error $error', ({ typed, name, error }) => {
  // `toEqual` treats a missing key like an undefined one, so a row can leave out `name` or
  // `error`.
  expect(readUserName(typed)).toEqual({ name, error })
})
