import { beforeEach, expect, it, onTestFinished, vi } from 'vitest'
import type { ExerciseDto } from '#/api'
import { WorkoutKeyboardEmitter } from '#/features/keyboard/bus'
import { i18n } from '#/localization/i18n'
import type { TextKey } from '#/localization/translate'
import { dialogs } from '#/platform/dialogs'
import { logger } from '#/services/logging/logger'
import { setWorkoutFlag } from '#/state/preferences/workoutFlags'
import { toMap } from '#/utils/lists'
import { useExerciseStore } from '#/workout/exercises/exerciseStore'
import { testExercise } from '#/workout/exercises/testExercise'
import { useWorkoutStore as store } from '#/workout/state/stores'
import { printState, testState } from '#/workout/state/testState'
import type { WorkoutState } from '#/workout/state/types'
import { useWorkoutLocalSettings } from '#/workout/trainingSettings'
import { createPanelActions } from './panelActions'
import { isSettled } from './typingOrder'

/**
 * Record checks are switched on whatever the local settings say, since the cases about
 * `progresses` need them dispatched.
 */
const config = { ...useWorkoutLocalSettings.getState().settings, checkProgressEnabled: true }
const actions = createPanelActions(store, config)
const first = { exerciseIndex: 0, setIndex: 0 }
const library = ['bench', 'curl'].map((id) => testExercise({ id }))

// `showSet` and some cases replace the whole map with a single exercise, so both are put back
// before each case.
beforeEach(() => {
  useExerciseStore.setState({ exercises: toMap(library, ({ id }) => id) })
})

/**
 * Wrapped in functions, because an action reads the store when it is called, and the state is only
 * set inside the case.
 */
const steps = {
  'leaving a cell': () => actions.leaveCell(first),
  'going on to the weight': () => actions.leaveCell(first, { ...first, place: 0 }),
  'submitting the weight': () => actions.submitCell(first, 'WEIGHT'),
  'submitting the repetitions': () => actions.submitCell(first, 'REPS'),
  'the checkbox': () => actions.toggleDone(first),
  'a missing previous result': () => actions.copyPrevious(first),
}

// `x8!` becomes `x8` because leaving a cell finds no weight to take, and a set that is done but
// not ready is reopened. That happens with and without automatic approval, while `60x8` only gains
// its mark on leaving when approval is automatic.
it.each<[keyof typeof steps, isAutomatic: boolean, before: string, after: string]>([
  ['leaving a cell', true, '60x', '60x'],
  ['leaving a cell', true, '60x8', '60x8!'],
  ['leaving a cell', false, '60x8', '60x8'],
  ['leaving a cell', true, 'x8!', 'x8'],
  ['leaving a cell', false, '60x!', '60x'],
  ['leaving a cell', true, '-!', '-'],
  ['leaving a cell', true, '0x!', '0x'],
  ['submitting the weight', false, '60x8', '60x8'],
  ['submitting the weight', true, '60x8', '60x8!'],
  ['submitting the repetitions', false, '60x8', '60x8!'],
  ['the checkbox', false, '60x8!', '60x8'],
  ['a missing previous result', true, '60x', '60x'],
])('%s, approving by itself: %s, makes %s into %s', (step, isAutomatic, before, after) => {
  setWorkoutFlag('autoApproveSets', isAutomatic)
  store.setState(testState(`bench ${before}`))
  steps[step]()
  expect(printState(store.getState())).toEqual([`bench ${after}`])
})

/**
 * What differs from the default test exercise. The order of `units` matters: a cell's place is its
 * index there.
 */
const shown: Record<string, Partial<ExerciseDto>> = {
  bench: {},
  pushUp: { weightType: 'BODYWEIGHT' },
  assistedDip: { weightType: 'ASSISTED_WEIGHT' },
  pullApart: { weightType: 'BAND', units: ['BAND', 'REPS'] },
  crunch: { weightType: 'UNWEIGHTED', units: ['REPS'] },
  plank: { weightType: 'UNWEIGHTED', units: ['TIME'] },
  carry: { weightType: 'DUMBBELL', units: ['WEIGHT', 'TIME'] },
}

