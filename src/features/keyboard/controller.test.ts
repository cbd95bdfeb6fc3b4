/*
 * Runs the real controller on a real grid whose cells are plain objects that write down what they
 * hear. A test taps a cell, sends keys, bus commands or timer calls, and then looks at where the
 * focus is and what was heard. The bus and `holdEnd` are shared by all keyboards here, so each
 * keyboard is disconnected when its test finishes. Time is fake and moves when a test moves it.
 */
import { afterEach, beforeEach, expect, it, onTestFinished, vi } from 'vitest'
import { parseRows } from '#/workout/rows/testRows'
import { keyboardCommands } from './bus'
import { createKeyboardController, type KeyboardHost } from './controller'
import { createInputGrid, type WorkoutInputHandle } from './grid/inputGrid'
import { holdEnd } from './timers/holdEnd'
import type { KeyPress, PlainKey, WorkoutKeyboardParams } from './types'

beforeEach(() => void vi.useFakeTimers())
afterEach(() => {
  vi.useRealTimers()
  vi.restoreAllMocks()
})

interface Setup extends Partial<KeyboardHost> {
  /**
   * Brackets join exercises into a superset, and the number behind a colon is how many sets there
   * are; without one there is a single set.
   */
  rows?: string
  disabled?: string[]
  filled?: string[]
  /** Cells whose value stands there in grey, and those where nobody types one. */
  offered?: string[]
  unused?: string[]
  /**
   * Keys of whole exercises, such as "b", where the lists above name single cells.
   */
  undrawn?: string[]
  params?: WorkoutKeyboardParams
}

/** Every set has an untracked cell 0 and the tracked cells 1 and 2. "b2.1" is cell 1 of b's set 2. */
function keyboard(setup: Setup = {}) {
  const { rows: text = 'a:2 [b:2 c:2] d', params = { keyboardType: 'numeric' } } = setup
  const rows = parseRows(text)
  const grid = createInputGrid()
  const cells = new Map<string, { handle: WorkoutInputHandle; remove(): void }>()
  // One list for all cells, so that it also shows the order between them: a cell's last key comes
  // before its "left".
  const heard: [string, KeyPress | 'left'][] = []

  function draw(exerciseIndex: number, setIndex: number) {
    // Out of order on purpose: the focus has to follow the positions of the cells, not the order
    // in which they were registered.
    for (const inputIndex of [2, 0, 1]) {
      const name = `${rows[exerciseIndex]?.sets[setIndex]?.key}.${inputIndex}`
      const handle: WorkoutInputHandle = {
        position: { exerciseIndex, setIndex, inputIndex },
        isTracked: () => inputIndex > 0,
        isDisabled: () => setup.disabled?.includes(name) ?? false,
        isEmpty: () => !setup.filled?.includes(name),
        // A cell with an offered value is empty but not blank. Backspace depends on the
        // difference: it doesn't leave a cell that still shows an aim.
        isBlank: () => ![setup.filled, setup.offered].some((names) => names?.includes(name)),
        isUnused: () => setup.unused?.includes(name) ?? false,
        view: () => null,
        enter: () => params,
        leave: () => heard.push([name, 'left']),
        press: (press) => heard.push([name, press]),
      }
      cells.set(name, { handle, remove: grid.register(handle) })
    }
  }
  for (const [exerciseIndex, { key, sets }] of rows.entries()) {
    if (!setup.undrawn?.includes(key)) for (const set of sets) draw(exerciseIndex, set.sequence - 1)
  }

  // The host is built anew at each call, with `setup` last, so a test can replace any answer.
  // `rows` stays the same array, and changes made to it later are seen.
  const controller = createKeyboardController(grid, () => ({
    getExercises: () => rows,
    autoNavigation: true,
    isInFront: true,
    scrollIntoView() {},
    drawSet() {},
    ...setup,
  }))
  const disconnect = controller.connect()
  onTestFinished(disconnect)
  const focused = () => [...cells].find(([, { handle }]) => handle === grid.getFocusedInput())?.[0]
  return {
    ...{ rows, cells, heard, draw, focused, disconnect, timer: controller.timer },
    tap: (name: string) => grid.focus(cells.get(name)!.handle),
    // Does what a drawn cell does when its value changes: it hands new parameters to the grid.
    // Some cell must have the focus.
    retype: (duration: number) => grid.update(grid.getFocusedInput()!, { ...params, duration }),
    press(key: PlainKey) {
      controller.type({ key })
      return focused() ?? 'hidden'
    },
    // The durations that the timer wrote into cells, in order, whichever cell got them.
    written: () =>
      heard.flatMap(([, press]) => (press !== 'left' && 'millis' in press ? press.millis : [])),
  }
}

