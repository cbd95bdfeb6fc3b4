/*
 * Plays whole sequences of key presses against the workout store, the panel's actions and the
 * keyboard controller, and compares the workout printed afterwards. `open` fills the store with
 * unanswered sets, `keypad` builds the cells for them and returns a function that plays the steps,
 * and the last test asks `isWithoutWeight` directly. The stores are shared by the whole module, so
 * each test puts in its library and workout first, and the workout must be there before `keypad`
 * is called.
 */
import { expect, it, onTestFinished } from 'vitest'
import { keyboardCommands } from '#/features/keyboard/bus'
import { createKeyboardController } from '#/features/keyboard/controller'
import { createInputGrid, type WorkoutInputHandle } from '#/features/keyboard/grid/inputGrid'
import { type Digit, isDigit } from '#/features/keyboard/types'
import { setWorkoutFlag } from '#/state/preferences/workoutFlags'
import { toMap } from '#/utils/lists'
import { useExerciseStore } from '#/workout/exercises/exerciseStore'
import { testExercise } from '#/workout/exercises/testExercise'
import { testWorkout } from '#/workout/history/testWorkout'
import type { ExerciseSetPosition } from '#/workout/rows/workOrder'
import { emptyGoal } from '#/workout/state/building'
import { rowAt, setAt } from '#/workout/state/positions'
import { useWorkoutStore as store } from '#/workout/state/stores'
import { printState, testState } from '#/workout/state/testState'
import { useWorkoutLocalSettings } from '#/workout/trainingSettings'
import { createPanelActions } from './panelActions'
import { isHalfTyped, isSettled, isWithoutWeight, placeToBegin } from './typingOrder'

/**
 * Only `pullUp` is BODYWEIGHT, so its weight may stay away even without an earlier result. The
 * other two need a last result without a weight for that.
 */
const library = [
  testExercise({ id: 'bench' }),
  testExercise({ id: 'curl' }),
  testExercise({ id: 'pullUp', weightType: 'BODYWEIGHT' }),
]
/**
 * Copied once, when the module loads. `checkProgressEnabled` has to follow the spread, or the
 * stored value would win.
 */
const actions = createPanelActions(store, {
  ...useWorkoutLocalSettings.getState().settings,
  checkProgressEnabled: false,
})
const { getState, dispatch } = store

/** "bench 45x8 45x8" is an open exercise with these last results; "-" has none. Added, a first set asks for nothing. */
function open(rows: string[], isAdded = false) {
  const state = testState(...rows)
  for (const { sets, units } of state.workout.exercises) {
    for (const set of sets) {
      // Read before the assignment below clears them: "45x8" moves into `prevResult`, and the set
      // itself starts with null for both.
      const { reps, weight } = set
      const prevResult = { reps, weight, bandWeights: [], units }
      Object.assign(set, {
        reps: null,
        weight: null,
        goal: { ...emptyGoal(), isAdded },
        prevResult,
      })
    }
  }
  // Starts from a fresh state, since more than the workout counts: `placeToBegin` also reads
  // `timer.lastDone`, which an earlier case may have set.
  store.setState(testState())
  dispatch({ type: '@workout/SET_WORKOUT', workout: state.workout })
}

