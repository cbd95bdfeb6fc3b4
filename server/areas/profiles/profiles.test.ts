import { afterAll, beforeAll, describe, expect, it } from 'vitest'
import { type Person, refusal, startTestBackend } from '../../testing/backend'

let backend: Awaited<ReturnType<typeof startTestBackend>>
const people: Record<string, Person> = {}
beforeAll(async () => {
  backend = await startTestBackend()
  for (const name of ['caller', 'anna', 'hidden.anna', 'coach']) {
    people[name] = await backend.signUp(name, name === 'coach' ? 'coach_free' : undefined)
    await people[name].user.userPut({ userName: name })
    await people[name].account.accountSettingsPublicProfilePut(!name.startsWith('hidden'))
  }
  await people.anna!.user.userPut({ displayName: 'Łucja' })
  // Somebody without a login.
  await people.coach!.coaching.trainerPost({ trainerPupilInfo: { email: 'without@example.com' } })
})
afterAll(() => backend.stop())

describe('a search', () => {
  it.each([
    { text: 'NN', found: ['anna'] },
    { text: 'łuc', found: ['anna'] },
    { text: 'lucja', found: ['anna'] },
    { text: 'hidden.ann', found: [] },
    { text: 'Hidden.Anna', found: ['hidden.anna'] },
    { text: 'hidden.anna@Example.com', found: ['hidden.anna'] },
    { text: '@example.com', found: [] },
    { text: 'caller', found: [] },
    { text: 'without@example.com', found: [] },
    { text: 'athlete', found: [] },
    { text: ' ', found: [] },
  ])('for "$text" finds $found', async ({ text, found }) => {
    const profiles = await people.caller!.profiles.profileSearchMatchGet(text)
    expect(profiles.map(({ userName }) => userName)).toEqual(found)
  })

  it('for coaches lists all without a text', async () => {
    const { profiles } = people.caller!
    const names = async (text: string) =>
      (await profiles.profileTrainersGet(text)).map(({ userName }) => userName)
    expect([await names(''), await names('ann')]).toEqual([['coach'], []])
  })
})

it('answers profiles by id and by name, and leaves unknown ones out of a batch', async () => {
  const { profiles } = people.caller!
  const { id } = people['hidden.anna']!
  const profile = await profiles.profileFindUsernameGet('HIDDEN.anna')
  expect(profile).toMatchObject({ id, workoutCount: 0, isPublicProfile: false })
  expect(profile).not.toHaveProperty('email')
  expect(await profiles.profileBatchGet([id, 'unknown'])).toEqual([profile])
  expect(await refusal(profiles.profileTargetIdGet('unknown'))).toBe('404 not_found')
})
