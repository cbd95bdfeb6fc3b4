/*
 * Fixes which entries the coach's menu has, and in which order, for seven states of a relation.
 * The entries are joined into one string, so a missing, extra or misplaced one fails.
 */
import { expect, it } from 'vitest'
import { testRelation } from '#/state/coach/testRelation'
import { pupilMenuEntries } from './pupilMenu'

const unregistered = { passedOnboarding: false }
const declined = { invitationStatus: 'InvitationDeclined' } as const
const invited = { invitationStatus: 'InvitationSent' } as const

// Each row gives a name, the relation's fields, the pupil's fields and the expected menu. The same
// sent invitation hides addWorkout and addWeight for a registered pupil but not for an
// unregistered one.
it.each([
  [
    'running',
    {},
    { phoneNumber: '1' },
    'call sms chat assignPlan addWorkout addWeight edit archive',
  ],
  ['invited', invited, {}, 'chat assignPlan edit archive'],
  ['declined', declined, {}, 'inviteAgain chat assignPlan edit delete'],
  ['unregistered', invited, unregistered, 'link assignPlan addWorkout addWeight edit archive'],
  [
    'unregistered and declined',
    declined,
    unregistered,
    'link inviteAgain assignPlan addWorkout addWeight edit delete',
  ],
  ['archived', { isArchived: true }, unregistered, 'restore delete'],
  ['archived and declined', { isArchived: true, ...declined }, {}, 'inviteAgain restore delete'],
])('the menu of a relation that is %s', (_, fields, pupil, expected) => {
  expect(pupilMenuEntries(testRelation('ann', fields, pupil)).join(' ')).toBe(expected)
})
