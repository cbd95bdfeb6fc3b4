/*
 * Runs the two plan editor stores through their actions and checks the drafts that result. Before
 * each test the edit store gets a saved plan of two blocks with the days a to e, and `first`
 * points to its first exercise. Most structural checks compare an outline made of the day names.
 * The last tests turn to the store for new plans, its stored snapshot and what happens to it when
 * the user changes.
 */
import { beforeEach, expect, it, vi } from 'vitest'
import type { ExerciseDto, WorkoutProgramDto, WorkoutProgramExerciseDto } from '#/api'
import { storage } from '#/platform/storage'
import type { WorkoutPlanDraftDay } from '#/workout/plans/draft'
import { testBlocks, testPlanRow } from '#/workout/plans/testPlan'
import type { CurrentWorkout } from '#/workout/state/types'
import { plan as planCommand } from '../../../../server/testing/fixtures'
import { losesIntensity } from './detailEdits'
import { newPlan, useEditWorkoutProgramStore, useNewWorkoutProgramStore } from './draftStores'
import { allDays, allWeeks, dayAt, exerciseAt } from './places'

/**
 * Called anew each time, because an edit replaces the state and an older result would still show
 * the old plan.
 */
const editor = useEditWorkoutProgramStore.getState
const draft = () => editor().workoutPlan
const first = { blockIndex: 0, weekIndex: 0, workoutIndex: 0, exerciseIndex: 0 }
const firstSet = () => exerciseAt(draft(), first)?.sets[0]
const library = (id: string, units = ['WEIGHT', 'REPS']) => ({ id, units }) as ExerciseDto

/** The days are named a, b, c … */
function saved(shape: number[][], rows: WorkoutProgramExerciseDto[] = [testPlanRow('x', 2)]) {
  const blocks = testBlocks(shape, () => rows)
  for (const day of blocks.flatMap(({ weeks }) => weeks).flatMap(({ days }) => days)) {
    // The first day becomes a (96 + 1 = 97), the fifth e.
    day.name = String.fromCharCode(96 + day.sequence)
  }
  const own = { id: 'plan', workoutProgramFolderId: 'folder', isFeatured: true }
  return { ...planCommand({ blocks }), ...own } as WorkoutProgramDto
}
const load = (...plan: Parameters<typeof saved>) => editor().loadWorkoutProgramDto(saved(...plan))

/** "ab c | -" is a block of two weeks, then a block whose one week is empty. */
const outline = () =>
  draft()
    .blocks.map(({ weeks }) =>
      weeks.map(({ days }) => days.map(({ name }) => name).join('') || '-'),
    )
    .map((weeks) => weeks.join(' '))
    .join(' | ')

/**
 * Reuses the rows of the first day, keys included, so where that day stays in the plan, a
 * generated day that didn't renew them would show up as duplicates.
 */
const unit = (name: string) => ({ name, exercises: dayAt(draft(), first)!.exercises })
const order = (...indexes: number[]) => indexes.map((index) => ({ index }))

beforeEach(() => load([[3, 1], [1]]))

// Each case is the expected outline and the edit that leads to it from "abc d | e". The edits are
// functions because the table is built before `beforeEach` has loaded a plan. For "b dca | e", the
// days at 2 and 0 leave the first week in the order ticked, c then a, and go behind d.
it.each<[string, () => unknown]>([
  ['abc d | e | -', () => editor().addBlock()],
  ['abc d | e | abc d', () => editor().addBlock(draft().blocks[0])],
  ['e | abc d', () => editor().reorderBlocks(order(1, 0))],
  ['e', () => editor().removeBlock(0)],
  [' | e d abc', () => editor().moveWeeksToBlock({ from: 0, to: 1, indexes: [1, 0] })],
  ['d abc | e', () => editor().moveWeeksToBlock({ from: 0, to: 0, indexes: [0] })],
  ['abc d abc | e', () => editor().addWeek(0, draft().blocks[0]?.weeks[0])],
  ['d abc | e', () => editor().reorderWeeks(0, order(1, 0))],
  ['d | e', () => editor().removeWeek(first)],
  ['b dca | e', () => editor().moveDaysToWeek(0, { from: 0, to: 1, indexes: [2, 0] })],
  ['cba d | e', () => editor().moveDaysToWeek(0, { from: 0, to: 0, indexes: [1, 0] })],
  ['bca d | e', () => editor().reorderWorkouts(first, { from: 0, to: 2 })],
  ['abca d | e', () => editor().cloneWorkout(first)],
  ['abce d | e', () => editor().addWorkout(first, allDays(draft())[4])],
  ['abc d g | e', () => editor().generateMicrocycle([unit('g')], { blockIndex: 0, weekIndex: 2 })],
  ['g | e', () => editor().generateMicrocycle([unit('g')], { blockIndex: 1, weekIndex: null })],
  ['abc d | e | g', () => editor().generateMesocycle([{ units: [unit('g')] }], { blockIndex: 2 })],
  [
    'abc d | e | g',
    () => {
      // The added block holds one week without days, so the mesocycle meant for index 3 replaces
      // it at index 2.
      editor().addBlock()
      editor().generateMesocycle([{ units: [unit('g')] }], { blockIndex: 3 })
    },
  ],
])('edit %# leaves "%s", numbered through and with no key twice', (expected, edit) => {
  edit()
  expect(outline()).toBe(expected)
  const days = allDays(draft())
  for (const list of [draft().blocks, allWeeks(draft()), days]) {
    expect(list.map(({ sequence }) => sequence)).toEqual(list.map((_, index) => index + 1))
  }
  const rows = days.flatMap(({ exercises }) => exercises)
  const keys = [...days, ...rows, ...rows.flatMap(({ sets }) => sets)].map(({ key }) => key)
  // A repeated key would make the set smaller than the list.
  expect(new Set(keys).size).toBe(keys.length)
})

