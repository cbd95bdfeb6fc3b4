/*
 * Lets the user pick a range of days and share the workouts in it as CSV. The range starts out as
 * the whole history, from the oldest start time to the newest, and the same two bounds give the
 * count on the button and go to the export.
 */
import { useState } from 'react'
import { useLocalize } from '#/localization/LocalizationContext'
import { Button, EmptyListPlaceholder, ScreenScrollView, Spacer, useTheme } from '#/ui'
import { Container } from '#/ui/components/pieces/Container'
import { FooterRow } from '#/ui/components/rows/FooterRow'
import { Row } from '#/ui/components/rows/Row'
import { max, min } from '#/utils/lists'
import { shareWorkoutDataCsv } from '#/workout/export/workoutCsv'
import { useWorkoutLogStore } from '#/workout/history/historyStore'
import { useAwaitsHistory } from '#/workout/history/useAwaitsHistory'

const DAY = 'DD.MM.YYYY'

export default function ExportWorkoutDataScreen() {
  const { t, moment } = useLocalize()
  const { appStyle } = useTheme()
  const history = useWorkoutLogStore((store) => store.history)
  // An empty history gives 0 for both ends; the pickers are then hidden and the button is
  // disabled.
  const oldest = min(history, ({ startedAt }) => startedAt)?.startedAt ?? 0
  const newest = max(history, ({ startedAt }) => startedAt)?.startedAt ?? 0
  // An end that nobody has picked follows the history, which may still be arriving.
  const [start = oldest, setStart] = useState<number>()
  // A picked day is stored as its first millisecond for the start and its last for the end, so
  // both days count in full. If the oldest workout began at 18:30 and its day is picked, start
  // becomes 00:00, before oldest; Math.min and Math.max widen the pickers' limits to hold such
  // values.
  const [end = newest, setEnd] = useState<number>()
  // Both bounds are inclusive, so the untouched range counts the oldest and the newest workout
  // too.
  const count = history.filter(({ startedAt }) => startedAt >= start && startedAt <= end).length
  // Takes two workouts or more: with a single one the screen says there is nothing to export.
  const isEnabled = history.length > 1

  // This hook runs on every render, after the others and before any return, so the order of hooks
  // holds.
  if (useAwaitsHistory()) return <EmptyListPlaceholder loading />
  return (
    <ScreenScrollView>
      <FooterRow isNewDesign={appStyle === 'v2'}>
        {isEnabled
          ? t('settings.export_workouts.select_data_range_to_export_workout_to_csv_description')
          : t('settings.export_workouts.no_data_to_export')}
      </FooterRow>
      {isEnabled && (
        <Row.Group>
          <Row.DatePicker
            hideArrow
            title={t('common.start_date')}
            value={start}
            displayedValue={moment(start).format(DAY)}
            minimumDate={new Date(Math.min(oldest, start))}
            maximumDate={new Date(end)}
            onChange={(day) => setStart(moment(day).startOf('day').valueOf())}
          />
          <Row.DatePicker
            hideArrow
            title={t('common.end_date')}
            value={end}
            displayedValue={moment(end).format(DAY)}
            minimumDate={new Date(start)}
            maximumDate={new Date(Math.max(newest, end))}
            onChange={(day) => setEnd(moment(day).endOf('day').valueOf())}
          />
        </Row.Group>
      )}
      <Spacer x={2} />
      <Container>
        <Button
          title={t('settings.export_workouts.export_number_of_workouts', { count })}
          disabled={!isEnabled}
          onPress={() => shareWorkoutDataCsv(start, end)}
        />
      </Container>
    </ScreenScrollView>
  )
}
