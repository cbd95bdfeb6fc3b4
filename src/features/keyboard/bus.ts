import { Emitter } from '#/utils/emitter'
import type { ExerciseSetPosition } from '#/workout/rows/workOrder'
import type { InputPosition, TrackedPosition } from './types'

interface Events {
  hideKeyboard: undefined
  moveNext: undefined
  scrollToRow: ExerciseSetPosition
  focus: InputPosition
  focusNextTrackedInput: TrackedPosition
}

/** Joins the keyboards of all mounted screens with the rest of the app. */
export const WorkoutKeyboardEmitter = new Emitter<Events>()

/** Every keyboard closes on `dismiss`; the rest is for the keyboard of the screen in front. */
export const keyboardCommands = {
  dismiss: () => WorkoutKeyboardEmitter.emit('hideKeyboard', undefined),
  scrollToRow: (exerciseIndex: number, setIndex: number) =>
    WorkoutKeyboardEmitter.emit('scrollToRow', { exerciseIndex, setIndex }),
  focusNext: () => WorkoutKeyboardEmitter.emit('moveNext', undefined),
  focusInput: (exerciseIndex: number, setIndex: number, inputIndex: number) =>
    WorkoutKeyboardEmitter.emit('focus', { exerciseIndex, setIndex, inputIndex }),
  focusNextTrackedInput: (exerciseIndex: number, setIndex: number, place: number) =>
    WorkoutKeyboardEmitter.emit('focusNextTrackedInput', { exerciseIndex, setIndex, place }),
}
