/*
 * Shows the date on which the workout started beside a clock of how long it has run. The workout
 * comes from the store that the context provides. The ticking hook sits in `Elapsed`, so that a
 * tick doesn't render the date again.
 */
import dayjs from 'dayjs'
import { StyleSheet, View } from 'react-native'
import { useClockTimerRendererEffect } from '#/features/keyboard/timers/useClockTimerRendererEffect'
import { PANEL_MARGIN } from '#/features/sets/cellStyles'
import { isolation } from '#/features/sets/isolation'
import { Text } from '#/ui'
import { runningSince } from '#/workout/arithmetic/workoutLength'
import { useWorkoutContext } from '#/workout/WorkoutStoreContext'

export function WorkoutDurationTimer() {
  const useWorkout = useWorkoutContext()
  const startedAt = useWorkout(({ workout }) => workout.startedAt)
  const since = useWorkout(({ workout }) => runningSince(workout))
  if (startedAt === null) return null
  return (
    <View style={isolation.around}>
      <View style={[styles.line, isolation.box]}>
        <Text.HeaderNote testID="header-subtitle" style={[styles.note, styles.date]}>
          {dayjs(startedAt).format('dddd, D MMMM').toUpperCase()}
        </Text.HeaderNote>
        <Elapsed since={since} />
      </View>
    </View>
  )
}

function Elapsed({ since }: { since: number }) {
  // Whole seconds, and never below zero if the start lies ahead of the clock.
  const seconds = useClockTimerRendererEffect((now) =>
    Math.max(Math.floor((now - since) / 1000), 0),
  )
  // Reads the seconds as a time after the epoch, in UTC so that the device's time zone adds
  // nothing: 3725 becomes 1970-01-01T01:02:05.000Z, of which 01:02:05 is cut out.
  const clock = new Date(seconds * 1000).toISOString().slice(11, 19)
  return (
    <Text.HeaderNote testID="header-subtitle" color="primary" size={16} tabular style={styles.note}>
      {clock}
    </Text.HeaderNote>
  )
}

const styles = StyleSheet.create({
  line: { height: 30, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  note: { marginHorizontal: PANEL_MARGIN },
  date: { flexShrink: 1 },
})