let sets = 0

/** A set with what was typed and, in brackets, what it aims at. */
function showSet(id: string, row: string) {
  // `- (60x8)` splits into `-`, `60x8` and an empty rest that is ignored. A row without brackets
  // aims at `-`, which is an empty goal.
  const [typed = '', aim = '-'] = row.split(/[ ()]+/)
  const exercise = testExercise({ id, ...shown[id] })
  // The aim is parsed as if it were a typed set, so that goals share the notation of results.
  const [set] = testState(`${id} ${aim}`).workout.exercises[0]!.sets
  const state = testState(`${id} ${typed}`)
  state.workout.exercises[0]!.units = exercise.units
  const goal = { reps: set!.reps, weight: set!.weight }
  // A new key for every set: the actions remember by key which set was asked for its weight, and a
  // repeated key would carry that over from the run before.
  Object.assign(state.workout.exercises[0]!.sets[0]!, { key: `set ${++sets}`, goal })
  useExerciseStore.setState({ exercises: { [id]: exercise } })
  return state
}

/** "w" and "r" tell that the cursor has been led to the weight, or to the repetitions. */
function outcome(start: WorkoutState, act: () => void) {
  // Stays empty if nothing moves the cursor, and keeps the last move if there are several.
  let ledTo = ''
  const stop = WorkoutKeyboardEmitter.on('focusNextTrackedInput', ({ place }) => {
    // Place 0 is the first unit, whatever it measures. An empty `crunch`, which has only
    // repetitions, therefore gives `- w`.
    ledTo = place === 0 ? ' w' : ' r'
  })
  store.setState(start)
  act()
  stop()
  // Only the first set of the first exercise is read: `bench 60x8!` gives `60x8!`.
  return printState(store.getState())[0]?.split(' ')[1] + ledTo
}

// The columns are: ✓ on the repetitions alone, ✓ on the weight and then on the repetitions, the
// checkbox, and leaving the cell where that differs from the first. For `- (x8)`, the repetitions
// alone give `x8 w`, as no weight is known. With the weight submitted first, there is no earlier
// result to contradict the empty cell, so it counts as 0 and the set ends as `0x8!`.
it.each<[id: string, row: string, submit: string, submitBoth: string, box: string, left?: string]>([
  ['bench', '-', '-', '0x', '- w'],
  ['bench', '- (60x8)', '60x8!', '60x8!', '60x8!'],
  ['bench', '- (60x)', '-', '60x', '60x r'],
  ['bench', '- (x8)', 'x8 w', '0x8!', 'x8 w'],
  ['bench', 'x8', 'x8 w', '0x8!', 'x8 w', 'x8'],
  ['bench', 'x8 (60x12)', '60x8!', '60x8!', '60x8!'],
  ['bench', '60x', '60x', '60x', '60x r'],
  ['bench', '0x8 (60x8)', '0x8!', '0x8!', '0x8!'],
  ['bench', '60x0', '60x0!', '60x0!', '60x0!'],
  ['pushUp', '-', '-', '0x', '0x r'],
  ['pushUp', 'x15', '0x15!', '0x15!', '0x15!'],
  ['pushUp', '- (x15)', '0x15!', '0x15!', '0x15!'],
  ['pushUp', 'x15 (10x12)', '10x15!', '10x15!', '10x15!'],
  ['assistedDip', 'x8', 'x8 w', '0x8!', 'x8 w', 'x8'],
  ['assistedDip', 'x8 (30x)', '30x8!', '30x8!', '30x8!'],
  ['pullApart', 'x12', 'x12 w', '0x12!', 'x12 w'],
  ['pullApart', 'x12 (15x)', '15x12!', '15x12!', '15x12!'],
  ['crunch', '-', '-', '-', '- w'],
  ['crunch', 'x20', 'x20!', 'x20!', 'x20!'],
  ['plank', 'x60000', 'x60000!', 'x60000!', 'x60000!'],
  ['carry', 'x60000 (24x)', '24x60000!', '24x60000!', '24x60000!'],
])('what the row shows counts: %s %s', (id, row, submit, submitBoth, box, left) => {
  const both = () => {
    actions.submitCell(first, 'WEIGHT')
    actions.submitCell(first, 'REPS')
  }
  setWorkoutFlag('autoApproveSets', true)
  // Each action starts from a newly built set, so none sees what the one before it filled in or
  // asked for.
  expect(outcome(showSet(id, row), () => actions.submitCell(first, 'REPS'))).toBe(submit)
  expect(outcome(showSet(id, row), both)).toBe(submitBoth)
  expect(outcome(showSet(id, row), () => actions.toggleDone(first))).toBe(box)
  // No keyboard leads back from a cell that was left, and nothing is aimed at there.
  if (!row.startsWith('-')) {
    // Leaving a cell leads nowhere, so the cursor mark is cut off: `x12 w` is expected as `x12`.
    const after = left ?? submit.split(' ')[0]
    expect(outcome(showSet(id, row), () => actions.leaveCell(first))).toBe(after)
  }
})

