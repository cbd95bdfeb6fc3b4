/*
 * Checks how sets are cloned, added, copied and inserted, and how exercises join the list. Rows
 * are written as text such as "W1 N8", changed inside `produce`, and printed back in the same
 * form. Because `produce` leaves its input as it was, one list of rows can serve two changes in
 * the same test.
 */
import { produce } from 'immer'
import { expect, it } from 'vitest'
import type { ExerciseDto, SetType } from '#/api'
import {
  addExercises,
  addSet,
  cloneCurrentSet,
  copyUp,
  insertWarmup,
  type TemplateRow,
  type TemplateSet,
} from './setTemplates'

/**
 * Stands for the values a set can hold beyond the template fields, to show that copies take them
 * along and new sets lack them.
 */
interface PlannedSet extends TemplateSet {
  reps?: number
}

interface PlannedRow extends TemplateRow {
  sets: PlannedSet[]
}

/**
 * `printSets` writes the first letter of the type, so each key here has to equal the initial of
 * its value.
 */
const letters = { N: 'NORMAL', W: 'WARM_UP', D: 'DROPSET', M: 'MYO_REPS' } satisfies Record<
  string,
  SetType
>

/** "W1 N8": a warm-up set of one repetition and a normal one of eight. */
function row(key: string, sets: string, supersetStarts: boolean | null = null): PlannedRow {
  return {
    key,
    exerciseId: key,
    metric: 'REPS_DIFF',
    units: ['REPS'],
    sequence: 1,
    isSuperset: supersetStarts !== null,
    supersetStarts,
    sets: sets.split(' ').map((text, index) => ({
      key: `${key}${index}`,
      sequence: index + 1,
      type: letters[text[0] as keyof typeof letters],
      reps: Number(text.slice(1)),
    })),
  }
}

function printSets({ sets }: PlannedRow) {
  // A printed row also has to be numbered from 1 without gaps and hold no key twice, which catches
  // a clone that kept its source's key.
  expect(sets.map(({ sequence }) => sequence)).toEqual(sets.map((_, index) => index + 1))
  expect(new Set(sets.map(({ key }) => key)).size).toBe(sets.length)
  return sets.map(({ type, reps }) => `${type[0]}${reps ?? ''}`).join(' ')
}

it.each<{ name: string; sets: string; change: (rows: PlannedRow[]) => void; after: string }>([
  {
    name: 'clones a warm-up set behind the last one',
    sets: 'W1 W2 N3 N4',
    change: (rows) => cloneCurrentSet(rows, 0, 0),
    after: 'W1 W2 W1 N3 N4',
  },
  {
    name: 'clones another set to the end',
    sets: 'W1 N3 N4',
    change: (rows) => cloneCurrentSet(rows, 0, 1),
    after: 'W1 N3 N4 N3',
  },
  {
    name: 'inserts a warm-up set behind the others',
    sets: 'W1 N3',
    change: (rows) => insertWarmup(rows, 0),
    after: 'W1 W N3',
  },
  {
    name: 'inserts a warm-up set into a row of warm-ups',
    sets: 'W1 W2',
    change: (rows) => insertWarmup(rows, 0),
    after: 'W1 W2 W',
  },
  {
    name: 'adds an empty set of the last type',
    sets: 'N3 D4',
    change: (rows) => addSet(rows, 0),
    after: 'N3 D4 D',
  },
  {
    name: 'copies the values from above, but not the type',
    sets: 'N3 D4',
    change: (rows) => copyUp(rows, 0, 1),
    after: 'N3 D3',
  },
  {
    name: 'has nothing to copy above the first set',
    sets: 'N3 D4',
    change: (rows) => copyUp(rows, 0, 0),
    after: 'N3 D4',
  },
])('$name', ({ sets, change, after }) => {
  expect(produce([row('a', sets)], change).map(printSets)).toEqual([after])
})

it('gives every member of a superset its set, and other rows none', () => {
  const rows = [row('a', 'N1 N2', true), row('b', 'N3', false), row('c', 'N4')]
  // Row `b` has no set at index 1, so it gets no clone although the call names it, while `a` gets
  // a second N2.
  const cloned = produce(rows, (draft) => cloneCurrentSet(draft, 1, 1))
  expect(cloned.map(printSets)).toEqual(['N1 N2 N2', 'N3', 'N4'])
  expect(produce(rows, (draft) => addSet(draft, 1)).map(printSets)).toEqual([
    'N1 N2 N',
    'N3 N',
    'N4',
  ])
})

it('inserts exercises as plain rows with one set each', () => {
  const exercise = (id: string) =>
    ({ id, units: ['WEIGHT', 'REPS'], weightType: 'BARBELL' }) as ExerciseDto
  const rows = produce([row('a', 'N1'), row('b', 'N1')], (draft) =>
    addExercises(draft, [exercise('x'), exercise('y')], 1),
  )
  // `row` gives both rows sequence 1, so the numbers 1 to 4 come from the renumbering.
  expect(rows.map(({ exerciseId, sequence }) => `${exerciseId}${sequence}`)).toEqual([
    'a1',
    'x2',
    'y3',
    'b4',
  ])
  // Keys are random, so only predictable fields are compared.
  expect(rows[1]).toMatchObject({
    metric: 'ONE_REP_MAX',
    isSuperset: false,
    supersetStarts: null,
    sets: [{ sequence: 1, type: 'NORMAL' }],
  })
})
