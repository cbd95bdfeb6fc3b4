/*
 * Lists the logged workouts, narrowed by the text in the search field. History and search text go
 * through `filterWorkoutLog`, whose two results feed the section list, while a header button leads
 * to the calendar.
 */
import { useLayoutEffect, useMemo } from 'react'
import { useHeaderSearch } from '#/features/search/useHeaderSearch'
import { WorkoutLogSectionList } from '#/features/workoutLog/list/WorkoutLogSectionList'
import { useLocalize } from '#/localization/LocalizationContext'
import type { ScreenProps } from '#/navigation/params/all'
import { Header, icons } from '#/ui'
import { filterWorkoutLog } from '#/workout/history/filterWorkoutLog'
import { useWorkoutLogStore } from '#/workout/history/historyStore'

export default function WorkoutLogTabScreen({ navigation }: ScreenProps<'TrainingHistory'>) {
  const { t } = useLocalize()
  const history = useWorkoutLogStore((store) => store.history)
  const search = useHeaderSearch()
  // Memoized so that renders for other reasons don't filter the whole history again.
  const { data, noQueryData } = useMemo(
    () => filterWorkoutLog(history, search.text),
    [history, search.text],
  )

  // A layout effect runs before painting, so the header doesn't first show up without its button.
  useLayoutEffect(() => {
    navigation.setOptions({
      headerRight: () => (
        <Header.Icon
          {...icons.calendarOutline}
          aria-label={t('logs.calendar')}
          onPress={() => navigation.navigate('CalendarLogs')}
        />
      ),
    })
  }, [navigation, t])

  return (
    <>
      {search.field}
      <WorkoutLogSectionList history={data} noQueryData={noQueryData} searchText={search.text} />
    </>
  )
}
