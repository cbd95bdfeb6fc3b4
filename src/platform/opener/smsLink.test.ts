/*
 * Checks that the number stays as written, spaces included, while the body survives being parsed
 * again.
 */
import { expect, it } from 'vitest'
import { smsLink } from './smsLink'

it('keeps a number as it was written down, and a body with reserved characters whole', () => {
  const link = new URL(smsLink('+48 601 100', 'Squats & rows?\n50% #1', '?'))
  expect(link.searchParams.get('body')).toBe('Squats & rows?\n50% #1')
  expect(link.pathname).toBe('+48 601 100')
})