it('changes nothing but the set that is typed in', () => {
  // Held from before the edit, so that `toBe` below can tell the same object from an equal copy.
  const [before, otherDay] = allDays(draft())
  editor().setSet(first, 0, { minReps: 8 })
  expect(firstSet()?.minReps).toBe(8)
  expect(allDays(draft())[1]).toBe(otherDay)
  expect(exerciseAt(draft(), first)?.sets[1]).toBe(before?.exercises[0]?.sets[1])
})

it('plans a day from the goals of a workout, without its notes', () => {
  // A single `reps` serves as both bounds, "8" and "10" win over "9", and a missing goal leaves
  // both open.
  const sets = [
    { goal: { reps: '12' }, timer: 60_000 },
    { goal: { reps: '9', minReps: '8', maxReps: '10' } },
    { goal: null },
  ]
  const workout = { name: 'Push', exercises: [{ notes: 'Slowly', sets }] } as CurrentWorkout
  // The first week holds three days, so the new one is at index 3.
  const workoutIndex = editor().addWorkout(first, workout)
  const row = exerciseAt(draft(), { ...first, workoutIndex })
  expect(row?.notes).toBeUndefined()
  expect(row?.sets).toMatchObject([
    { minReps: 12, maxReps: 12, minRestTimeMs: 60_000 },
    { minReps: 8, maxReps: 10 },
    { minReps: undefined, maxReps: undefined },
  ])
})

it('mends a generated superset that loses a member without sets', () => {
  editor().addSuperset(first, [library('y'), library('z')])
  const { exercises } = unit('g')
  // The row y stands for one that was given no set. Once it is dropped, z is alone, so its
  // superset marks have to go too.
  const emptied = exercises.map((row) => (row.exerciseId === 'y' ? { ...row, sets: [] } : row))
  editor().generateMicrocycle([{ exercises: emptied }], first)
  expect(dayAt(draft(), first)?.exercises).toMatchObject([
    { exerciseId: 'x', sequence: 1 },
    { exerciseId: 'z', sequence: 2, isSuperset: false, supersetStarts: null },
  ])
})

it('sets the rests of a whole superset but its drop sets, and of nothing else', () => {
  editor().addSuperset(first, [library('y'), library('z')])
  editor().addExercises(first, [library('w')], 1)
  // The rows are now x, w, y, z. A set added to y goes to z as well, which is why both end with
  // two, while the new type below applies to y alone.
  editor().addSet({ ...first, exerciseIndex: 2 })
  editor().changeSetType({ ...first, exerciseIndex: 2 }, 1, 'DROPSET')
  editor().setMinRestTimers({ ...first, exerciseIndex: 2 }, 90)
  const rests = dayAt(draft(), first)?.exercises.map(({ sets }) =>
    sets.map(({ minRestTimeMs }) => minRestTimeMs),
  )
  expect(rests).toEqual([[undefined, undefined], [undefined], [90, null], [90, 90]])
})

it.each([
  { units: ['WEIGHT', 'REPS'], left: ['minReps', 'tempo', 'goalPercent'] },
  { units: ['REPS'], left: ['minReps', 'tempo'] },
  { units: ['TIME'], left: [] },
])('an exercise of $units in place of a lift has $left left', ({ units, left }) => {
  // `additionalWeight` is in none of the lists, as it goes whenever the exercise becomes another
  // one.
  const planned = { minReps: 8, tempo: '31X0', goalPercent: '2', additionalWeight: '5' }
  editor().setSet(first, 0, planned)
  editor().changeExercise(first, library('y', units))
  const row = exerciseAt(draft(), first)
  expect(row).toMatchObject({ exerciseId: 'y', units })
  expect(row?.metric).not.toBe('NOT_SET')
  const fields = Object.keys(planned) as (keyof typeof planned)[]
  expect(fields.filter((field) => firstSet()?.[field])).toEqual(left)
})

