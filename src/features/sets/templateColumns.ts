import type { ProgramLoadIndicator, SetUnit } from '#/api'

/** What a planned set has beside its range and its rest. */
export function templateColumns(
  units: readonly SetUnit[],
  loadIndicator: ProgramLoadIndicator | null | undefined,
) {
  const hasTempo = units.includes('REPS')
  /** The scale of the intensity, where a weight can be worked out from it. */
  const indicator = hasTempo && units.includes('WEIGHT') ? loadIndicator : undefined
  return { isTimed: units.includes('TIME'), hasTempo, indicator }
}
