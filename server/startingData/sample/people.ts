/*
 * Describes the accounts of the sample people: a lifter with a full profile, and four beginners
 * made by one helper.
 */
import type { StartingAccount } from '../accounts'

export const lifter: StartingAccount = {
  email: 'lifter@trenvo.example',
  profile: {
    userName: 'jonas.berg',
    displayName: 'Jonas Berg',
    bio: 'Three evenings a week under the bar. Chasing a 100 kg bench.',
    gender: 'Male',
    dateBirth: '1994-09-03T00:00:00.000Z',
    height: 181,
    advancementLevel: 'INTERMEDIATE',
    preferredWorkout: 'STRENGTH',
    workoutGoals: ['BUILDING_STRENGTH', 'MORE_MUSCLES'],
  },
}

/** Named after how they stand with the coach. */
export const pupils = {
  invited: pupil('invited', 'Amira Haddad', 'Female'),
  declined: pupil('declined', 'Tomasz Nowak', 'Male'),
  asking: pupil('asking', 'Lucia Moreno', 'Female'),
  archived: pupil('archived', 'Kenji Mori', 'Male'),
}

/**
 * A function declaration, so that `pupils` can call it further up, while the module is still
 * loading.
 */
function pupil(mailbox: string, displayName: string, gender: 'Male' | 'Female'): StartingAccount {
  // Replaces the first space only, which is enough for names of two words.
  const userName = displayName.toLowerCase().replace(' ', '.')
  return {
    email: `${mailbox}@trenvo.example`,
    profile: { userName, displayName, gender, advancementLevel: 'BEGINNER' },
  }
}
