import { Emitter } from '#/utils/emitter'
import type { ExerciseSetPosition } from '#/workout/rows/workOrder'
import type { InputPosition, TrackedPosition } from './types'

interface Events {
  hideKeyboard: undefined
  scrollToRow: ExerciseSetPosition
  focus: InputPosition
  focusNextTrackedInput: TrackedPosition
  adding: undefined
  added: undefined
  ticked: ExerciseSetPosition
}

/** Joins the keyboards of all mounted screens with the rest of the app. */
export const WorkoutKeyboardEmitter = new Emitter<Events>()

/** Every keyboard closes on `dismiss`; the rest is for the keyboard of the screen in front. */
export const keyboardCommands = {
  dismiss: () => WorkoutKeyboardEmitter.emit('hideKeyboard', undefined),
  scrollToRow: (exerciseIndex: number, setIndex: number) =>
    WorkoutKeyboardEmitter.emit('scrollToRow', { exerciseIndex, setIndex }),
  focusInput: (exerciseIndex: number, setIndex: number, inputIndex: number) =>
    WorkoutKeyboardEmitter.emit('focus', { exerciseIndex, setIndex, inputIndex }),
  focusNextTrackedInput: (exerciseIndex: number, setIndex: number, place: number) =>
    WorkoutKeyboardEmitter.emit('focusNextTrackedInput', { exerciseIndex, setIndex, place }),
  /** Whoever was typing goes on in the first set that `add` adds, even as the screen over theirs closes. */
  follow(add: () => void) {
    WorkoutKeyboardEmitter.emit('adding', undefined)
    add()
    WorkoutKeyboardEmitter.emit('added', undefined)
  },
  /** Whoever was typing in a set goes on behind it, if `tick` says that it has completed it. */
  passTicked(set: ExerciseSetPosition, tick: () => boolean) {
    if (tick()) WorkoutKeyboardEmitter.emit('ticked', set)
  },
}
