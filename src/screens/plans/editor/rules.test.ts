/*
 * Checks three pure parts of the plan editor: which problem of a draft is found first, whether a
 * draft counts as changed against its plan, and how sets are written out as text. The drafts are
 * made through the same mapping from a DTO that gives the editor its state, so these tests also
 * depend on that mapping.
 */
import { expect, it } from 'vitest'
import { type SetUnit, type WorkoutProgramDto, WorkoutProgramDtoFromJSON } from '#/api'
import { en } from '#/localization/dictionaries/en'
import { i18n } from '#/localization/i18n'
import { testBlocks, testPlanRow } from '#/workout/plans/testPlan'
import { mapWorkoutProgramDtoToState } from '#/workout/wire/planMapping'
import { findProblem } from './planProblem'
import { prettyPrintSets } from './structure/prettyPrintSets'
import { matchesPlan } from './useDiscardQuestion'

// The expected texts are English, so the dictionary is set before any case runs.
i18n.dictionary = en

/** The third day of each has a range that ends before it begins. */
function draftOf(shape: number[][], name: Record<string, string> = { de: 'Kraft' }) {
  // Days are counted through the whole plan, not per week: in [[1], [2]] the third day is the
  // second one of block 1, hence workoutIndex 1 in the expected place.
  const blocks = testBlocks(shape, (day) => [
    testPlanRow('x', 1, { minReps: 10, maxReps: day === 3 ? 8 : 10 }),
  ])
  return mapWorkoutProgramDtoToState({ name, blocks } as WorkoutProgramDto).workoutPlan
}

// Each number is the count of days in a week, and each inner array is a block. The plan [[3, 0]]
// has both a bad range on its third day and an empty second week, and shows that the week is
// reported first. The match is partial, so fields left out here, such as the block itself, are not
// compared.
it.each([
  [draftOf([], {}), { kind: 'noName' }],
  [draftOf([]), { kind: 'noBlock' }],
  [draftOf([[]]), { kind: 'emptyBlock', isAll: true }],
  [draftOf([[0]]), { kind: 'emptyWeek', isAll: true }],
  [draftOf([[0], []]), { kind: 'emptyBlock', blockIndex: 1, isAll: false }],
  [draftOf([[3, 0]]), { kind: 'emptyWeek', at: { weekIndex: 1 }, isAll: false }],
  [draftOf([[1], [2]]), { kind: 'invalidRange', at: { blockIndex: 1, workoutIndex: 1 } }],
])('draft %# is stopped by its first problem', (draft, problem) => {
  expect(findProblem(draft)).toMatchObject(problem)
})

it('a draft from the stored plan has no changes to discard once the plan was fetched anew', () => {
  const blocks = testBlocks([[1]], () => [testPlanRow('x', 1)])
  const json = { name: {}, advancementLevels: [], workoutTypes: [], workoutGoals: [], blocks }
  const fetched = WorkoutProgramDtoFromJSON(json)
  // The trip through JSON drops undefined fields and turns the DTO into plain data, so the
  // comparison has to hold between two objects of different make.
  const { workoutPlan } = mapWorkoutProgramDtoToState(JSON.parse(JSON.stringify(fetched)))
  expect(matchesPlan(workoutPlan, fetched)).toBe(true)
  expect(matchesPlan({ ...workoutPlan, name: { en: 'Push' } }, fetched)).toBe(false)
})

// Equal ends collapse to one number, and a missing upper end reads as AMRAP for reps but as a
// single time for TIME. Times are in milliseconds, so 30_000 reads 00:30. The weight is stored in
// kilograms: 20.4117 times about 2.2046 gives 45 lb.
it.each([
  ['REPS', { minReps: 8, maxReps: 10, goalPercent: '8' }, 'RPE', '8-10 RPE 8'],
  ['REPS', { minReps: 5, maxReps: 5, goalPercent: '80' }, 'ONE_RM', '5 1RM 80%'],
  ['REPS', { minReps: 8, goalPercent: '0' }, 'RIR', '8 - AMRAP RIR 0'],
  ['REPS', { maxReps: 12, additionalWeight: '20.4117' }, undefined, '12 × 45lb'],
  ['REPS', {}, 'RIR', '0'],
  ['TIME', { minReps: 30_000, maxReps: 60_000 }, 'RIR', '00:30-01:00'],
  ['TIME', { minReps: 60_000 }, 'RIR', '01:00'],
] as const)('%s %j under %s reads "%s"', (unit, set, indicator, text) => {
  const units: SetUnit[] = ['WEIGHT', unit]
  expect(prettyPrintSets({ units, sets: [set] }, 'LB', indicator)).toBe(text)
})
