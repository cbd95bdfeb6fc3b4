import type { ProgramLoadIndicator, SetUnit } from '#/api'
import { isTimeExercise, isWeightedReps, shouldShowTempo } from '#/workout/arithmetic/exerciseUnits'

/** What a planned set has beside its range and its rest. */
export function templateColumns(
  units: readonly SetUnit[],
  loadIndicator: ProgramLoadIndicator | null | undefined,
) {
  const hasTempo = shouldShowTempo({ units })
  /** The scale of the intensity, where a weight can be worked out from it. */
  const indicator = isWeightedReps({ units }) ? loadIndicator : undefined
  return { isTimed: isTimeExercise({ units }), hasTempo, indicator }
}