/**
 * In the default rows d has index 3, so a, b and c count as done.
 */
const onlyLastOpen: Setup = { isDone: ({ exerciseIndex }) => exerciseIndex < 3 }

// The first name in `way` is tapped; each further one is where the focus must be after one more
// press of `key`. In the first case b and c alternate set by set, and d follows once both are
// through. "hidden" means that no cell has the focus.
it.each<[name: string, key: PlainKey, way: string, setup?: Setup]>([
  [
    'takes turns in a superset',
    'submit',
    'a2.2 b1.1 b1.2 c1.1 c1.2 b2.1 b2.2 c2.1 c2.2 d1.1 d1.2 hidden',
  ],
  [
    'does not leave a superset before its longest member is done',
    'submit',
    'a2.2 b2.1 b2.2 a3.1 a3.2 c1.1',
    { rows: '[a:3 b:2] c' },
  ],
  ['goes back in the order of the list', 'Backspace', 'c1.2 c1.1 b2.2 b2.1 b1.2'],
  ['passes sets that are done', 'submit', 'a1.1 a1.2 d1.1', onlyLastOpen],
  [
    'goes on with what a set lacks that was begun',
    'submit',
    'a1.2 d1.2',
    { ...onlyLastOpen, filled: ['d1.1'] },
  ],
  [
    'begins a set where its list says',
    'submit',
    'a1.2 a2.2 b1.1',
    { placeToBegin: ({ exerciseIndex }) => (exerciseIndex === 0 ? 1 : 0) },
  ],
  ['passes weights that nobody types backwards', 'Backspace', 'b1.2 a2.2', { unused: ['b1.1'] }],
  ['goes by an arrow to weights that nobody types', 'right', 'a2.2 b1.1', { unused: ['b1.1'] }],
  [
    'is not erased out of a cell that shows an aim',
    'Backspace',
    'a1.2 a1.2',
    { offered: ['a1.2'] },
  ],
  ['is not erased into a set that is done', 'Backspace', 'd1.2 d1.1 d1.1', onlyLastOpen],
  ['goes back by an arrow into a set that is done', 'left', 'd1.1 c2.2', onlyLastOpen],
  ['goes on by an arrow into a set that is done', 'right', 'a1.2 a2.1', onlyLastOpen],
  ['hides before the first cell', 'left', 'a1.2 a1.1 hidden'],
  ['stays in its set without navigation', 'Backspace', 'a2.2 a2.1 a2.1', { autoNavigation: false }],
  ['keeps to an untracked column, and stays at the top', 'up', 'b1.0 a2.0 a1.0 a1.0'],
  ['stays at the bottom', 'down', 'c2.1 d1.1 d1.1'],
  ['passes disabled cells', 'down', 'a1.1 b3.1', { rows: 'a b:3', disabled: ['b1.1', 'b2.1'] }],
  ['hides when only disabled cells are left', 'up', 'a2.1 hidden', { disabled: ['a1.1'] }],
  ['ignores keys behind another screen', 'submit', 'a1.1 a1.1', { isInFront: false }],
])('the focus %s', (_, key, way, setup) => {
  const { tap, press } = keyboard(setup)
  const [first = '', ...others] = way.split(' ')
  tap(first)
  expect(others.map(() => press(key))).toEqual(others)
})

