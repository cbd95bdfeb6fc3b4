import { useMemo } from 'react'
import type { Comparison } from '#/features/charts/ComparisonBar'
import { useToday } from '#/features/charts/useToday'
import { useLocalize } from '#/localization/LocalizationContext'
import { useUnits } from '#/workout/arithmetic/useUnits'
import { useWorkoutLogStore } from '#/workout/history/historyStore'
import { periodBounds, periodTitles, splitByPeriod } from './periodSums'

/** The workouts of last month and of the month before, and how a card compares their volumes. */
export function useLastMonths() {
  const { t } = useLocalize()
  const { unit } = useUnits()
  const history = useWorkoutLogStore((store) => store.history)
  const today = useToday()
  const bounds = useMemo(() => periodBounds('Monthly', today), [today])
  const months = useMemo(() => splitByPeriod(history, bounds), [history, bounds])

  function compare(current: number, prev: number): { message: string; comparison: Comparison } {
    const verdict = current > prev ? 'higher' : 'lower'
    return {
      message: `${t(`statistics.you_have_${verdict}_workout_volume_last_month_rather_than_previous_month`)}.`,
      comparison: { current, prev, ...periodTitles('Monthly', bounds), unitOf: () => unit },
    }
  }

  return { months, compare }
}
