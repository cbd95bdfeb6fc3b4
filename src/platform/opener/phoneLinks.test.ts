/*
 * Checks that call links keep only digits and a plus that stands before them, and that text links
 * escape their body.
 */
import { expect, it } from 'vitest'
import { callLink, smsLink } from './phoneLinks'

it.each([
  { name: 'a number with spaces and dashes', to: '601 100-200', link: 'tel:601100200' },
  { name: 'a country code in brackets', to: ' (+48) 601 100 200', link: 'tel:+48601100200' },
  { name: 'a plus in the middle', to: '601+100', link: 'tel:601100' },
])('$name', ({ to, link }) => {
  expect(callLink(to)).toBe(link)
})

it('keeps a body with reserved characters whole', () => {
  // Unescaped, "&" would end the body and "#" would begin a fragment.
  const link = new URL(smsLink('+48 601', 'Squats & rows?\n50% #1', '?'))
  expect(link.searchParams.get('body')).toBe('Squats & rows?\n50% #1')
  expect(smsLink('+48 601', undefined, '&')).toBe('sms:+48601')
})