// Only what the tick filled in is withdrawn. `70x (60x8)` is ticked with the 8 of its goal, and
// goes back to `70x`, not to `-`.
it.each([
  ['bench', '- (60x8)', '-'],
  ['bench', '70x (60x8)', '70x'],
  ['bench', 'x5 (60x8)', 'x5'],
  ['bench', '70x5 (60x8)', '70x5'],
  ['pushUp', '- (x15)', '-'],
  ['pullApart', '- (15x12)', '-'],
])('a tick that is taken back from %s %s leaves %s', (id, row, after) => {
  setWorkoutFlag('autoApproveSets', false)
  const toggle = () => actions.toggleDone(first)
  const submit = () => {
    actions.submitCell(first, 'WEIGHT')
    actions.submitCell(first, 'REPS')
  }
  // The checkbox and ✓ on both cells must be equally reversible, though they dispatch different
  // actions.
  for (const tick of [toggle, submit]) {
    expect(outcome(showSet(id, row), () => [tick(), toggle()])).toBe(after)
  }
})

// ` on` stands for each `ticked` event. A set that was done already, or lacked only its weight,
// passes the cursor on; a first weight completes the set without it, and so does any value in the
// editor of a log.
it.each([
  { name: 'a corrected weight', row: '60x8!', unit: 'WEIGHT', after: '60x8! on' },
  { name: 'corrected repetitions', row: '60x8!', unit: 'REPS', after: '60x8! on' },
  { name: 'a first weight', row: '60x8', unit: 'WEIGHT', after: '60x8!' },
  { name: 'no weight, where there was one last time,', row: '-', unit: 'WEIGHT', after: '-' },
  { name: 'a log in its editor', row: '60x8!', unit: 'WEIGHT', isEditMode: true, after: '60x8!' },
  { name: 'repetitions alone', row: 'x8', unit: 'REPS', after: 'x8 w' },
  {
    name: 'the 0 that is left to confirm',
    row: 'x8',
    unit: 'WEIGHT',
    isLast: true,
    after: '0x8! on',
  },
] as const)('✓ behind $name makes $row into $after', ({ row, unit, after, ...given }) => {
  setWorkoutFlag('autoApproveSets', true)
  const { isEditMode = false, isLast } = { isLast: false, ...given }
  const state = { ...testState(`bench ${row}`), config: { isEditMode, isRoutineMode: false } }
  // The 45 of last time is what keeps `-` empty: before the repetitions, ✓ takes an empty weight
  // for 0 only if there was no weight then.
  const prevResult = { weight: '45', reps: '8', bandWeights: [], units: library[0]!.units }
  Object.assign(state.workout.exercises[0]!.sets[0]!, { prevResult, repsCameFirst: isLast })
  const passes = vi.fn()
  // `on` returns its own unsubscriber, which runs here even if an expectation fails.
  onTestFinished(WorkoutKeyboardEmitter.on('ticked', passes))
  const shown = outcome(state, () => {
    // Going from the repetitions to the weight marks that weight as the last value to come, so ✓
    // there confirms its 0 and completes the set.
    if (isLast) actions.leaveCell(first, { ...first, place: 0 })
    actions.submitCell(first, unit)
  })
  expect(shown + ' on'.repeat(passes.mock.calls.length)).toBe(after)
})

