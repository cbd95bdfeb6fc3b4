/*
 * Checks how routines are sorted into folders under a search, and when one stops being new.
 */
import { expect, it } from 'vitest'
import { groupRoutines, isRecent } from './routineLists'
import { testRoutine } from './testRoutine'

const groups = [
  { id: 'empty', name: 'Push' },
  { id: 'gym', name: 'Gym' },
]
/**
 * No folder has the id "deleted", so Legs is listed with those in none.
 */
const routines = [
  testRoutine({ name: 'Push day', routineGroupId: 'gym' }),
  testRoutine({ name: 'Legs', routineGroupId: 'deleted' }),
  testRoutine({ name: 'Core' }),
]

// Blanks find everything but still count as a search, which hides the empty folder. Folder names
// are not searched, so "gym" finds nothing.
it.each([
  ['', 'none: Legs,Core | empty:  | gym: Push day'],
  ['  ', 'none: Legs,Core | gym: Push day'],
  [' PUSH ', 'gym: Push day'],
  ['gym', ''],
])('groups what "%s" finds', (query, expected) => {
  const sections = groupRoutines({ routines, groups }, query).map(
    (group) => `${group.id ?? 'none'}: ${group.routines.map(({ name }) => name)}`,
  )
  expect(sections.join(' | ')).toBe(expected)
})

// The very moment two months later is no longer new. From 31 December they end on 28 February.
it.each([
  ['2026-07-01T12:00', '2026-09-01T11:59', true],
  ['2026-07-01T12:00', '2026-09-01T12:00', false],
  ['2026-12-31T12:00', '2027-02-28T12:01', false],
])('a routine of %s is new on %s: %s', (created, now, isNew) => {
  expect(isRecent({ createdAt: Date.parse(created) }, Date.parse(now))).toBe(isNew)
})
