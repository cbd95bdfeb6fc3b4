/*
 * Checks the order and the search of a coach's list of pupils against four relations. Results are
 * compared as pupil ids in one string, which shows both who is there and in which order.
 */
import { expect, it } from 'vitest'
import { filterPupils, sortPupils } from './pupilList'
import { testRelation } from './testRelation'

const coops = [
  testRelation(
    'luk',
    { invitedAt: '2026-03-01T00:00:00Z', pupilName: 'Aaron' },
    { displayName: 'Łukasz Nowak', phoneNumber: '+48 600 700' },
  ),
  testRelation(
    'jo',
    { invitedAt: '2026-01-01T00:00:00Z', contactDate: '2026-04-01T00:00:00Z' },
    { displayName: 'José Marín', email: 'jm@example.com' },
  ),
  testRelation('zoe', { invitedAt: '2026-02-01T00:00:00Z' }),
  testRelation('kim', { invitationStatus: 'InvitationSent' }),
]
const ids = (list: typeof coops) => list.map(({ pupilId }) => pupilId).join(' ')

// By contact, jo leads with April, while luk and zoe have no contact date and count by their
// invitations in March and February. By name, luk is first, because the coach's "Aaron" goes
// before "Łukasz Nowak".
it.each([
  ['contactDate', 'desc', 'jo luk zoe kim'],
  ['invitationDate', 'desc', 'luk zoe jo kim'],
  ['displayName', 'asc', 'luk jo kim zoe'],
  ['unknown', 'unknown', 'luk zoe jo kim'],
])('sorts by %s, %s', (sortKey, sortOrder, expected) => {
  expect(ids(sortPupils(coops, { sortKey, sortOrder }))).toBe(expected)
})

it.each([
  ['a blank query keeps the whole group', '  ', 'luk jo zoe'],
  ['the stroke is left out', 'lukasz', 'luk'],
  ['every word counts, in any order, without accents', 'MARIN  jose', 'jo'],
  ['one word of each of two pupils', 'jose nowak', ''],
  ["the coach's own name for the pupil", 'aar', 'luk'],
  ['digits of a phone number', '600', 'luk'],
  ['an address', 'jm@', 'jo'],
  ['missing details are no text', 'undefined', ''],
  ['somebody of another group', 'kim', ''],
])('search: %s', (_, query, expected) => {
  // The group is the same for all rows, so kim, who is only invited, can't be found even by id.
  expect(ids(filterPupils(coops, query, 'InvitationAccepted'))).toBe(expected)
})