it('does not count the place of a removed set', () => {
  const { rows, cells, tap, press } = keyboard()
  // The set goes from the rows as well as from the grid, as it would in a list. Up from b1.1 must
  // then reach a1.1 without an extra press.
  rows[0]?.sets.pop()
  for (const name of ['a2.0', 'a2.1', 'a2.2']) cells.get(name)?.remove()
  tap('b1.1')
  expect([press('up'), press('down')]).toEqual(['a1.1', 'b1.1'])
})

it.each([
  ['goes on with the next empty one', 'a1.2', 'a2.1'],
  ['stays where nothing was typed yet', 'a2.1', 'a2.1'],
  ['goes to the new one behind all others', 'a3.2', 'a4.1'],
  ['goes to the next empty one of another exercise', 'b1.2', 'a2.1'],
  [
    'goes on with what one lacks that was begun',
    'a3.1',
    'a3.2',
    { isHalfTyped: () => true, filled: ['a3.1'] },
  ],
  [
    'leaves one that was begun in another exercise',
    'b1.1',
    'a2.1',
    { isHalfTyped: () => true, filled: ['a1.1', 'a1.2', 'b1.1'] },
  ],
])('whoever adds a set %s', (_, from, to, setup?: Setup) => {
  // Leaves a2 and the new a4 empty. That is why a1.2 leads to a2.1, while a3.2 has only a4.1 ahead
  // of it.
  const filled = ['a1.1', 'a1.2', 'a3.1', 'a3.2', 'b1.1', 'b1.2']
  let now = parseRows('a:3 b')
  // The grid has the cells of a4 from the start, but the host reports that set only after `follow`
  // has run its callback. So the focus can move at once, without waiting for a drawing.
  const { tap, focused } = keyboard({ rows: 'a:4 b', filled, getExercises: () => now, ...setup })
  tap(from)
  keyboardCommands.follow(() => {
    now = parseRows('a:4 b')
  })
  expect(focused()).toBe(to)
})

it.each<[name: string, from: string, to: string, setup?: Setup]>([
  ['goes on in the next one', 'a1.1', 'a2.1'],
  ['stays in another one', 'b1.1', 'b1.1'],
  ['leaves another one that is done', 'c1.1', 'a2.1', { isDone: (at) => at.exerciseIndex === 2 }],
])('whoever ticks a set %s', (_, from, to, setup) => {
  const filled: string[] = []
  const { tap, focused } = keyboard({ filled, offered: ['a1.1', 'a2.1'], ...setup })
  tap(from)
  // `push` returns the new length, so the callback both fills a1.1 and reports the set as
  // completed. Had it returned false, nothing would be sent.
  keyboardCommands.passTicked({ exerciseIndex: 0, setIndex: 0 }, () => filled.push('a1.1') > 0)
  expect(focused()).toBe(to)
})

it('closes when the focused cell is removed, without completing anything', () => {
  const { cells, tap, focused, heard } = keyboard()
  tap('a1.1')
  cells.get('a1.1')?.remove()
  // Not even "left" is heard: a removed cell gets no last word, which could otherwise still change
  // its set.
  expect([focused(), heard]).toEqual([undefined, []])
})

it('waits for a set that is not drawn yet, and keeps for it what is typed meanwhile', () => {
  const drawSet = vi.fn()
  const { tap, press, draw, heard } = keyboard({ rows: 'a b', undrawn: ['b'], drawSet })
  tap('a1.2')
  // The first submit leaves a1.2 for b1.1, which doesn't exist yet. The other three keys have no
  // cell to go to and must be kept in their order.
  for (const key of ['submit', '6', 'submit', '8'] as const) press(key)
  expect(drawSet).toHaveBeenCalledWith(expect.objectContaining({ exerciseIndex: 1 }))
  draw(1, 0)
  vi.advanceTimersByTime(100)
  // The slice skips the submit that a1.2 itself heard. Of the kept keys, 6 and submit go to b1.1,
  // and the 8 lands in b1.2 because that submit moved the focus on.
  expect(heard.slice(1)).toEqual([
    ['a1.2', 'left'],
    ['b1.1', { key: '6' }],
    ['b1.1', { key: 'submit' }],
    ['b1.1', 'left'],
    ['b1.2', { key: '8' }],
  ])
})

