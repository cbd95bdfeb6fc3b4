/*
 * Checks which attempts WrongPasswords counts.
 */
import { expect, it } from 'vitest'
import { range } from '#/utils/lists'
import { WrongPasswords } from './wrongPasswords'

it('stops a caller who tries many addresses, and no gym that signs in', async () => {
  // The clock stands still, so no count runs out.
  const wrongPasswords = new WrongPasswords(() => 0)
  const enter = (email: string, person?: string) =>
    wrongPasswords
      .limit({ email, caller: 'gym' }, async () => person)
      .catch(({ code }: Error & { code: string }) => code)
  for (const _ of range(60)) expect(await enter('ann@example.com', 'Ann')).toBe('Ann')
  // Each address fails only once, so it is the caller's limit of 50 that is reached.
  for (const index of range(50)) expect(await enter(`${index}`)).toBe('invalid_request')
  expect(await enter('ann@example.com', 'Ann')).toBe('too_many_attempts')
})
