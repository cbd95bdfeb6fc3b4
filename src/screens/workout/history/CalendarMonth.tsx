/*
 * Draws one month as a grid of weeks, in which days with workouts are coloured and can be pressed.
 * `CalendarMonth` looks up the workouts of each day and passes them to `Day`, which picks the
 * plain or the coloured form. The keys of `byDay` must come from `dayKey`, or the lookup finds
 * nothing. Days of a neighbouring month keep their place in the week but stay empty, so that the
 * columns line up.
 */
import type { Dayjs } from 'dayjs'
import { StyleSheet, View } from 'react-native'
import type { WorkoutDto } from '#/api'
import { showWorkoutDetails } from '#/features/workoutLog/showWorkoutDetails'
import { toHeading } from '#/localization/heading'
import { Radius, Spacing, Text, useTheme } from '#/ui'
import { OpacityTouchable } from '#/ui/buttons/OpacityTouchable'
import { KEEPS_COLOR } from '#/ui/theme/keepsColor'
import { toTitleCase } from '#/utils/texts'
import { dayKey, markOf, weeksOf } from './calendar'

interface Bounds {
  earliest: Dayjs
  today: Dayjs
}

interface Props extends Bounds {
  month: Dayjs
  byDay: Record<string, WorkoutDto[]>
}

export function CalendarMonth({ month, byDay, ...bounds }: Props) {
  const weeks = weeksOf(month)
  return (
    <View style={styles.month}>
      <Text variant="title3" weight="700" role="heading" aria-level={2} style={styles.title}>
        {toHeading(month.format('MMMM YYYY'))}
      </Text>
      <View aria-hidden style={styles.week}>
        {weeks[0]?.map((day) => (
          <Text key={day.day()} variant="caption1" color="inactive" style={styles.weekday}>
            {toTitleCase(day.format('dd'))}
          </Text>
        ))}
      </View>
      {weeks.map((week) => (
        <View key={week[0]?.valueOf()} style={styles.week}>
          {week.map((day) => (
            <View key={day.day()} style={styles.place}>
              {day.month() === month.month() && (
                <Day day={day} workouts={byDay[dayKey(day)]} {...bounds} />
              )}
            </View>
          ))}
        </View>
      ))}
    </View>
  )
}

/**
 * A day without an entry in `byDay` arrives as undefined and is treated like an empty list.
 */
function Day(props: Bounds & { day: Dayjs; workouts: WorkoutDto[] | undefined }) {
  const { day, workouts = [], earliest, today } = props
  const { colors } = useTheme()
  // False on other days, which a style array ignores. The ring sets the border and the mark the
  // background, so today can show both.
  const ring = day.isSame(today, 'day') && { borderWidth: 2, borderColor: colors.Font }
  const [first] = workouts
  if (!first) {
    // Compared by the day, so the earliest day itself still counts as inside, even if `earliest`
    // falls late in it.
    const isOutside = day.isBefore(earliest, 'day') || day.isAfter(today)
    return (
      <View style={[styles.disc, ring]}>
        <Text variant="callout" tabular color={isOutside ? 'inactive' : undefined}>
          {day.date()}
        </Text>
      </View>
    )
  }
  // With several workouts on a day, the last in the list gives the colour, while the label and the
  // press belong to the first. The last one is sure to exist, as an empty list has returned above.
  const mark = { ...KEEPS_COLOR, backgroundColor: colors[markOf(workouts.at(-1)!)] }
  return (
    <OpacityTouchable
      aria-label={`${first.name} ${day.format('LL')}`}
      onPress={() => showWorkoutDetails(first)}
      style={styles.target}
    >
      <View style={[styles.disc, ring, mark]}>
        <Text variant="callout" weight="700" tabular color="appearance">
          {day.date()}
        </Text>
      </View>
    </OpacityTouchable>
  )
}

/**
 * Without `as const` these values would widen to `string`, which the style types don't accept.
 */
const centred = { alignItems: 'center', justifyContent: 'center' } as const

/**
 * `weekday` and `place` share the width by the same `flex: 1`, which keeps each name above its
 * column. The pressable target fills the 44 points of a place, around a disc of 36.
 */
const styles = StyleSheet.create({
  month: { paddingHorizontal: Spacing.Base, paddingTop: Spacing.Large },
  title: { marginHorizontal: Spacing.Base, marginBottom: 12 },
  week: { flexDirection: 'row' },
  weekday: { flex: 1, marginBottom: 4, textAlign: 'center' },
  place: { ...centred, flex: 1, height: 44 },
  target: { ...centred, width: 44, height: 44, borderRadius: Radius.Full },
  disc: { ...centred, width: 36, height: 36, borderRadius: Radius.Full },
})
