/*
 * Shows the workout history as a scrolling calendar of months, the newest first, from the current
 * month back to the month of `earliestDay`. The workouts are grouped by day only when the history
 * changes, and every month receives the same groups and both limits.
 */
import { useMemo } from 'react'
import { useToday } from '#/features/charts/useToday'
import { useLocalize } from '#/localization/LocalizationContext'
import { Header, ScreenFlatList } from '#/ui'
import { useHeader } from '#/ui/components/screens/useHeader'
import { useLeave } from '#/ui/components/screens/useLeave'
import { useWorkoutLogStore } from '#/workout/history/historyStore'
import { CalendarMonth } from './CalendarMonth'
import { dayKey, earliestDay, monthsBetween, workoutsByDay } from './calendar'

export default function LogsCalendarScreen() {
  const { t, moment } = useLocalize()
  const { leave } = useLeave()
  const history = useWorkoutLogStore((store) => store.history)
  const byDay = useMemo(() => workoutsByDay(history), [history])
  const today = moment(useToday())
  // `earliestDay` looks at the last entry alone, so this relies on the history being kept newest
  // first.
  const earliest = earliestDay(history, today)

  useHeader({
    headerRight: () => (
      <Header.Icon name="list-outline" aria-label={t('logs.workouts')} onPress={leave} />
    ),
  })

  return (
    <ScreenFlatList
      data={monthsBetween(earliest, today)}
      keyExtractor={dayKey}
      renderItem={({ item }) => <CalendarMonth month={item} {...{ byDay, earliest, today }} />}
    />
  )
}
