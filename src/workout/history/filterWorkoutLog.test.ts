/*
 * Runs queries against three workouts and compares the joined ids of the matches, which also fixes
 * their order.
 */
import { beforeAll, expect, it } from 'vitest'
import { i18nInit } from '#/localization/i18n'
import { filterWorkoutLog } from './filterWorkoutLog'
import { testWorkout } from './testWorkout'

/**
 * Only a and c belong to a routine. The accented letters of b must be found by the plain "legs"
 * and "lyd".
 */
const history = [
  testWorkout({ id: 'a', name: 'Heavy legs', routineId: 'r' }),
  testWorkout({ id: 'b', name: 'Łydki légs' }),
  testWorkout({ id: 'c', name: 'Push', routineId: 'r' }),
]

beforeAll(i18nInit)

it.each([
  { query: '  ', ids: 'abc' },
  { query: 'legs', ids: 'ab' },
  { query: 'legs  lyd', ids: 'b' },
  { query: 'routine', ids: 'ac' },
  { query: 'legs Routine', ids: 'a' },
  { query: 'pull', ids: '' },
])('finds "$ids" for "$query"', ({ query, ids }) => {
  const { data, noQueryData } = filterWorkoutLog(history, query)
  expect(data.map(({ id }) => id).join('')).toBe(ids)
  expect(noQueryData).toBe(ids === '')
})
