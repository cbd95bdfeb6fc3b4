/*
 * Reads the chart's settings from storage, fills in defaults and works out the curves for one
 * exercise. The setters write straight back to storage, so the chart and its menu share one state.
 */
import { useMemo } from 'react'
import type { ExerciseDto } from '#/api'
import type { ExerciseChartCurve } from '#/features/charts/exercise/curves'
import type { ChartPeriod } from '#/features/charts/periods'
import { MMKVKeys } from '#/services/storage/settings'
import { useStoredRecord, useStoredText } from '#/services/storage/useStored'
import { toggled } from '#/utils/lists'
import { curvesOf } from './curves'

export const curveTypes = ['curveMonotoneX', 'curveBasis'] as const

/** The period is kept for each exercise and pupil; the curves and their drawing are shared. */
export function useChartSettings(exercise: ExerciseDto, pupilId: string | undefined) {
  const [period = '3m', setPeriod] = useStoredText(
    pupilId ? `${pupilId}-${exercise.id}` : exercise.id,
  )
  const [curveType = 'curveMonotoneX', setCurveType] = useStoredText(
    MMKVKeys.EXERCISE_CHART_CURVE_TYPE,
  )
  const [stored, store] = useStoredRecord<ExerciseChartCurve[]>(MMKVKeys.EXERCISE_CHART)
  const { offered, chosen, visible } = useMemo(() => curvesOf(exercise, stored), [exercise, stored])
  // The casts check nothing at run time, so the text under these keys has to be one of the known
  // values.
  return {
    period: period as ChartPeriod,
    setPeriod,
    curveType: curveType as (typeof curveTypes)[number],
    setCurveType,
    offered,
    visible,
    // Starts from chosen rather than visible, so curves that this exercise lacks stay stored for
    // the others. The first toggle stores the defaults along with its change.
    toggleCurve: (curve: ExerciseChartCurve) => store(toggled(chosen, curve)),
  }
}

export type ChartSettings = ReturnType<typeof useChartSettings>
