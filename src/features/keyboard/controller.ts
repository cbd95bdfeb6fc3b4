import { app } from '#/platform/app'
import { systemKeyboard } from '#/platform/systemKeyboard'
import { globalMMKV, MMKVKeys } from '#/services/storage/settings'
import { useTrainingBandStore } from '#/state/bands/bandStore'
import { INTERVAL_MS } from '#/ui/components/gestures/doubleTap'
import { all } from '#/utils/subscriptions'
import type { ExerciseSetPosition } from '#/workout/rows/workOrder'
import { WorkoutKeyboardEmitter } from './bus'
import type { InputGrid, WorkoutInputHandle } from './grid/inputGrid'
import { createMoves, type GridShape } from './grid/moves'
import { createSetWaiter } from './grid/setWaiter'
import { giveFeedback, isLocked } from './keyRules'
import { isCellPressedSince } from './secondPress'
import { asChoice, heaviestFirst } from './selectors/choices'
import { createCompactTimer } from './timers/compactTimerControls'
import { isDuration, type KeyPress, type WorkoutKeyboardParams } from './types'

/** The screen, as its keyboard sees it. */
export interface KeyboardHost extends GridShape {
  isInFront: boolean
  scrollIntoView(cell: WorkoutInputHandle, how?: { isOpening?: boolean; mayStay?: boolean }): void
  drawSet(set: ExerciseSetPosition): void
}

/** A text field that was tapped just before may bring up its keyboard so much later. */
const LATE_SYSTEM_KEYBOARD = 500

export type KeyboardController = ReturnType<typeof createKeyboardController>

