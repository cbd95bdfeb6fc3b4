/*
 * Renders the head of the workout editor as one group of rows, bound to the store that the
 * surrounding context provides. Name, notes and start are read in a single selection, and each
 * edit goes back as a dispatched action, so no draft is kept here. The length is left to
 * DurationRow, which gets the same store as a prop.
 */
import { useShallow } from 'zustand/shallow'
import { LongText, ShortText } from '#/api'
import { useLocalize } from '#/localization/LocalizationContext'
import { Row } from '#/ui/components/rows/Row'
import { useWorkoutContext } from '#/workout/WorkoutStoreContext'
import { DurationRow } from './DurationRow'

/** Name, notes, start and length of the workout in the editor. */
export function EditWorkoutFields() {
  const { t, moment } = useLocalize()
  const useWorkout = useWorkoutContext()
  const { dispatch } = useWorkout
  // The selector builds a new array on each run. useShallow compares its three entries, so changes
  // elsewhere in the workout do not redraw these rows.
  const [name, notes, startedAt] = useWorkout(
    useShallow(({ workout }) => [workout.name, workout.notes, workout.startedAt] as const),
  )
  // A null start is turned into undefined, because a date made from null is invalid while one made
  // from undefined is now. The picker then shows the current time, but nothing is dispatched until
  // a date is chosen.
  const start = moment(startedAt ?? undefined)
  return (
    <Row.Group>
      <Row.Input
        placeholder={t('workout.workout_name')}
        value={name ?? ''}
        maxLength={ShortText.maxLength}
        onChangeText={(name) => dispatch({ type: '@workout/SET_WORKOUT_NAME', name })}
      />
      <Row.Input
        multiline
        placeholder={t('workout.notes')}
        value={notes ?? ''}
        maxLength={LongText.maxLength}
        onChangeText={(notes) => dispatch({ type: '@workout/SET_NOTES', notes })}
      />
      <Row.DatePicker
        title={t('common.start_date')}
        mode="datetime"
        value={start.valueOf()}
        displayedValue={start.format('lll')}
        maximumDate={new Date()}
        onChange={(date) =>
          dispatch({ type: '@workout/SET_MY_TRAINING_DATE', timestamp: date.getTime() })
        }
      />
      <DurationRow useWorkout={useWorkout} />
    </Row.Group>
  )
}
