/*
 * Builds the exercise charts from a workout history. MultipleChart computes the points of each
 * requested curve with the calculator and unit in force, adds colour, titles and label format, and
 * passes the series to ExerciseChart. The components at the end are the same chart fixed to one
 * curve, with the unit in the title.
 */
import { useMemo } from 'react'
import { useLocalize } from '#/localization/LocalizationContext'
import { inBrackets, toPhrase } from '#/localization/sentence'
import { useTheme } from '#/ui'
import { millisToMMSS } from '#/workout/arithmetic/timeMask'
import { useUnits } from '#/workout/arithmetic/useUnits'
import { useCalculatorOf } from '../useCalculatorOf'
import { curvePoints, type ExerciseChartCurve, type ExerciseHistoryEntry } from './curves'
import { ExerciseChart } from './ExerciseChart'

/**
 * The colours are keys of the theme's palette, looked up at render so that they follow the theme.
 * isWeight marks the curves whose title may name the unit.
 */
const LOOKS = {
  one_reps_max: { color: 'Red', isWeight: true },
  total_volume: { color: 'OrangeFill', isWeight: true },
  total_reps: { color: 'Blue', isWeight: false },
  best_weight: { color: 'Success', isWeight: true },
  highest_time: { color: 'Cyan', isWeight: false },
} as const

interface Props {
  historyData: readonly ExerciseHistoryEntry[]
  /** The first one gives the chart its title and axis. */
  visibleCharts: readonly ExerciseChartCurve[]
  /** Whose body weight counts, if not the user's. */
  pupilId?: string
  /** Names the unit in the titles of weights. */
  withUnit?: boolean
}

export function MultipleChart({ historyData, visibleCharts, pupilId, withUnit }: Props) {
  const texts = useLocalize()
  const { colors } = useTheme()
  const { unit, units } = useUnits()
  const calculator = useCalculatorOf(pupilId)

  // ExerciseChart and LineChart memoize on this list, so it should change just when its inputs do.
  // Callers therefore need to pass the same visibleCharts array from render to render; a literal
  // written in JSX would undo the memo.
  const charts = useMemo(
    () =>
      visibleCharts.map((curve) => {
        // False for reps and times, or when no unit is asked for; the title then has no unit in
        // brackets.
        const remark = withUnit && LOOKS[curve].isWeight && inBrackets(units)
        return {
          data: curvePoints(curve, historyData, { calculator, unit }),
          color: colors[LOOKS[curve].color],
          title: toPhrase(texts.t(`charts.title_long.${curve}`), remark),
          shortTitle: toPhrase(texts.t(`charts.title_short.${curve}`), remark),
          formatLabel: curve === 'highest_time' ? millisToMMSS : undefined,
        }
      }),
    [historyData, visibleCharts, withUnit, calculator, unit, units, colors, texts],
  )
  return <ExerciseChart charts={charts} />
}

function chartOf(curve: ExerciseChartCurve) {
  // Created once per chart, outside the component, so that the memo in MultipleChart sees the same
  // array on each render.
  const curves = [curve]
  return ({ data }: { data: readonly ExerciseHistoryEntry[] }) => (
    <MultipleChart historyData={data} visibleCharts={curves} withUnit />
  )
}

/**
 * These are made once, when the module loads. Calling chartOf during a render would give a new
 * component type each time, and React would mount the chart afresh.
 */
export const RepMaxExerciseChart = chartOf('one_reps_max')
export const VolumeExerciseChart = chartOf('total_volume')
export const RepsExerciseChart = chartOf('total_reps')
export const BestWeightExerciseChart = chartOf('best_weight')
export const HighestTimeExerciseChart = chartOf('highest_time')
