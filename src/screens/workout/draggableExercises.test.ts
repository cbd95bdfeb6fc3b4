/*
 * Checks which rows are joined into one draggable item and which indexes it gets, for supersets of
 * three and two members and a single exercise.
 */
import { expect, it } from 'vitest'
import { testState } from '#/workout/state/testState'
import { getDraggableListForExercises } from './draggableExercises'

// `f` belongs to no superset and so is missing from the members.
it.each([
  { membersOnly: false, items: ['a\nb\nc 0,2', 'd\ne 3,4', 'f 5'] },
  { membersOnly: true, items: ['a 0', 'b 1', 'c 2', 'd 3', 'e 4'] },
])('lists what is dragged as one, members only: $membersOnly', ({ membersOnly, items }) => {
  const { exercises } = testState('[a -', '+b -', 'c -]', '[d -', 'e -]', 'f -').workout
  const listed = getDraggableListForExercises(exercises, membersOnly, (id) => id)
  expect(listed.map(({ name, indexes }) => `${name} ${indexes}`)).toEqual(items)
})
