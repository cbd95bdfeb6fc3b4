/*
 * Splits the workout history into the last month and the one before, and provides `compare` to
 * describe two volumes from them. The caller computes the volumes from `months` and passes them
 * back in. Both functions of the hook share the same bounds, so the titles fit the workouts that
 * were summed.
 */
import { useMemo } from 'react'
import type { Comparison } from '#/features/charts/ComparisonBar'
import {
  describeChange,
  isBeforeFirst,
  periodBounds,
  periodTitles,
  splitByPeriod,
} from '#/features/charts/overview/periodSums'
import { useToday } from '#/features/charts/useToday'
import { useLocalize } from '#/localization/LocalizationContext'
import { labelled } from '#/localization/labelled'
import { toSentence } from '#/localization/sentence'
import { useUnits } from '#/workout/arithmetic/useUnits'
import { useWorkoutLogStore } from '#/workout/history/historyStore'

interface Change {
  message: string
  /**
   * Left out when there is no earlier month or no data, so the card then has only its message.
   */
  comparison?: Comparison
}

/** The workouts of last month and of the month before, and how a card compares their volumes. */
export function useLastMonths() {
  const { t } = useLocalize()
  const { unit } = useUnits()
  const history = useWorkoutLogStore((store) => store.history)
  const today = useToday()
  // Keeps the same bounds until the day changes; otherwise the history would be split again on
  // each render.
  const bounds = useMemo(() => periodBounds('Monthly', today), [today])
  const months = useMemo(() => splitByPeriod(history, bounds), [history, bounds])

  /** `current` is undefined where nothing was trained last month. */
  function compare(current: number | undefined, prev: number): Change {
    // The history is newest first, so its last entry is the oldest workout. This check comes
    // before the one for missing data and takes precedence over it.
    if (isBeforeFirst(bounds, history.at(-1))) {
      return { message: toSentence(t('overview.no_earlier.Monthly')) }
    }
    const titles = periodTitles('Monthly', bounds)
    if (current === undefined) return { message: labelled(titles.currTitle, t('common.no_data')) }
    const verdict = current > prev ? 'higher' : 'lower'
    const change =
      current === prev
        ? describeChange(t('analytics.volumes'), 'Monthly', { current, prev })
        : t(`statistics.you_have_${verdict}_workout_volume_last_month_rather_than_previous_month`)
    return {
      message: toSentence(change),
      comparison: { current, prev, ...titles, unitOf: () => unit },
    }
  }

  return { months, compare }
}