/** The keypad, with the cells of a workout as the panel wires them. */
function keypad() {
  const grid = createInputGrid()
  // Keyed by exercise, set and input, each from 0. The same names serve as steps, so "0.1.0" finds
  // its cell here.
  const cells = new Map<string, WorkoutInputHandle>()
  // May run any number of times: it makes cells only for the sets that have none yet, so a cell is
  // registered once and keeps its handle.
  function draw() {
    for (const [exerciseIndex, { sets }] of getState().workout.exercises.entries()) {
      for (const setIndex of sets.keys()) {
        for (const inputIndex of [0, 1]) {
          const name = `${exerciseIndex}.${setIndex}.${inputIndex}`
          if (cells.has(name)) continue
          const cell = createCell({ exerciseIndex, setIndex }, inputIndex)
          cells.set(name, cell)
          grid.register(cell)
        }
      }
    }
  }
  function createCell(at: ExerciseSetPosition, inputIndex: number): WorkoutInputHandle {
    const isWeight = inputIndex === 0
    // Goes to the store at each call, so a handle made once still answers correctly after later
    // dispatches.
    const read = () => setAt(getState(), at)[isWeight ? 'weight' : 'reps']
    return {
      position: { ...at, inputIndex },
      isTracked: () => true,
      isDisabled: () => false,
      isEmpty: () => read() === null,
      // Wider than `isEmpty`: null, an empty text and "0" all count as blank, while only null is
      // empty.
      isBlank: () => !Number(read()),
      // Only a weight can be unused; the repetitions are asked for in each set.
      isUnused: () => isWeight && isWithoutWeight(getState(), at),
      view: () => null,
      enter: () => ({ keyboardType: 'numeric' }),
      // Input 0 is the weight and 1 the repetitions, the same numbers that `placeToBegin` returns,
      // so the index can serve as the place. Without a next cell, the missing value is passed on
      // as it is.
      leave: (next) =>
        actions.leaveCell(at, next && { ...next.position, place: next.position.inputIndex }),
      press({ key }) {
        if (key === 'submit') return actions.submitCell(at, isWeight ? 'WEIGHT' : 'REPS')
        // While `replaces` is set, the first key drops the present value, and the next line clears
        // the flag so that later keys append. Over a weight of 45, the keys 5 and 0 thus give "5"
        // and then "50".
        const typed = (grid.store.getState().replaces ? '' : (read() ?? '')) + key
        grid.store.setState({ replaces: false })
        if (isWeight) dispatch({ type: '@workout/SET_WEIGHT', ...at, weight: typed })
        else dispatch({ type: '@workout/SET_REPS', ...at, reps: typed })
      },
    }
  }
  // The controller asks for these answers through a function, and each reads the current state.
  // `isDone`, `isHalfTyped` and `placeToBegin` come straight from the rules under test; scrolling
  // does nothing, as there is no screen.
  const { connect, type } = createKeyboardController(grid, () => ({
    getExercises: () => getState().workout.exercises,
    isDone: (at) => isSettled(getState(), at),
    isHalfTyped: (at) => isHalfTyped(getState(), at),
    placeToBegin: (at) => placeToBegin(getState(), at),
    autoNavigation: true,
    isInFront: true,
    scrollIntoView() {},
    drawSet: draw,
  }))
  // The first cells must exist before a step can focus one.
  draw()
  // Connects now, and leaves what `connect` returns to run at the end of the test, so that this
  // keypad doesn't linger beside the next.
  onTestFinished(connect())

  function addSet() {
    // Adds to the exercise in focus, or to the first one while nothing is focused.
    const { exerciseIndex = 0 } = grid.getFocusedInput()?.position ?? {}
    // The drawing belongs inside the callback, so that the new set has its cells by the time the
    // callback is over.
    keyboardCommands.follow(() => {
      dispatch({ type: '@workout/ADD_SET', exerciseIndex })
      draw()
    })
  }

  /** "0.1.0" presses the weight of the first exercise's second set, "A" is "Add Set", "T" the first checkbox. */
  return (steps: string) => {
    // Names of cells are tried first, and whatever no branch knows is typed digit by digit: "12"
    // presses 1, then 2. A cell must therefore exist when its name comes up, or the name would be
    // taken for digits.
    for (const step of steps.split(' ')) {
      if (cells.has(step)) grid.focus(cells.get(step)!)
      else if (step === 'A') addSet()
      else if (step === 'T') actions.toggleDone({ exerciseIndex: 0, setIndex: 0 })
      else if (step === '✓') type({ key: 'submit' })
      else if (step === 'last') actions.copyPrevious(grid.getFocusedInput()!.position)
      else if (step === 'hide') keyboardCommands.dismiss()
      else for (const digit of step) if (isDigit(digit)) type({ key: digit as Digit })
    }
  }
}

