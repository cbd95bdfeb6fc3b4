/*
 * Turns six exercises into flat lists of titles and exercises, and compares their order with one
 * line of text per case. Each case changes a few fields of an order by popularity. The last test
 * narrows a grouped list by a predicate, the way `searchGroups` does.
 */
import { beforeAll, expect, it } from 'vitest'
import type { ExerciseDto } from '#/api'
import { i18nInit } from '#/localization/i18n'
import { type ExerciseOrder, groupExercises, narrowGroups } from './sections'
import { testExercise } from './testExercise'

/**
 * The name doubles as the id, so that the expected lists can be read by name.
 */
const exercise = (name: string, fields: Partial<ExerciseDto>) =>
  testExercise({ id: name, translations: { en: name }, ...fields })

/**
 * The order here matches none of the expected ones. Lower-case "squat" must still stand under S
 * and before "Step-up".
 */
const exercises = [
  exercise('squat', { bodyPart: 'LEGS', usedCount: 5, exerciseMuscles: { GLUTEUS_MAXIMUS: 40 } }),
  exercise('3/4 sit-up', { bodyPart: 'ABS', weightType: 'UNWEIGHTED', usedCount: 1 }),
  exercise('Assisted dip', {
    weightType: 'ASSISTED_WEIGHT',
    usedCount: 3,
    exerciseMuscles: { CHEST_LOWER: 60, TRICEPS_LONG_HEAD: 40 },
  }),
  exercise('Bench press', {
    usedCount: 9,
    exerciseMuscles: { CHEST_LOWER: 50, CHEST_UPPER: 50 },
  }),
  exercise('Step-up', { bodyPart: 'LEGS', weightType: 'DUMBBELL', usedCount: 7 }),
  exercise('My fly', { isVerified: false, usedCount: 8, exerciseMuscles: { CHEST_LOWER: 100 } }),
]

const byPopularity: ExerciseOrder = {
  sortBy: 'popularity',
  bodyPartSubSorter: 'popularity',
  weightTypeSubSorter: 'popularity',
  muscleFilter: {},
}

beforeAll(i18nInit)

// The body part case sets the sorter of the other grouping to alphabetical, which must not matter:
// Chest runs 9, 8, 3 by use. With a muscle selected, Assisted dip (60) passes Bench press (50)
// despite 3 uses against 9, and without sections the unverified My fly comes last, though its
// share is 100.
it.each<{ name: string; order: Partial<ExerciseOrder>; list: string }>([
  {
    name: 'by popularity without sections',
    order: {},
    list: 'Bench press, My fly, Step-up, squat, Assisted dip, 3/4 sit-up',
  },
  {
    name: 'by letter, digits last',
    order: { sortBy: 'alphabetically' },
    list: '[A], Assisted dip, [B], Bench press, [M], My fly, [S], squat, Step-up, [3], 3/4 sit-up',
  },
  {
    name: 'by body part and popularity',
    order: { sortBy: 'bodyPart', weightTypeSubSorter: 'alphabetically' },
    list: '[Chest], Bench press, My fly, Assisted dip, [Legs], Step-up, squat, [Abs], 3/4 sit-up',
  },
  {
    name: 'by weight type and name, assisted weights first',
    order: { sortBy: 'weightType', weightTypeSubSorter: 'alphabetically' },
    list: '[Assisted Machine], Assisted dip, [Barbell], Bench press, My fly, squat, [Dumbbell], Step-up, [Non-Weighted], 3/4 sit-up',
  },
  {
    name: 'by the selected muscles, verified ones first',
    order: { muscleFilter: { CHEST_LOWER: 100 } },
    list: 'Assisted dip, 3/4 sit-up, Bench press, Step-up, squat, My fly',
  },
  {
    name: 'by the selected muscles within sections',
    order: { sortBy: 'bodyPart', muscleFilter: { CHEST_LOWER: 100 } },
    list: '[Chest], Assisted dip, Bench press, My fly, [Legs], Step-up, squat, [Abs], 3/4 sit-up',
  },
])('lists $name', ({ order, list }) => {
  const items = groupExercises(exercises, { ...byPopularity, ...order })
  expect(items.map((item) => (typeof item === 'string' ? `[${item}]` : item.id)).join(', ')).toBe(
    list,
  )
})

it('drops the titles of the sections that a search has emptied', () => {
  const everything = groupExercises(exercises, { ...byPopularity, sortBy: 'alphabetically' })
  const found = narrowGroups(everything, ({ id }) => id === 'squat' || id === 'Bench press')
  // S stays because of squat, although Step-up is gone; A, M and 3 have lost their only exercise.
  // `toMatchObject` compares just the ids here, but also the length of the list.
  expect(found).toMatchObject(['B', { id: 'Bench press' }, 'S', { id: 'squat' }])
})
