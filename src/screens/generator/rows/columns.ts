import type { ProgramLoadIndicator, SetType, SetUnit } from '#/api'
import { templateColumns } from '#/features/sets/templateColumns'

/** Which cells sets of this type have beside their number and their range. */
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