// The first tick cannot tell a forgotten weight from none, because last time there were 45. It
// leads to the weight and remembers the set, and a tick given from there means 0.
it('a second tick confirms that there was no weight today', () => {
  const state = testState('bench x8')
  const prevResult = { weight: '45', reps: '8', bandWeights: [], units: library[0]!.units }
  Object.assign(state.workout.exercises[0]!.sets[0]!, { key: 'set', prevResult })
  expect(outcome(state, () => actions.toggleDone(first))).toBe('x8 w')
  // Goes on from the store's own state, since the set must keep its key to be recognised as the
  // one that was asked.
  expect(outcome(store.getState(), () => actions.toggleDone(first))).toBe('0x8!')
})

// The 60 came from the goal and goes with the tick, while the 9 was typed after it and stays.
it('a tick that is taken back leaves what was typed since', () => {
  const correct = () => store.dispatch({ type: '@workout/SET_REPS', ...first, reps: '9' })
  const steps = () => [actions.toggleDone(first), correct(), actions.toggleDone(first)]
  expect(outcome(showSet('bench', '- (60x8)'), steps)).toBe('x9')
})

// Copying replaces a set that is still incomplete, even its typed weight: `60x` becomes `55x6`. A
// set with both values is kept, done or not.
it.each([
  ['-', true, '55x6!'],
  ['60x', false, '55x6'],
  ['60x5!', true, '60x5!'],
  // Its cell has not been left yet.
  ['60x5', true, '60x5'],
])(
  'a tap on the last result makes %s, approving by itself: %s, into %s',
  (row, isAutomatic, after) => {
    setWorkoutFlag('autoApproveSets', isAutomatic)
    const state = testState(`bench ${row}`)
    const prevResult = { weight: '55', reps: '6', bandWeights: [], units: library[0]!.units }
    Object.assign(state.workout.exercises[0]!.sets[0]!, { prevResult })
    expect(outcome(state, () => actions.copyPrevious(first))).toBe(after)
  },
)

// The set before it decides whether a 0 is plausible: `0x5` after `60x5` is not settled, `0x12`
// after `0x15` is. For `pushUp`, 0 passes even after 10.
it.each([
  ['bench', '60x5 62x5', true],
  ['bench', '60x5 x5', false],
  ['bench', '60x5 0x5', false],
  ['bench', '0x15 0x12', true],
  ['pushUp', '10x8 0x6', true],
])('✓ passes the last set of %s %s: %s', (id, sets, isPassed) => {
  // The rows carry only an id, so the kind of weight has to be found in the exercise store.
  useExerciseStore.setState({ exercises: { [id]: testExercise({ id, ...shown[id] }) } })
  const at = { exerciseIndex: 0, setIndex: 1 }
  expect(isSettled(testState(`${id} ${sets}`), at)).toBe(isPassed)
})

it('checks no other exercise for a record after removing an only set', () => {
  const error = vi.spyOn(logger, 'error')
  store.setState(testState('bench 60x8', 'curl 20x8'))
  actions.removeSet(first)
  // `curl` has moved up to index 0. Its record would be checked here if the row were looked up by
  // index instead of by key.
  expect(store.getState().progresses).toEqual([])
  actions.removeSet(first)
  expect(error).not.toHaveBeenCalled()
})

