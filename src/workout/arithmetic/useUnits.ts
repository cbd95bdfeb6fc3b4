/*
 * Binds the weight functions to the unit in the user store, so that components need not pass it.
 * The hook renders its component again when the unit changes and hands out the same object until
 * then, which makes it fit for dependency lists.
 */
import { useMemo } from 'react'
import type { SetUnit, WeightUnit } from '#/api'
import { useUserStore } from '#/auth/userStore'
import type { NumberOrText } from './numbers'
import type { SetValues } from './repMax'
import { millisToMMSS } from './timeMask'
import { type NumberFormat, units } from './units'

/** The operations of `units` in the unit that the user has chosen. */
export function useUnits() {
  const unit = useUserStore(({ user }) => user.weightUnit)
  return useMemo(() => unitsIn(unit), [unit])
}

function unitsIn(unit: WeightUnit) {
  function printUnits(kg: NumberOrText, withUnit?: true, ...format: NumberFormat): string
  function printUnits(kg: NumberOrText, withUnit: boolean, ...format: NumberFormat): string | number
  function printUnits(kg: NumberOrText, withUnit = true, ...format: NumberFormat): string | number {
    return units.printUnits(unit, kg, withUnit, ...format)
  }

  return {
    unit,
    units: unit === 'LB' ? 'lb' : 'kg',
    printUnits,
    // Without withUnit this leaves the unit out, while printUnits writes it.
    printRepMax: (kg: NumberOrText, withUnit?: boolean) => units.printRepMax(unit, kg, withUnit),
    getKilos: <T extends number | string>(value: T, decimals?: number) =>
      units.getKilos(unit, value, decimals),
    getCurrentUnit: <T extends number | string>(kg: T, decimals?: number) =>
      units.getCurrentUnit(unit, kg, decimals),
    /** What a set holds in one of its units. */
    getUnits({ reps, weight }: SetValues, setUnit: SetUnit) {
      // The milliseconds are in reps. A missing time reads 00:00 here, where getUnitValue gives
      // undefined.
      if (setUnit === 'TIME') return millisToMMSS(reps)
      return setUnit === 'REPS' ? reps : printUnits(weight)
    },
  } as const
}
