import type { WeightUnit } from '#/api'
import { range, sum } from '#/utils/lists'
import { roundTo } from '#/workout/arithmetic/numbers'
import { getPlates, type Plate, SLEEVE_LENGTH } from './plates'

export interface PlateInventoryItem {
  weight: number
  /** For both sides together. */
  count: number
}

export interface Equipment {
  units: WeightUnit
  inventory: readonly PlateInventoryItem[]
  barWeight: number
}

/** A pair of each, but for the 25 kg plates, which many gyms lack. */
export function initialInventory(unit: WeightUnit): PlateInventoryItem[] {
  return getPlates(unit).map(({ weight }, index) => ({
    weight,
    count: unit === 'KG' && index === 0 ? 0 : 2,
  }))
}

/** One weight for each whole pair. */
const flattenInventory = (items: Equipment['inventory']) =>
  items.flatMap(({ weight, count }) => range(Math.floor(count / 2)).map(() => weight))

/** Puts on each pair in turn that keeps the bar within the target, and takes none off again. */
export function loadTheBar(target: number, { units, inventory, barWeight }: Equipment) {
  // In binary, 60.3 less 20.3 falls a hair short of 40.
  const perSide = roundTo((target - barWeight) / 2, 6)
  const pairs = flattenInventory(inventory)
  const takenPlates: Plate[] = []
  let loaded = 0
  for (const weight of pairs) {
    const plate = getPlates(units).find((known) => known.weight === weight)
    if (plate && loaded + weight <= perSide) {
      takenPlates.push(plate)
      loaded += weight
    }
  }
  return {
    /** Those of one side. */
    takenPlates,
    /** Everything is on the bar, and it is not enough. */
    missingPlates: takenPlates.length === pairs.length && loaded < perSide,
    /** Without the bar. */
    availableWeight: 2 * sum(pairs),
  }
}

export const fitsOnSleeve = (side: readonly Plate[]) =>
  sum(side, ({ thickness }) => thickness) < SLEEVE_LENGTH

/** With these plates on each side. */
export const totalWeight = (side: readonly Plate[], barWeight = 0) =>
  roundTo(2 * sum(side, ({ weight }) => weight) + barWeight, 4)
