/*
 * Asks for the names that saving needs and passes control on through callbacks. A blank answer
 * brings the question back, and checkWorkout reads the store afresh in each round.
 */
import { ShortText } from '#/api'
import { refuseTooLong } from '#/features/workoutPanel/refuseTooLong'
import { i18n } from '#/localization/i18n'
import { dialogs } from '#/platform/dialogs'
import { isAndroid } from '#/platform/flags'
import { useWorkoutStore } from '#/workout/state/stores'

/**
 * In milliseconds. Even 0 lets the dialog's callback return before the next prompt opens.
 */
const PAUSE_BEFORE_ASKING_AGAIN = isAndroid ? 500 : 0

const asName = (answer = '') => answer.trim().slice(0, ShortText.maxLength)

/** Goes on once the running workout has a name and a believable length. */
export function checkWorkout(onPassed: () => void) {
  const { workout, inProgress } = useWorkoutStore.getState()
  // A second press of Save, or another window, may come after the end.
  if (!inProgress) return
  if (!workout.name?.trim()) {
    dialogs.prompt(i18n.t('submit_workout.workout_name_is_required'), undefined, (answer) => {
      const name = asName(answer)
      if (!name) return void setTimeout(checkWorkout, PAUSE_BEFORE_ASKING_AGAIN, onPassed)
      useWorkoutStore.dispatch({ type: '@workout/SET_WORKOUT_NAME', name })
      // Starts over, so the length is checked too: a nameless workout of 13 hours gets its name
      // and is then refused.
      checkWorkout(onPassed)
    })
  } else if (!refuseTooLong(workout)) onPassed()
}

/**
 * Calls onName with a trimmed, non-empty name, or not at all if the user cancels.
 */
export function askForRoutineName(onName: (name: string) => void, message?: string) {
  function save(answer?: string) {
    const name = asName(answer)
    if (name) onName(name)
    else askForRoutineName(onName, i18n.t('submit_workout.name_cannot_be_empty'))
  }
  dialogs.prompt(
    i18n.t('submit_workout.enter_name_for_routine'),
    message,
    [
      { text: i18n.t('common.button.save'), onPress: save },
      { text: i18n.t('common.button.cancel'), style: 'cancel' },
    ],
    'plain-text',
    useWorkoutStore.getState().workout.name ?? undefined,
  )
}
