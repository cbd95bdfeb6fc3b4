/*
 * Holds the text helpers to tables of inputs and expected results, one table and one assertion for
 * each behaviour. The cases call pure functions, so they share no state and need no order. Rows
 * were picked for their edges: scripts without capitals, digits of other keyboards, and edits that
 * meet a changed text.
 */
import { expect, it } from 'vitest'
import {
  finderOf,
  joinTexts,
  simplifyQuery,
  toDialledNumber,
  toLatinDigits,
  toTitleCase,
} from './texts'

// "1RM" keeps its capitals because the whole text is not in capitals, and the double blank has to
// survive.
it.each([
  ['polski', 'Polski'],
  ['17 grudnia 2026', '17 Grudnia 2026'],
  ['SUPER ADMIN', 'Super Admin'],
  ['estimated 1RM', 'Estimated 1RM'],
  ['élévation  latérale', 'Élévation  Latérale'],
  ['العربية', 'العربية'],
])('writes %j as %j', (text, title) => {
  expect(toTitleCase(text)).toBe(title)
})

// A comma is left as it was typed; only other scripts' points become ".".
it.each([
  ['٦٢٫٥', '62.5'],
  ['８２．５', '82.5'],
  ['۱۹۰', '190'],
  ['62,5', '62,5'],
])('reads the digits of %j as %j', (typed, digits) => {
  expect(toLatinDigits(typed)).toBe(digits)
})

// A plus counts only before the first digit.
it.each([
  ['(+48) 601 100-200', '+48601100200'],
  ['601+100 mum', '601100'],
  ['+٤٨ ٦٠١', '+48601'],
])('dials %j as %j', (written, dialled) => {
  expect(toDialledNumber(written)).toBe(dialled)
})

it.each([
  { name: 'elsewhere only', edit: 'Shy', stored: 'Shy\nKnee', joined: 'Shy\nKnee' },
  { name: 'here only', edit: 'Bold', stored: 'Shy', joined: 'Bold' },
  { name: 'by an edit whose answer was lost', edit: 'Bold ', stored: 'Bold', joined: 'Bold' },
  { name: 'in both places', edit: 'Bold', stored: 'Quiet', joined: 'Quiet\nBold' },
  { name: 'elsewhere and emptied here', edit: '', stored: 'Quiet', joined: 'Quiet' },
  { name: 'at its end', edit: 'Shy\nTall', stored: 'Shy\nKnee', joined: 'Shy\nKnee\nTall' },
])('joins a text that was changed $name', ({ edit, stored, joined }) => {
  // In the last row the edit starts with the base and a line break, so only "Tall" is added after
  // "Shy\nKnee".
  expect(joinTexts({ base: 'Shy', edit, stored })).toBe(joined)
})

// The expected katakana is in NFD because its sound marks are split off but not removed.
it.each([
  { text: '  Łydki żurawia', plain: 'LYDKI ZURAWIA' },
  { text: 'Élévation latérale à la poulie ', plain: 'ELEVATION LATERALE A LA POULIE' },
  { text: 'Rückenstrecker für Fußgänger', plain: 'RUCKENSTRECKER FUR FUSSGANGER' },
  { text: 'السحب الأرضي', plain: 'السحب الارضي' },
  { text: 'べんちぷれす', plain: 'ベンチプレス'.normalize('NFD') },
])('simplifies "$text"', ({ text, plain }) => expect(simplifyQuery(text)).toBe(plain))

// An empty query is part of every text, so it finds all.
it.each([
  ['lydki', true],
  [' ŁYDKI ', true],
  ['', true],
  ['łydka', false],
])('a search for "%s" finds "Łydki i brzuch": %s', (typed, isFound) => {
  expect(finderOf(typed)('Łydki i brzuch')).toBe(isFound)
})
