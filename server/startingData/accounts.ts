/*
 * Describes an administrator and a coach, and turns such a description into an account that can
 * sign in. addAccount goes from the person with the password to the registered account, and then
 * lays the profile over it.
 */
import { register } from '../areas/account/signIn'
import { addPerson } from '../areas/identity/passwords'
import { type Account, saveAccount } from '../context/account'
import type { Context } from '../context/context'

export interface StartingAccount {
  email: string
  profile: Partial<Account>
}

export const administrator: StartingAccount = {
  email: 'admin@trenvo.example',
  profile: {
    role: 'admin',
    userName: 'trenvo',
    displayName: 'Trenvo',
    isPublicProfile: false,
  },
}

export const coach: StartingAccount = {
  email: 'coach@trenvo.example',
  profile: {
    role: 'coach_free',
    userName: 'maja.lindqvist',
    displayName: 'Maja Lindqvist',
    bio:
      'Strength coach for twenty years. I teach beginners to squat, press and pull with ' +
      'confidence, and help lifters who are stuck to get moving again.',
    gender: 'Female',
    dateBirth: '1982-04-17T00:00:00.000Z',
    advancementLevel: 'ADVANCED',
    preferredWorkout: 'STRENGTH',
    workoutGoals: ['BUILDING_STRENGTH', 'IMPROVE_HEALTH'],
    operatingMode: 'HYBRID',
    services: ['ONLINE_GUIDANCE', 'TRAINING_PLAN', 'PERSONAL_TRAINING', 'CONSULTATION'],
    cooperationPlace: 'Gothenburg',
  },
}

/** Whoever knows the password signs in at the local page for Google accounts. */
export function addAccount(
  context: Context,
  { email, profile }: StartingAccount,
  hash: string,
): Account {
  const provider = 'google'
  // The subject goes into the identity below and so ties the account to the person who holds the
  // password.
  const { subject } = addPerson(context, { provider, email, hash })
  const { issuer } = context.settings.identity[provider]
  const account = register(context, { provider, identity: { issuer, subject, email } })
  const known = { isPublicProfile: true, passedOnboarding: true }
  // What is spread later wins: the administrator's profile turns isPublicProfile back to false,
  // while the coach, whose profile leaves it out, stays public. Both count as onboarded.
  return saveAccount(context, { ...account, ...known, ...profile })
}
