import { useState } from 'react'
import { useShallow } from 'zustand/shallow'
import { useClockTimerRendererEffect } from '#/features/keyboard/timers/useClockTimerRendererEffect'
import { SheetDurationTimePicker } from '#/features/pickers/SheetDurationTimePicker'
import { useLocalize } from '#/localization/LocalizationContext'
import { Row } from '#/ui/components/rows/Row'
import { range } from '#/utils/lists'
import { displayDuration } from '#/workout/arithmetic/durations'
import { chosenMinutes, isTooLong, minutesOf } from '#/workout/arithmetic/workoutLength'
import type { WorkoutStore } from '#/workout/state/stores'

/** Up to four hours. */
const DURATIONS = range(49).map((step) => step * 5)

/** How long a workout lasts, as chosen or as measured. */
export function DurationRow({ useWorkout }: { useWorkout: WorkoutStore }) {
  const { t } = useLocalize()
  // Without the sets, which change with every key.
  const workout = useWorkout(
    useShallow(
      ({ workout: { id, startedAt, movedFrom, loggedAt, pausedFor, durationInMinutes } }) => {
        return { id, startedAt, movedFrom, loggedAt, pausedFor, durationInMinutes }
      },
    ),
  )
  const [isChoosing, setChoosing] = useState(false)
  // Save takes the length at the press, and this may have stayed open overnight.
  const minutes = useClockTimerRendererEffect(() => Math.floor(minutesOf(workout)))
  return (
    <>
      <Row.Button
        testID="duration_time_input"
        title={t('workout.duration_time')}
        value={displayDuration(minutes)}
        onPress={() => setChoosing(true)}
      />
      <SheetDurationTimePicker
        visible={isChoosing}
        values={DURATIONS}
        // The time since a workout of last week is no length to start from.
        timestamp={isTooLong(workout) ? 0 : minutesOf(workout)}
        display={displayDuration}
        setValue={(choice) =>
          useWorkout.dispatch({
            type: '@workout/SET_DURATION',
            minutes: chosenMinutes(choice, workout),
          })
        }
        onClose={() => setChoosing(false)}
      />
    </>
  )
}
