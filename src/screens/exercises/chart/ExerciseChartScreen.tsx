/*
 * Shows the history of one exercise, the user's own or a pupil's: a chart on top and the workouts
 * with their sets below. The screen resolves the id and mounts History only once the exercise is
 * found. History reduces the log to sections, and the chart data is cut from these by the chosen
 * period, while the list shows them all. For a pupil, more of the log is fetched while it falls
 * short of the period.
 */
import { useEffect, useMemo } from 'react'
import { View } from 'react-native'
import type { ExerciseDto, WorkoutDto } from '#/api'
import { CurveContext, PeriodContext } from '#/features/charts/exercise/contexts'
import { MultipleChart } from '#/features/charts/exercise/historyCharts'
import { PeriodPicker } from '#/features/charts/PeriodPicker'
import { type ChartPeriod, periodStart } from '#/features/charts/periods'
import { useIsLogOf } from '#/features/exercises/useIsLogOf'
import { SetDetailsComponent } from '#/features/workoutLog/details/SetDetailsComponent'
import { useLocalize } from '#/localization/LocalizationContext'
import type { ScreenProps } from '#/navigation/params/all'
import { useStackNavigation } from '#/navigation/useStackNavigation'
import { fetchPupilWorkouts } from '#/state/coach/pupilRecords'
import { useAwaitsPupilLog, useUserOrPupilLog } from '#/state/coach/pupilWorkoutLog'
import {
  createStyleSheet,
  EmptyListPlaceholder,
  EmptyPlaceholder,
  Radius,
  ScreenSectionList,
  Spacing,
  useStyles,
} from '#/ui'
import { MissingRecord } from '#/ui/components/screens/MissingRecord'
import { useHeader } from '#/ui/components/screens/useHeader'
import { useExercise } from '../useExercise'
import { ChartMenu } from './ChartMenu'
import { useChartSettings } from './useChartSettings'
import { WorkoutTitle } from './WorkoutTitle'

export default function ExerciseChartScreen({ route }: ScreenProps<'ExerciseChart'>) {
  const { id, pupilId } = route.params
  const { t } = useLocalize()
  const { exercise, ...lookup } = useExercise(id)
  // History is a component of its own so that its hooks can count on an exercise; they could not
  // follow this return in the same component.
  if (!exercise) return <MissingRecord {...lookup} title={t('exercise.not_found')} />
  return <History exercise={exercise} pupilId={pupilId} />
}

function History({ exercise, pupilId }: { exercise: ExerciseDto; pupilId?: string }) {
  const { t } = useLocalize()
  const styles = useStyles(themed)
  const navigation = useStackNavigation()
  const settings = useChartSettings(exercise, pupilId)
  const log = useUserOrPupilLog(pupilId)
  const isOfExercise = useIsLogOf(exercise.id)
  const { period } = settings
  usePagesOf(period, log, pupilId)
  useHeader({
    headerBackTitle: t('common.button.back'),
    headerRight: () => <ChartMenu settings={settings} />,
  })

  // An empty array makes flatMap drop a workout that lacks the exercise. A workout may contain it
  // more than once, and then its section has an item for each.
  const sections = useMemo(
    () =>
      log.flatMap((workout) => {
        const data = workout.workoutExercises.filter(isOfExercise)
        return data.length > 0 ? { key: workout.id, workout, data } : []
      }),
    [log, isOfExercise],
  )
  // Only workouts that began after the period's start are charted. The log runs from the newest to
  // the oldest, so reverse puts the chart's data in order of time; it acts on the array that map
  // has just made and leaves sections untouched. Each entry gets the id of the exercise on screen,
  // whatever id the logged one carries.
  const historyData = useMemo(() => {
    const start = periodStart(period)
    return sections
      .filter(({ workout }) => workout.startedAt > start)
      .map(({ workout, data }) => ({
        startedAt: workout.startedAt,
        exercises: data.map(({ sets }) => ({ exerciseId: exercise.id, sets })),
      }))
      .reverse()
  }, [sections, period, exercise.id])

  // Passes the ids of the whole log along, including workouts that are not listed here.
  const openWorkout = (workoutId: string) =>
    navigation.push('WorkoutDetails', { workoutId, workoutIds: log.map(({ id }) => id) })

  // Comes after the other hooks, because an earlier return would change how many of them run from
  // one render to the next. The header and the paging are therefore already at work while the log
  // is awaited.
  if (useAwaitsPupilLog(pupilId)) return <EmptyListPlaceholder loading />
  return (
    <ScreenSectionList
      stickySectionHeadersEnabled
      sections={sections}
      keyExtractor={({ id }) => id}
      ListHeaderComponent={
        <View testID="history-chart" style={styles.chart}>
          <PeriodPicker period={period} onChange={settings.setPeriod} />
          <CurveContext value={settings.curveType}>
            <PeriodContext value={period}>
              <MultipleChart {...{ historyData, pupilId }} visibleCharts={settings.visible} />
            </PeriodContext>
          </CurveContext>
        </View>
      }
      ListEmptyComponent={<EmptyPlaceholder style={styles.empty} />}
      renderSectionHeader={({ section: { workout } }) => (
        <WorkoutTitle
          workout={workout}
          onPress={pupilId ? undefined : () => openWorkout(workout.id)}
        />
      )}
      renderItem={({ item }) => (
        <SetDetailsComponent
          hideSupersetPrefix
          exercise={exercise}
          workoutExercise={item}
          style={styles.sets}
        />
      )}
    />
  )
}

/** A pupil's log is loaded page by page: the chart needs all that its period reaches back to. */
function usePagesOf(period: ChartPeriod, log: readonly WorkoutDto[], pupilId?: string) {
  // A page that arrives changes the log and runs the effect again, so fetching goes on until the
  // oldest workout reaches the period's start. If the log stays the same, the chain ends.
  useEffect(() => {
    // The last entry is the oldest one loaded. An empty log counts as Infinity, which makes a
    // pupil's first page be fetched whatever the period.
    const loadedSince = log.at(-1)?.startedAt ?? Infinity
    if (pupilId && loadedSince > periodStart(period)) void fetchPupilWorkouts(pupilId)
  }, [period, log, pupilId])
}

const themed = createStyleSheet((colors) => ({
  chart: { gap: Spacing.Base, padding: Spacing.Horizontal },
  empty: { paddingVertical: 48 },
  sets: {
    marginBottom: 12,
    marginHorizontal: Spacing.Horizontal,
    padding: Spacing.Base,
    borderRadius: Radius.Medium,
    backgroundColor: colors.BackgroundSecondary,
  },
}))
