import { expect, it } from 'vitest'
import { toTitleCase } from './texts'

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
