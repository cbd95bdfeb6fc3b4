/*
 * Reduces each workout in a history to one number, chosen by the curve, and places it at the
 * workout's start time. The sets of all its exercises are pooled first, the calculator turns them
 * into kilograms where weights are involved, and the result is converted to the user's unit.
 */
import type { WeightUnit, WorkoutSetDto } from '#/api'
import { sum } from '#/utils/lists'
import type { Calculator } from '#/workout/arithmetic/calculator'
import { readNumber, roundTo } from '#/workout/arithmetic/numbers'
import { units } from '#/workout/arithmetic/units'
import type { ChartPoint } from '../kit/types'

export type ExerciseChartCurve =
  'one_reps_max' | 'total_volume' | 'total_reps' | 'best_weight' | 'highest_time'

export interface ExerciseHistoryEntry {
  startedAt: number
  exercises: readonly {
    exerciseId: string
    sets: readonly Pick<WorkoutSetDto, 'weight' | 'reps' | 'type'>[]
  }[]
}

/** One point for each entry. Warm-ups count, except for the best weight and the best time. */
export function curvePoints(
  curve: ExerciseChartCurve,
  entries: readonly ExerciseHistoryEntry[],
  { calculator, unit }: { calculator: Calculator; unit: WeightUnit },
): ChartPoint[] {
  // The printed text is read back as a number, so a point has the same rounding as the printed
  // weight: 102.25 kg becomes 102.3, or 225 lb.
  const inUnit = (kg: number) => Number(units.printRepMax(unit, kg))

  function measure({ exercises }: ExerciseHistoryEntry): number {
    // Each set keeps its exercise's id, since the calculator's result depends on the exercise.
    const all = exercises.flatMap(({ exerciseId, sets }) =>
      sets.map((set) => ({ set, exerciseId })),
    )
    const working = all.filter(({ set }) => set.type !== 'WARM_UP')
    switch (curve) {
      // The 0 stands in when there are no sets, where Math.max alone would give -Infinity.
      case 'one_reps_max':
        return inUnit(
          Math.max(0, ...all.map((one) => calculator.calculateRepMax(one.set, one.exerciseId))),
        )
      case 'total_volume':
        // Sets are rounded before they are added, and the sum once more, to clear the stray
        // decimals of floating-point addition.
        return roundTo(
          sum(all, (one) => inUnit(calculator.calcSetVolume(one.set, one.exerciseId))),
          1,
        )
      case 'total_reps':
        return sum(all, ({ set }) => readNumber(set.reps))
      case 'best_weight': {
        // Assisted sets give negative weights, so 0 must not join the comparison: with -60 and -30
        // it would beat the right answer, -30. It is used just when there are no working sets.
        const weights = working.map((one) => calculator.addedWeight(one.set, one.exerciseId))
        return inUnit(weights.length > 0 ? Math.max(...weights) : 0)
      }
      // For timed exercises the reps field holds the time in milliseconds.
      case 'highest_time':
        return Math.max(0, ...working.map(({ set }) => readNumber(set.reps)))
    }
  }

  return entries.map((entry) => ({ x: entry.startedAt, y: measure(entry) }))
}
