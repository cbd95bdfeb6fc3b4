import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { LongText, ShortText } from '#/api'
import { useClockTimerRendererEffect } from '#/features/keyboard/timers/useClockTimerRendererEffect'
import { SheetDurationTimePicker } from '#/features/pickers/SheetDurationTimePicker'
import { useLocalize } from '#/localization/LocalizationContext'
import { Row } from '#/ui/components/rows/Row'
import { range } from '#/utils/lists'
import { toTitleCase } from '#/utils/texts'
import { displayDuration } from '#/workout/arithmetic/durations'
import { chosenMinutes, isTooLong, minutesOf } from '#/workout/arithmetic/workoutLength'
import { useWorkoutStore } from '#/workout/state/stores'

const { dispatch } = useWorkoutStore

/** Up to four hours. */
const DURATIONS = range(49).map((step) => step * 5)

/** Name, start, length and notes of the running workout. */
export function WorkoutFields() {
  const { t, moment } = useLocalize()
  const workout = useWorkoutStore((state) => state.workout)
  const [isChoosingDuration, setChoosingDuration] = useState(false)
  const start = moment(workout.startedAt ?? undefined)
  // Save takes the length at the press, and this may have stayed open overnight.
  const minutes = useClockTimerRendererEffect(() => Math.floor(minutesOf(workout)))

  return (
    <>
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
        <Row.Button
          testID="duration_time_input"
          title={t('workout.duration_time')}
          value={displayDuration(minutes)}
          onPress={() => setChoosingDuration(true)}
        />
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
      <SheetDurationTimePicker
        visible={isChoosingDuration}
        values={DURATIONS}
        // The time since a workout of last week is no length to start from.
        timestamp={isTooLong(workout) ? 0 : minutesOf(workout)}
        display={displayDuration}
        setValue={(choice) =>
          dispatch({ type: '@workout/SET_DURATION', minutes: chosenMinutes(choice, workout) })
        }
        onClose={() => setChoosingDuration(false)}
      />
    </>
  )
}

const styles = StyleSheet.create({ notes: { maxHeight: 200 } })