it('hides when that set never comes', () => {
  const { tap, press, focused } = keyboard({ rows: 'a b', undrawn: ['b'] })
  tap('a1.2')
  press('submit')
  vi.advanceTimersByTime(5000)
  expect(focused()).toBeUndefined()
})

it('takes commands only in front, but is dismissed anywhere', () => {
  const [behind, inFront] = [keyboard({ isInFront: false }), keyboard()]
  // Both keyboards listen to the same bus. The command names a2.1, and only the one in front may
  // follow it.
  behind.tap('d1.1')
  keyboardCommands.focusNextTrackedInput(0, 1, 0)
  expect([behind.focused(), inFront.focused()]).toEqual(['d1.1', 'a2.1'])
  keyboardCommands.dismiss()
  expect([behind.focused(), inFront.focused()]).toEqual([undefined, undefined])
})

function runningMinute() {
  const minute = keyboard({ params: { keyboardType: 'number-timer', duration: 60_000 } })
  minute.tap('a1.1')
  minute.timer.start()
  return { ...minute, state: minute.timer.store.getState }
}

it('a countdown writes the time done at a pause, and its length at the end', async () => {
  const { timer, written, retype, state } = runningMinute()
  await vi.advanceTimersByTimeAsync(10_500)
  timer.pause()
  expect(holdEnd.getState().at).toBe(0)
  // The written value comes back from the owner. It matches what the timer wrote, so it must not
  // end the countdown as another value would.
  retype(11_000)
  await vi.advanceTimersByTimeAsync(30_000)
  timer.start()
  // 60,000 less the 10,500 that ran leaves 49,500. The 30 seconds of the pause don't count, nor
  // does the rounding of the written time to 11,000.
  const end = Date.now() + 49_500
  await vi.advanceTimersByTimeAsync(49_499)
  expect(state().status).toBe('running')
  await vi.advanceTimersByTimeAsync(1)
  expect(written()).toEqual([11_000, 60_000])
  expect(holdEnd.getState().at, 'left to be signalled').toBe(end)
})

it('a stopwatch knows the time that passed while the app slept', () => {
  const { timer, written } = runningMinute()
  timer.stop()
  timer.switchMode()
  timer.start()
  // Moves the clock without firing any timer, so the time has to come from the clock and not from
  // counted ticks. 95,200 is rounded up to 96,000; the countdown stopped at once has written a
  // full second.
  vi.setSystemTime(Date.now() + 95_200)
  timer.pause()
  expect(written()).toEqual([1000, 96_000])
})

it('a started timer locks the keys, and a paused one lets its time be confirmed', () => {
  const { timer, press } = runningMinute()
  // While the timer runs, even `hide` is ignored. After the pause submit works again, but the
  // arrow still doesn't.
  expect([press('down'), press('hide'), press('submit')]).toEqual(['a1.1', 'a1.1', 'a1.1'])
  timer.pause()
  expect([press('down'), press('submit')]).toEqual(['a1.1', 'a1.2'])
})

// Stopping or dismissing writes the 20.5 seconds done, rounded up to 21,000. The other
// interruptions write nothing.
it.each<[string, (minute: ReturnType<typeof runningMinute>) => void, written?: number[]]>([
  ['another cell', ({ tap }) => tap('a2.1')],
  ['another value', ({ retype }) => retype(5000)],
  ['a dismissal, which keeps the time done,', keyboardCommands.dismiss, [21_000]],
  ['■, which keeps it, too,', ({ timer }) => timer.stop(), [21_000]],
  ['leaving the screen', ({ disconnect }) => disconnect()],
])('%s ends a countdown and its signal', async (_, interrupt, written = []) => {
  const minute = runningMinute()
  await vi.advanceTimersByTimeAsync(20_500)
  interrupt(minute)
  // Far more than the 39.5 seconds left, so a countdown that had survived would have written its
  // 60,000 by now.
  await vi.advanceTimersByTimeAsync(120_000)
  expect([minute.state().status, minute.written()]).toEqual(['idle', written])
  expect(holdEnd.getState().at).toBe(0)
})
