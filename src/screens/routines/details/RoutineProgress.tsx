/*
 * Shows how a routine has gone so far: a statistics header, a volume chart with totals, the latest
 * workouts started from it, and when it was last updated. The routine's id goes to useRoutineLogs,
 * and that one list feeds the chart, the totals, the rows and the ids handed to the details modal.
 * While the list is empty, the statistics header stays and a placeholder stands in for the rest.
 */
import { useMemo } from 'react'
import { StyleSheet, View } from 'react-native'
import type { RoutineDto, WorkoutDto } from '#/api'
import { BaseChart } from '#/features/charts/BaseChart'
import { useDataConverter } from '#/features/charts/useDataConverter'
import { dayText } from '#/localization/dayText'
import { useLocalize } from '#/localization/LocalizationContext'
import { labelled } from '#/localization/labelled'
import { toSentence } from '#/localization/sentence'
import { useStackNavigation } from '#/navigation/useStackNavigation'
import { EmptyPlaceholder, icons, SectionHeader, Spacing, Text } from '#/ui'
import { ThemedContainer } from '#/ui/components/cards/ThemedContainer'
import { Row } from '#/ui/components/rows/Row'
import { displayDuration } from '#/workout/arithmetic/durations'
import { historyHelpers } from '#/workout/history/historyHelpers'
import { useRoutineLogs } from '../useRoutine'

/**
 * Limits the rows and nothing else: with 12 logs, 5 rows are listed while the chart and the totals
 * still take in all 12.
 */
const LATEST_LOGS = 5

/** What has come of a routine so far. */
export function RoutineProgress({
  routine: { id: routineId, updatedAt },
}: {
  routine: RoutineDto
}) {
  const { t, moment } = useLocalize()
  const navigation = useStackNavigation()
  const logs = useRoutineLogs(routineId)
  // Built ahead of the early return because the screen with logs and the one without both show it.
  const statistics = (
    <SectionHeader
      title={t('statistics.statistics')}
      rightButton={{
        title: t('common.button.show_all'),
        icon: icons.arrowRight,
        onPress: () => navigation.navigate('RoutineStatistics', { routineId }),
      }}
    />
  )

  // Sends the ids of all logs in list order, not just those of the visible rows. With 12 logs, a
  // press on the third row sends that log's id together with 12 ids.
  function showLog(workoutId: string) {
    const params = { workoutId, workoutIds: logs.map(({ id }) => id) }
    navigation.navigate('Modal', { screen: 'WorkoutDetails', params })
  }

  // The hooks stay above this return, since React needs the same hooks on every render. Past it,
  // Volume can count on at least one log.
  if (logs.length === 0) {
    return (
      <>
        {statistics}
        <EmptyPlaceholder style={styles.noLogs} />
      </>
    )
  }
  return (
    <>
      {statistics}
      <Volume logs={logs} />
      <SectionHeader
        title={t('logs.header')}
        rightButton={{
          icon: icons.arrowRight,
          onPress: () => navigation.navigate('RoutineWorkoutHistory', { routineId }),
        }}
      />
      <Row.Group>
        {logs.slice(0, LATEST_LOGS).map((log) => (
          <Row.Button
            key={log.id}
            title={`PR x ${historyHelpers.countRecords(log)}`}
            value={dayText(log.startedAt)}
            onPress={() => showLog(log.id)}
          />
        ))}
      </Row.Group>
      {updatedAt ? (
        <Text variant="footnote" color="inactive" style={styles.updated}>
          {labelled(t('routine.last_updated'), moment(updatedAt).format('LLL'))}
        </Text>
      ) : null}
    </>
  )
}

/**
 * Expects a non-empty list. One log gives the totals and a placeholder in place of the chart; from
 * two logs on, the chart is drawn.
 */
function Volume({ logs }: { logs: WorkoutDto[] }) {
  const { t } = useLocalize()
  const { convertToVolumeChartData } = useDataConverter()
  // useRoutineLogs memoizes its list, so a render that changes neither the list nor the converter
  // reuses the points.
  const points = useMemo(() => convertToVolumeChartData(logs), [convertToVolumeChartData, logs])
  // An average of 0 leaves its line out below. The comparison with 0 matters: a bare 0 before &&
  // would be rendered inside a View, where React Native allows no text.
  const duration = historyHelpers.getAverageDuration(logs)
  return (
    <ThemedContainer style={styles.box}>
      <Text weight="600">{t('routine.routine_volume')}</Text>
      {logs.length > 1 ? (
        <BaseChart data={points} height={180} />
      ) : (
        <EmptyPlaceholder title={toSentence(t('common.not_enough_data'))} style={styles.oneLog} />
      )}
      <View style={styles.totals}>
        {duration > 0 && (
          <Total label={t('statistics.average_duration')} value={displayDuration(duration)} />
        )}
        <Total label={t('workout.sum_of_workouts')} value={logs.length} />
        <Total label={t('routine.sum_of_records')} value={historyHelpers.countRecords(logs)} />
      </View>
    </ThemedContainer>
  )
}

const Total = ({ label, value }: { label: string; value: string | number }) => (
  <Text variant="subhead" color="inactive">
    {label}:{' '}
    <Text variant="subhead" weight="600" tabular>
      {value}
    </Text>
  </Text>
)

const styles = StyleSheet.create({
  noLogs: { marginVertical: 50 },
  oneLog: { margin: 40 },
  box: { gap: Spacing.Base },
  totals: { gap: 4 },
  updated: { marginVertical: Spacing.Large, marginHorizontal: Spacing.Horizontal },
})