// The exercise outlives the removed set, so it is checked again, and the record falls to the 60
// that is left.
it('hands the record on when its set is removed', () => {
  store.setState(testState('bench 100x8 60x8'))
  actions.removeSet(first)
  expect(store.getState().progresses).toMatchObject([{ set: { weight: 60 } }])
})

it.each([
  { name: 'another', successor: testExercise({ id: 'new' }) },
  {
    name: 'one that is measured otherwise',
    successor: testExercise({ id: 'new', units: ['TIME'] }),
  },
])('keeps all that a row holds when its exercise was merged into $name', ({ successor }) => {
  const state = testState('old 60x8! -')
  const [row] = state.workout.exercises
  Object.assign(row!, { notes: 'Seat on 4' })
  Object.assign(row!.sets[1]!, { goal: { reps: '8', weight: '60' } })
  store.setState(state)
  actions.replaceMerged(0, successor)
  // Compares the whole row, so notes, goals, marks and units must all survive, even where the
  // successor is measured in time.
  expect(store.getState().workout.exercises).toEqual([{ ...row, exerciseId: 'new' }])
})

it('copies the rest from the exercise above, if there is one', () => {
  store.setState(testState('bench -@60 -@90', 'curl -'))
  // Nothing stands above the very first set, so this changes nothing. The next call takes 90, from
  // the last set above, not the 60 of the first.
  actions.copyRest(first)
  actions.copyRest({ exerciseIndex: 1, setIndex: 0 })
  expect(printState(store.getState())).toEqual(['bench -@60 -@90', 'curl -@90'])
})

/**
 * Has the same units as `curl`; with others, the question would not be asked.
 */
const press = testExercise({ id: 'press' })

it.each([
  { answer: 'common.button.yes', after: ['press 20x8! -', 'dip -'] },
  { answer: 'common.button.no', after: ['curl 20x8!', 'press -', 'dip -'] },
  { answer: 'common.button.cancel', after: ['curl 20x8! -', 'dip -'] },
])('asks whose the finished sets are, and hears $answer', ({ answer, after }) => {
  const signOut = dialogs.setHost(({ buttons = [] }) => {
    // Another window has removed the exercise above meanwhile.
    store.dispatch({ type: '@workout/REMOVE_EXERCISE', exerciseIndex: 0 })
    // Cancel has no `onPress`, which leaves the rows as they are.
    buttons.find(({ text }) => text === i18n.t(answer as TextKey))?.onPress?.()
  })
  store.setState(testState('bench 60x8!', 'curl 20x8! -', 'dip -'))
  actions.changeExercise('row-curl', press)
  expect(printState(store.getState())).toEqual(after)
  signOut()
})

// Sets that are not done are emptied: `20x -` becomes `- -`. With other units, finished sets stay
// with the old exercise without being asked about, as `20x8` says nothing about a `plank`.
it.each([
  { name: 'nothing is done', rows: ['curl 20x -'], to: press, after: ['press - -'] },
  {
    name: 'the new one is measured otherwise',
    rows: ['curl 20x8! -'],
    to: testExercise({ id: 'plank', units: ['TIME'] }),
    after: ['curl 20x8!', 'plank -'],
  },
  { name: 'it is the same', rows: ['bench 20x8! -'], to: library[0]!, after: ['bench 20x8! -'] },
  { name: 'the row has gone', rows: ['dip 20x8!'], to: press, after: ['dip 20x8!'] },
])('replaces an exercise without a question where $name', ({ rows, to, after }) => {
  const ask = vi.fn()
  const signOut = dialogs.setHost(ask)
  store.setState(testState(...rows))
  // At most one of the two rows exists in a case; the call for the other ends at the lookup.
  for (const id of ['curl', 'bench']) actions.changeExercise(`row-${id}`, to)
  expect(printState(store.getState())).toEqual(after)
  expect(ask).not.toHaveBeenCalled()
  signOut()
})
