/*
 * Checks how flatListOf places workouts at the very edges of a month, and that the same month of
 * another year stays apart.
 */
import { expect, it } from 'vitest'
import { testWorkout } from '#/workout/history/testWorkout'
import { flatListOf, isMonth } from './months'

it('gathers a month where it is first met, to the millisecond of local time', () => {
  // Date counts months from 0, so 2 is March.
  const march = new Date(2026, 2).getTime()
  const starts = {
    first: march,
    february: march - 1,
    last: new Date(2026, 3).getTime() - 1,
    april: new Date(2026, 3).getTime(),
    yearBefore: new Date(2025, 2).getTime(),
  }
  const { entries, stickyIndices } = flatListOf(
    Object.entries(starts).map(([id, startedAt]) => testWorkout({ id, startedAt })),
  )
  // Headings become their number of workouts.
  const shown = entries.map((entry) => (isMonth(entry) ? entry.data.length : entry.id))
  expect(shown).toEqual([2, 'first', 'last', 1, 'february', 1, 'april', 1, 'yearBefore'])
  // Two workouts follow the first heading, which puts the next at 3.
  expect(stickyIndices).toEqual([0, 3, 5, 7])
})
