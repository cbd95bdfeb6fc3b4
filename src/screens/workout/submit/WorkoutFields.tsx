/*
 * Binds the form straight to the workout store. Edits of the name, start and notes are dispatched
 * at once, so there is no draft to save, and checkWorkout and submitWorkout read what was last
 * entered.
 */
import { StyleSheet } from 'react-native'
import { LongText, ShortText } from '#/api'
import { DurationRow } from '#/features/workoutPanel/DurationRow'
import { useLocalize } from '#/localization/LocalizationContext'
import { Row } from '#/ui/components/rows/Row'
import { toTitleCase } from '#/utils/texts'
import { useWorkoutStore } from '#/workout/state/stores'

/**
 * Taken from the store itself, not through the hook, so it can be called without subscribing to
 * anything.
 */
const { dispatch } = useWorkoutStore

/** Name, start, length and notes of the running workout. */
export function WorkoutFields() {
  const { t, moment } = useLocalize()
  const workout = useWorkoutStore((state) => state.workout)
  // A null start must become undefined: moment(undefined) is the current time, while moment(null)
  // is an invalid date that could be neither shown nor picked from.
  const start = moment(workout.startedAt ?? undefined)
  return (
    <Row.Group>
      <Row.Input
        autoFocus
        placeholder={t('workout.workout_name')}
        value={workout.name ?? ''}
        maxLength={ShortText.maxLength}
        onChangeText={(name) => dispatch({ type: '@workout/SET_WORKOUT_NAME', name })}
      />
      <Row.DatePicker
        testID="start_date_input"
        title={t('common.start_date')}
        mode="datetime"
        value={start.valueOf()}
        displayedValue={
          start.isSame(moment(), 'day')
            ? `${t('time.today')} ${start.format('HH:mm')}`
            : toTitleCase(start.format('dd. D.MM HH:mm'))
        }
        maximumDate={new Date()}
        onChange={(date) =>
          dispatch({ type: '@workout/SET_MY_TRAINING_DATE', timestamp: date.getTime() })
        }
      />
      <DurationRow useWorkout={useWorkoutStore} />
      <Row.Input
        multiline
        testID="notes-input"
        placeholder={t('workout.notes')}
        value={workout.notes ?? ''}
        maxLength={LongText.maxLength}
        style={styles.notes}
        onChangeText={(notes) => dispatch({ type: '@workout/SET_NOTES', notes })}
      />
    </Row.Group>
  )
}

/**
 * The multiline notes field grows no higher than this.
 */
const styles = StyleSheet.create({ notes: { maxHeight: 200 } })