// The columns are the old scale, the text typed in, the repetitions, the new scale and the text
// expected. Repetitions matter for ONE_RM: an RIR of 1 becomes 70.7 with 10 of them, and 70,7 goes
// back to 1.
it.each([
  ['RIR', '1,5', undefined, 'RPE', '8.5'],
  ['RPE', '10', undefined, 'RIR', '0'],
  ['RIR', '1,5', undefined, 'ONE_RM', '93.9'],
  ['RIR', '1', 10, 'ONE_RM', '70.7'],
  ['ONE_RM', '70,7', 10, 'RIR', '1'],
  ['ONE_RM', '80', undefined, 'RIR', undefined],
  ['RPE', '8', undefined, undefined, undefined],
  [undefined, '8', undefined, 'RPE', '8'],
] as const)(
  '%s %s for %s repetitions becomes %s %s',
  (from, goalPercent, minReps, to, expected) => {
    // The scale comes before the text, because changing it afterwards converts what is already
    // there.
    editor().setLoadIndicator(from)
    editor().setSet(first, 0, { goalPercent, minReps })
    editor().setLoadIndicator(to)
    expect(firstSet()?.goalPercent).toBe(expected)
  },
)

// A loss means that the value doesn't survive the way there and back: RIR 1.5 returns from ONE_RM,
// but 80 on ONE_RM doesn't return from RIR.
it.each([
  ['RIR', '1,5', 'RPE', false],
  ['RIR', '1,5', 'ONE_RM', false],
  ['ONE_RM', '80', 'RIR', true],
  ['ONE_RM', '90', 'RPE', true],
  ['ONE_RM', undefined, 'RPE', false],
  [undefined, '8', 'RPE', false],
] as const)('%s %s on the way to %s is lost: %s', (from, goalPercent, to, isLost) => {
  editor().setLoadIndicator(from)
  editor().setSet(first, 0, { goalPercent })
  expect(losesIntensity(draft(), to)).toBe(isLost)
})

it('an edit stays that of its plan, and a clone is a plan of its own', () => {
  expect(draft()).toMatchObject({ id: 'plan', workoutProgramFolderId: 'folder' })
  editor().clear()
  expect(editor()).toMatchObject({
    isEditMode: true,
    workoutPlan: { id: 'plan', workoutProgramFolderId: 'folder' },
  })
  // What is left is one block without weeks, and its outline is an empty text.
  expect(outline()).toBe('')

  useNewWorkoutProgramStore.getState().loadWorkoutProgramDto(saved([[1]]))
  expect(useNewWorkoutProgramStore.getState()).toMatchObject({
    isEditMode: false,
    workoutPlan: { id: undefined, workoutProgramFolderId: undefined, isFeatured: false },
  })
})

it.each([
  { name: 'waits for its owner', isDeleted: false, back: { en: 'Bench' } },
  { name: 'goes with its account', isDeleted: true, back: {} },
])('a plan that is being made $name', async ({ isDeleted, back }) => {
  const name = () => useNewWorkoutProgramStore.getState().workoutPlan.name
  useNewWorkoutProgramStore.getState().setName('en', 'Bench')
  const stored = () => storage.stateStorage.getItem('workout-program-creator-storage')
  // The store writes after a pause, and `reset` copies the written snapshot, so the name has to be
  // in storage first.
  await vi.waitFor(() => expect(stored()).toContain('Bench'))
  newPlan.reset({ userId: 'ann', isDeleted })
  // Nothing waits for bob, so the draft stays as `reset` left it.
  newPlan.restore?.('bob')
  expect(name()).toEqual({})
  // The next user has none, which must not take the place of the first one's.
  newPlan.reset({ userId: 'ann' })
  newPlan.restore?.('ann')
  expect(name()).toEqual(back)
})

it('gives the days of an old snapshot their keys', async () => {
  const workoutPlan = { ...draft(), blocks: testBlocks([[2]]) }
  const snapshot = JSON.stringify({ version: 0, state: { isEditMode: false, workoutPlan } })
  // Not the storage itself: what the tests before have changed may still be written to it.
  const stateStorage = { ...storage.stateStorage, getItem: () => snapshot }
  // The store for new plans reads its snapshot while the module loads, so the module has to be
  // loaded afresh once the mock is in place.
  vi.resetModules()
  vi.doMock('#/platform/storage', () => ({ storage: { ...storage, stateStorage } }))
  const restarted = await import('./draftStores')
  const days: WorkoutPlanDraftDay[] = allDays(
    restarted.useNewWorkoutProgramStore.getState().workoutPlan,
  )
  expect(days).toEqual(
    [1, 2].map((sequence) => ({ sequence, exercises: [], key: expect.any(String) })),
  )
})