// An exclamation mark in `after` stands for a set that is done. In the first case 12 goes into the
// repetitions, and as no weight is known, ✓ leads to the weight for 50. The next set then begins
// with its repetitions too, so 10 and 55 give "55x10!", and the curl follows the same order with 8
// and 20.
it.each([
  {
    name: 'asks for a weight that nobody knows',
    rows: ['bench - -', 'curl -'],
    steps: '0.0.1 12 ✓ 50 ✓ 10 ✓ 55 ✓ 8 ✓ 20 ✓',
    after: ['bench 50x12! 55x10!', 'curl 20x8!'],
  },
  {
    name: 'takes none for an answer, and asks no more',
    rows: ['bench - - -'],
    steps: '0.0.1 12 ✓ ✓ 10 ✓ 8 ✓',
    after: ['bench 0x12! 0x10! 0x8!'],
  },
  {
    name: 'passes an empty weight, asks for it later, and begins there again',
    rows: ['bench 50x8 50x8', 'curl 20x8'],
    isAdded: true,
    steps: '0.0.0 ✓ 8 ✓ 55 ✓ 60 ✓ 7 ✓ 22 ✓ 12 ✓',
    after: ['bench 55x8! 60x7!', 'curl 22x12!'],
  },
  {
    name: 'leads whoever has typed a weight after its repetitions there again',
    rows: ['bench 45x8 45x8 45x8', 'curl 20x8'],
    steps: '0.0.1 9 ✓ 0.0.0 50 ✓ 8 ✓ 55 ✓ 7 ✓ ✓ 12 ✓ 22 ✓',
    after: ['bench 50x9! 55x8! 55x7!', 'curl 22x12!'],
  },
  {
    name: 'leads whoever types only repetitions to the next, but to the weight of another exercise',
    rows: ['bench 45x8 45x8', 'curl 20x8 20x8'],
    steps: '0.0.1 9 ✓ 8 ✓ 22 ✓ 12 ✓ 24 ✓ 10 ✓',
    after: ['bench 45x9! 45x8!', 'curl 22x12! 24x10!'],
  },
  {
    name: 'leads to the extra weight, once there is one',
    rows: ['pullUp 5x5 0x4 0x4', 'pullUp 0x8 0x8'],
    steps: '0.0.0 5 ✓ 4 ✓ 6 ✓ 3 ✓ 7 ✓ 2 ✓ 9 ✓ 8 ✓',
    after: ['pullUp 5x4! 6x3! 7x2!', 'pullUp 0x9! 0x8!'],
  },
  {
    name: 'goes on as before once the extra weight is left away',
    rows: ['pullUp 5x4 5x4 5x4', 'pullUp 5x4 5x4 5x4'],
    steps: '0.0.0 0 ✓ 7 ✓ 0 ✓ 6 ✓ 5 ✓ 5 ✓ 1.0.1 5 ✓ 1.0.0 10 ✓ 7 ✓ 0 ✓ 6 ✓ 5 ✓',
    after: ['pullUp 0x7! 0x6! 5x5!', 'pullUp 10x5! 0x7! 5x6!'],
  },
  {
    name: 'begins a set without a weight as before where the last result was repeated',
    rows: ['pullUp 0x8 0x8 0x8'],
    steps: '0.0.1 last 7 ✓ 6 ✓',
    after: ['pullUp 0x8! 0x7! 0x6!'],
  },
  {
    name: 'stays in a set that was begun while another one is added',
    rows: ['bench 45x8', 'curl 20x8'],
    steps: '0.0.0 60 ✓ A 14 ✓ 62 A 12 ✓ 64 ✓ 10 ✓',
    after: ['bench 60x14! 62x12! 64x10!', 'curl -'],
  },
  {
    name: 'goes on as in the set that was done last, wherever that stands',
    rows: ['bench 45x8 45x8 45x8'],
    steps: '0.1.1 9 ✓ 0.0.0 50 ✓ 8 ✓ 55 ✓ 7 ✓',
    after: ['bench 50x8! 45x9! 55x7!'],
  },
  {
    name: 'begins an added set like the one before it',
    rows: ['bench 45x8'],
    steps: '0.0.1 9 A 8 ✓',
    after: ['bench 45x9! 45x8!'],
  },
  {
    name: 'waits for the weight while the repetitions before it are corrected',
    rows: ['bench 45x8 45x8 45x8'],
    steps: '0.0.1 9 0.0.0 0.0.1 8 ✓ 70 ✓ 9 ✓ 0.1.1 8 ✓ 75 ✓ 7 ✓ 80 ✓',
    after: ['bench 70x8! 75x8! 80x7!'],
  },
  {
    name: 'also waits while a set above is corrected, but not once it is put away',
    rows: ['bench 45x8 45x8 45x8'],
    steps: '0.0.1 8 ✓ 0.0.0 70 ✓ 9 ✓ 0.0.0 72 ✓ 75 ✓ 7 ✓ 0.0.1 6 hide',
    after: ['bench 72x6! 75x9! 75x7!'],
  },
  {
    name: 'waits for it in a superset, too, but not beyond the next open set',
    rows: ['[bench 45x8 45x8', 'curl 20x8 20x8]'],
    steps: '0.0.1 8 ✓ 0.0.0 50 ✓ 12 ✓ 0.0.1 9 ✓ 22 ✓ 7 ✓ 0.0.1 8 1.1.1 10 ✓ 24 ✓',
    after: ['[bench 50x8! 50x7!', 'curl 22x12! 24x10!]'],
  },
  {
    name: 'takes turns in a superset, in each as before',
    rows: ['[bench 45x8 45x8', 'curl 20x8 20x8]'],
    steps: '0.0.1 9 ✓ 22 ✓ 12 ✓ 8 ✓ 24 ✓ 10 ✓',
    after: ['[bench 45x9! 45x8!', 'curl 22x12! 24x10!]'],
  },
])('the keypad $name', ({ rows, isAdded, steps, after }) => {
  setWorkoutFlag('autoApproveSets', true)
  useExerciseStore.setState({ exercises: toMap(library, ({ id }) => id) })
  open(rows, isAdded)
  keypad()(steps)
  expect(printState(getState())).toEqual(after)
})

