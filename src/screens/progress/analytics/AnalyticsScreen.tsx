/*
 * Builds the user's analytics page from the workout history: a body map, a comparison of training
 * volume between two months, and overview cards by body part and by number of workouts. Stores and
 * hooks supply the history, units, calculator and current day; the screen cuts the history to the
 * weeks it needs and turns it into dated points for the cards. Volumes are converted to the user's
 * unit here, before the cards get them. Pressing the map or a volume card leads to the matching
 * detail screen.
 */
import { useMemo } from 'react'
import { StyleSheet, View } from 'react-native'
import type { BodyPart, WorkoutDto } from '#/api'
import { BodyVisualizationAnalytics } from '#/features/charts/muscles/BodyVisualizationAnalytics'
import { useVisualizationData } from '#/features/charts/muscles/useVisualizationData'
import { ComparisonCard, FLAME } from '#/features/charts/overview/ComparisonCard'
import { periodBounds } from '#/features/charts/overview/periodSums'
import {
  type OverviewContainer,
  ZelvoOverviewSummary,
} from '#/features/charts/overview/ZelvoOverviewSummary'
import { useCalculatorOf } from '#/features/charts/useCalculatorOf'
import { useToday } from '#/features/charts/useToday'
import { afterNumber } from '#/localization/heading'
import { useLocalize } from '#/localization/LocalizationContext'
import type { ScreenProps } from '#/navigation/params/all'
import { EmptyListPlaceholder, ScreenScrollView, Spacing } from '#/ui'
import { sum } from '#/utils/lists'
import { useUnits } from '#/workout/arithmetic/useUnits'
import { useWorkoutLogStore } from '#/workout/history/historyStore'
import { useAwaitsHistory } from '#/workout/history/useAwaitsHistory'
import { useLastMonths } from './useLastMonths'
import { rowsOfBodyPart, trainedBodyParts } from './volumes'

export default function AnalyticsScreen({ navigation }: ScreenProps<'Analytics'>) {
  const { t } = useLocalize()
  const { unit, getCurrentUnit } = useUnits()
  const history = useWorkoutLogStore((store) => store.history)
  const calculator = useCalculatorOf()
  const today = useToday()
  const lastWeek = useVisualizationData()
  const { months, compare } = useLastMonths()
  const awaitsHistory = useAwaitsHistory()

  // Memoized because it goes through the whole history; it runs again only when the history or the
  // calculator changes.
  const bodyParts = useMemo(() => trainedBodyParts(history, calculator), [history, calculator])
  // Depends on the day as well, so the lower bound moves on when the date changes while the screen
  // stays open. Both the volume cards and the weekly count draw on this list.
  const lastWeeks = useMemo(() => {
    const { startPeriod } = periodBounds('Weekly', today)
    return history.filter(({ startedAt }) => startedAt > startPeriod)
  }, [history, today])

  const volumeOf = (workouts: WorkoutDto[]) =>
    getCurrentUnit(sum(workouts, calculator.calculateWorkoutVolume), 0)

  // One point for each matching row, not for each workout: a workout with three chest rows gives
  // three points with the same start time, left for the card to add up.
  const volumesOf = (bodyPart: BodyPart) =>
    lastWeeks.flatMap((workout) =>
      rowsOfBodyPart(workout, bodyPart, calculator).map((row) => ({
        startedAt: workout.startedAt,
        value: getCurrentUnit(calculator.calculateExerciseVolume(row)),
      })),
    )

  // The last entry of the history, undefined when there is none. Every overview card gets the same
  // one, whatever its body part or period.
  const first = history.at(-1)
  const volumeCards = bodyParts.map(
    (bodypart): OverviewContainer => ({
      title: t(`enums.body_part.${bodypart}`),
      icon: FLAME,
      data: volumesOf(bodypart),
      first,
      period: 'Weekly',
      subject: t('analytics.volumes'),
      // The unit reads the same for any amount, so the count is ignored here, unlike in the cards
      // that count workouts.
      unitOf: () => unit,
      onPress: () => navigation.navigate('BodyPartVolume', { bodypart }),
    }),
  )

  // The subject is a fixed plural, asked for with a count of 10, while the unit follows the actual
  // number, since its form may change with it.
  const counting = {
    first,
    subject: t('logs.trainings', { count: 10 }),
    unitOf: (count: number) => afterNumber(t('logs.trainings', { count })),
  }
  // Both months in one list, as the monthly card takes its data undivided; the comparison card is
  // given the two sums apart.
  const lastMonths = [...months.current, ...months.prev]
  const countCards: OverviewContainer[] = [
    { ...counting, title: t('calendar.weekly'), period: 'Weekly', data: lastWeeks },
    { ...counting, title: t('calendar.monthly'), period: 'Monthly', data: lastMonths },
  ]

  // Has to stay below all the hooks, because React needs the same hooks in the same order on every
  // render.
  if (awaitsHistory) return <EmptyListPlaceholder loading />
  return (
    <ScreenScrollView testID="analytics">
      <BodyVisualizationAnalytics
        workoutExercises={lastWeek}
        onMuscleGroupPress={(muscleGroup) =>
          navigation.navigate('AnalyticsPerformedExercises', { muscleGroup })
        }
      />
      <View style={styles.section}>
        <ComparisonCard
          header={t('common.summary')}
          title={t('workout.workout_volume')}
          icon={FLAME}
          {...compare(volumeOf(months.current), volumeOf(months.prev))}
          onPress={() => navigation.navigate('TrainingVolume')}
        />
      </View>
      <ZelvoOverviewSummary
        sections={[
          { headerTitle: t('workout.workout_volume'), containers: volumeCards },
          { headerTitle: t('workout.sum_of_workouts'), containers: countCards },
        ]}
      />
    </ScreenScrollView>
  )
}

const styles = StyleSheet.create({
  section: { marginTop: Spacing.Base },
})
