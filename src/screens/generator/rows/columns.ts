import type { ProgramLoadIndicator, SetType, SetUnit } from '#/api'
import { templateColumns } from '#/features/sets/templateColumns'

/** What a row of this type has beside its number of sets, its range and its rest. */
export function cycleColumns(
  type: SetType,
  units: readonly SetUnit[],
  loadIndicator: ProgramLoadIndicator | undefined,
) {
  const isMain = type === 'NORMAL'
  return {
    ...templateColumns(units, isMain ? loadIndicator : undefined),
    hasRest: type !== 'DROPSET',
    hasExtraWeight: isMain,
  }
}