// The sets start without an earlier result, so their weight is unknown. T ticks the first set
// wherever the focus is. In the first case 8 ✓ leads to the empty weight, T finishes the set with
// 0, and the second set is then done after 9 alone.
it.each([
  {
    name: 'none while the keypad stands in the empty weight',
    steps: '0.0.1 8 ✓ T 9 ✓',
    after: '0x8! 0x9!',
  },
  { name: 'no answer during a correction', steps: '0.0.1 8 ✓ 0.0.1 9 T 50 ✓', after: '50x9! -' },
  { name: 'none again after a correction', steps: '0.0.1 8 ✓ 0.0.1 9 0.0.0 T', after: '0x9! -' },
  {
    name: 'no answer in another set',
    steps: '0.1.0 60 ✓ 8 ✓ 0.0.1 8 ✓ 0.1.1 9 T 50 ✓',
    after: '50x8! 60x9!',
  },
])('a tick instead of a weight means $name', ({ steps, after }) => {
  // The opposite of the table above. Both set the flag, as the preference outlives a test.
  setWorkoutFlag('autoApproveSets', false)
  useExerciseStore.setState({ exercises: toMap(library, ({ id }) => id) })
  open(['bench - -'])
  keypad()(steps)
  expect(printState(getState())).toEqual([`bench ${after}`])
})

// A machine, too, may have been used without a weight.
it.each(['pullUp', 'bench'])('sets added to a log of %s without a weight have none', (id) => {
  useExerciseStore.setState({ exercises: toMap(library, (one) => one.id) })
  // Unlike after `open`, the 0 stands in the set itself and not in its last result.
  const workout = testWorkout({ id: 'log', records: [id] })
  Object.assign(workout.workoutExercises[0]!.sets[0]!, { weight: 0, reps: 15 })
  dispatch({ type: '@workout/LOAD_WORKOUT_DTO', workout })
  // Each A adds a set and moves on to it, so 10 and 9 land in the second and third. Neither is
  // ticked, hence no exclamation mark.
  keypad()('0.0.1 A 10 A 9 hide')
  expect(printState(getState())).toEqual([`${id} 0x15! 0x10 0x9`])
  // A tick that is taken back leaves them their 0. The second set first gets one.
  for (const setIndex of [0, 1, 1]) actions.toggleDone({ exerciseIndex: 0, setIndex })
  expect(printState(getState())).toEqual([`${id} 0x15 0x10 0x9`])
})

// The columns are the exercise, its last result and the answer expected. A bench press without a
// last result still needs a weight, but 0x15 shows that it went without one. For pull-ups it is
// the reverse: nothing known means none, and a last weight of 10 means that one is typed.
it.each([
  ['bench', '-', false],
  ['bench', '45x8', false],
  // Calf raises on a step, say.
  ['bench', '0x15', true],
  ['pullUp', '-', true],
  ['pullUp', '10x8', false],
])('after %s %s, nobody types a weight: %s', (id, last, isWithout) => {
  useExerciseStore.setState({ exercises: toMap(library, (one) => one.id) })
  open([`${id} ${last}`])
  // Makes sure that the row asked about below is the exercise meant.
  expect(rowAt(getState(), 0).exerciseId).toBe(id)
  expect(isWithoutWeight(getState(), { exerciseIndex: 0, setIndex: 0 })).toBe(isWithout)
})