/** All that a keyboard does, apart from being drawn. */
export function createKeyboardController(grid: InputGrid, host: () => KeyboardHost) {
  const waiter = createSetWaiter(grid, (set) => host().drawSet(set))
  const moves = createMoves(grid, waiter, host)
  const timer = createCompactTimer((millis) =>
    grid.getFocusedInput()?.press({ key: 'time', millis }),
  )
  let lateCheck: ReturnType<typeof setTimeout> | undefined
  let setEndedAt = -Infinity
  let isTicking = false

  function hide() {
    waiter.cancel()
    keepTime()
    grid.blur()
  }

  /** Whoever leaves in the middle of a timed set has done it so far. A length that was typed stays. */
  function keepTime() {
    const { mode, duration } = timer.store.getState()
    const { focused: cell, params } = grid.store.getState()
    const isTyped = !cell?.isEmpty() && params.duration === duration
    if (mode === 'stopwatch' || !isTyped) timer.pause()
  }

  function deliver(typed: KeyPress, isHeld = false) {
    const { focused: cell, params } = grid.store.getState()
    if (!cell || isLocked(typed.key, timer.store.getState().status)) return
    const press = asChoice(typed, params, bandWeights())
    const { key } = press
    const isChosen = params.keyboardType === 'band' || params.keyboardType === 'rpe'
    const hadNothingToDelete = (cell.isEmpty() || isChosen) && cell.isBlank()
    cell.press(press)
    // What the press has set off may have moved the focus already, or is about to.
    if (grid.getFocusedInput() !== cell || waiter.isWaiting()) return

    const [backwards, forwards] = app.isRTL() ? ['right', 'left'] : ['left', 'right']
    if (key === 'hide') hide()
    else if (key === 'up' || key === 'down') moves.vertical(cell.position, key === 'up' ? -1 : 1)
    else if (key === 'submit' || key === forwards) moves.next(cell.position, key === forwards)
    else if (key === backwards || (key === 'Backspace' && hadNothingToDelete && !isHeld)) {
      moves.previous(cell.position, key === backwards)
    }
  }

  /** A double tap on ✓ confirms both values of a set, but not the only ones of two sets. */
  function tap(press: KeyPress) {
    const cell = press.key === 'submit' ? grid.getFocusedInput() : null
    const endsSet = cell && !moves.nextInSet(cell.position)
    const now = performance.now()
    const isSoon = now - setEndedAt < INTERVAL_MS && !isCellPressedSince(setEndedAt)
    if (endsSet && isSoon) return
    deliver(press)
    // Behind a correction, ✓ leaves its set from any cell.
    setEndedAt = endsSet || (cell && !moves.cellIn(cell.position)) ? now : -Infinity
  }

  function open(cell: WorkoutInputHandle) {
    waiter.cancel()
    clearTimeout(lateCheck)
    if (systemKeyboard.isVisible()) systemKeyboard.dismiss()
    else lateCheck = setTimeout(dismissLateSystemKeyboard, LATE_SYSTEM_KEYBOARD)
    host().scrollIntoView(cell, { mayStay: isTicking })
  }

  /** The next box must not move under the finger: a double tap would tick it, too. */
  function passTicked(set: ExerciseSetPosition) {
    isTicking = true
    moves.passTicked(set)
    isTicking = false
  }

  function dismissLateSystemKeyboard() {
    if (grid.getFocusedInput() && host().isInFront) systemKeyboard.dismiss()
  }

  /** What is typed goes where Tab has led, unless a started timer holds the focus. */
  function tabTo(cell: WorkoutInputHandle) {
    const focused = grid.getFocusedInput()
    const isTimed = timer.store.getState().status !== 'idle'
    if (focused && focused !== cell && !isTimed) grid.leadTo(cell)
  }

  function scrollToRow(set: ExerciseSetPosition) {
    moves.withSet(set, ([first]) => first && host().scrollIntoView(first))
  }

  const inFront =
    <Payload>(act: (payload: Payload) => void) =>
    (payload: Payload) => {
      if (host().isInFront) act(payload)
    }

  return {
    timer,
    hide,

    /** For when the phone was turned, or the window resized. */
    keepInSight() {
      const cell = grid.getFocusedInput()
      if (cell && host().isInFront) host().scrollIntoView(cell)
    },

    /** A key of the keyboard on the screen. */
    press: inFront((press: KeyPress) => {
      giveFeedback(press.key, grid.store.getState().params)
      waiter.afterwards(() => tap(press))
    }),

    /** A key of a hardware keyboard. One that is held erases its cell, and no other. */
    type: inFront(({ isHeld, ...press }: KeyPress & { isHeld?: boolean }) =>
      waiter.afterwards(() => deliver(press, isHeld)),
    ),

    /** Starts to listen, and returns the way to end it. */
    connect() {
      return all(
        grid.events.on('open', open),
        grid.events.on('pressedAgain', timer.showDigits),
        grid.events.on('tab', inFront(tabTo)),
        grid.store.subscribe(({ focused, params }, before) => {
          const { duration = 0 } = params
          if (focused !== before.focused) timer.reset(duration, clockFor(focused, params))
          else if (duration !== before.params.duration) timer.follow(duration)
        }),
        systemKeyboard.onWillShow(inFront(hide)),
        WorkoutKeyboardEmitter.on('hideKeyboard', hide),
        WorkoutKeyboardEmitter.on('scrollToRow', inFront(scrollToRow)),
        WorkoutKeyboardEmitter.on('focus', inFront(moves.focus)),
        WorkoutKeyboardEmitter.on('focusNextTrackedInput', inFront(moves.focusTracked)),
        WorkoutKeyboardEmitter.on('adding', moves.noteSets),
        WorkoutKeyboardEmitter.on('added', moves.focusAdded),
        WorkoutKeyboardEmitter.on('ticked', inFront(passTicked)),
        () => clearTimeout(lateCheck),
        waiter.cancel,
        timer.drop,
      )
    },
  }
}

/** Whoever has chosen the stopwatch finds it again, but not where there is a time to correct. */
function clockFor(cell: WorkoutInputHandle | null, params: WorkoutKeyboardParams) {
  const isTimed = isDuration(params.keyboardType) && !params.disableTimerAndStopwatch
  const isChosen = globalMMKV.getBoolean(MMKVKeys.WORKOUT_SETTINGS.STOPWATCH)
  return cell?.isEmpty() && isTimed && isChosen ? 'stopwatch' : 'timer'
}

const bandWeights = () =>
  heaviestFirst(Object.values(useTrainingBandStore.getState().trainingBands)).map(
    ({ weight }) => weight,
  )
