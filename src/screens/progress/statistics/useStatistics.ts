/*
 * Turns the lifetime figures into translated, formatted rows. The training history and the body
 * weight entries come from their stores, pass through the calculations in `lifetime`, and end up
 * in two sections that a screen can render as they are. Units and digit grouping are settled here,
 * so callers receive finished text.
 */
import { useCalculatorOf } from '#/features/charts/useCalculatorOf'
import { useLocalize } from '#/localization/LocalizationContext'
import type { TextKey } from '#/localization/translate'
import { useMeasurementStore } from '#/state/body/measurementStore'
import { random } from '#/utils/lists'
import { displayDuration } from '#/workout/arithmetic/durations'
import { groupDigits } from '#/workout/arithmetic/numbers'
import { useUnits } from '#/workout/arithmetic/useUnits'
import { useWorkoutLogStore } from '#/workout/history/historyStore'
import { trainingFigures, weightFigures } from './lifetime'

/**
 * A zero is written without decimals, while 3 becomes '3.0' and 2.5 stays '2.5'.
 */
const oneDecimal = (value: number) => (value === 0 ? '0' : value.toFixed(1))

/** The user's training and body weight so far, ready to be read. */
export function useStatistics() {
  const { t, locale } = useLocalize()
  const { printUnits, printRepMax } = useUnits()
  // The selector returns the stored array itself. Filtering or copying it here would create a new
  // object on each render, and the figures, which are kept per object, would be added up again
  // every time.
  const training = trainingFigures(useCalculatorOf())(useWorkoutLogStore(({ history }) => history))
  const weight = weightFigures(useMeasurementStore(({ weightHistory }) => weightHistory))
  // The text key also identifies the row, so it must not occur twice within a section.
  const row = (key: TextKey, value: string) => ({ key, name: t(key), value })

  const summary = [
    row('workout.workouts', String(training.workouts)),
    row('statistics.total_time_spent_on_gym', displayDuration(training.minutes)),
    row('statistics.total_weight_lifted', printUnits(training.volume, true, 0, locale)),
    row('statistics.total_reps', groupDigits(training.reps, locale)),
    row('statistics.average_sets_per_exercise', oneDecimal(training.setsPerExercise)),
    row('statistics.average_reps_per_set', oneDecimal(training.repsPerSet)),
    row('statistics.best_1rm', String(printRepMax(training.bestRepMax, true))),
    row('statistics.best_volume_in_exercise', printUnits(training.bestVolume, true, 1, locale)),
  ]
  const bodyWeight = [
    row('bodyweight.average_weight', printUnits(weight.average)),
    row('bodyweight.max_weight', printUnits(weight.max)),
    row('bodyweight.min_weight', printUnits(weight.min)),
  ]

  return {
    sections: [
      { title: t('common.summary'), data: summary },
      { title: t('bodyweight.weight'), data: bodyWeight },
    ],
    /** Any one row of the summary, for a card's footer. @public */
    getStatisticsOverview() {
      // Picks anew on each call, so two calls may give different rows. The summary has a fixed set
      // of rows and is never empty, which the assertion relies on.
      const { name: left, value: right } = random(summary)!
      return { footer: { left, right } }
    },
  }
}
