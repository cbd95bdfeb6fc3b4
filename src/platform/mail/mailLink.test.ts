/*
 * Checks the links by parsing them again, as a mail program would.
 */
import { expect, it } from 'vitest'
import { mailLink } from './mailLink'

const recipients = ['support@trenvo.example']

// The parser reads a bare "+" as a space and "&" as a separator, so both must arrive
// percent-encoded.
it('keeps subject and body as they are', () => {
  const link = new URL(mailLink({ recipients, subject: 'Idea & wish', body: 'One\nTwo + 50%' }))
  expect(Object.fromEntries(link.searchParams)).toEqual({
    subject: 'Idea & wish',
    body: 'One\nTwo + 50%',
  })
})

it('shortens a long report between the user’s words and the device', () => {
  const body = `It broke 🏋️${'🏋️ at press (app.js:1:2)\n'.repeat(500)}Pixel (14)`
  const link = mailLink({ recipients, body })
  expect(link.length).toBeLessThanOrEqual(2000)
  expect(new URL(link).searchParams.get('body')).toMatch(/^It broke .*\n…\n.*Pixel \(14\)$/s)
})
