import { useMemo } from 'react'
import type { Comparison } from '#/features/charts/ComparisonBar'
import {
  describeChange,
  periodBounds,
  periodTitles,
  splitByPeriod,
} from '#/features/charts/overview/periodSums'
import { useToday } from '#/features/charts/useToday'
import { useLocalize } from '#/localization/LocalizationContext'
import { toSentence } from '#/localization/sentence'
import { useUnits } from '#/workout/arithmetic/useUnits'
import { useWorkoutLogStore } from '#/workout/history/historyStore'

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
    const change =
      current === prev
        ? describeChange(t('analytics.volumes'), 'Monthly', { current, prev })
        : t(`statistics.you_have_${verdict}_workout_volume_last_month_rather_than_previous_month`)
    return {
      message: toSentence(change),
      comparison: { current, prev, ...periodTitles('Monthly', bounds), unitOf: () => unit },
    }
  }

  return { months, compare }
}
