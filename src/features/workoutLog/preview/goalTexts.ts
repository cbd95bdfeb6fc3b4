import type { RoutineSetDto } from '#/api'
import { sum } from '#/utils/lists'
import { displayDurationSeconds } from '#/workout/arithmetic/durations'
import type { UnitsHolder } from '#/workout/arithmetic/exerciseUnits'
import { unitsFormatter } from '#/workout/arithmetic/unitsFormatter'

type Bound = number | null | undefined
type Rests = Pick<RoutineSetDto, 'timer' | 'minRestTimeMs' | 'maxRestTimeMs'>

/** What a set is taken to last, without its rest. */
const SET_DURATION = 90_000

const isGiven = (bound: Bound) => typeof bound === 'number'

/** "8 - 10 reps". Without an upper bound it is as many repetitions as possible: "8 - AMRAP". */
export function printReps(min: Bound, max: Bound, exercise: UnitsHolder) {
  if (!min && !max) return 'AMRAP'
  if (!isGiven(max)) return `${unitsFormatter.format(min, exercise)} - AMRAP`
  return unitsFormatter.formatRangeRepsOrTime(min, max, exercise)
}

/** "1:00 - 1:30"; nothing where no rest is planned. */
export function printRest({ minRestTimeMs: min, maxRestTimeMs: max }: Rests): string | undefined {
  if (!min && !max) return undefined
  const bounds = min === max ? [min] : [min, max]
  return bounds.filter(isGiven).map(displayDurationSeconds).join(' - ')
}

/** In milliseconds. One set whose rest is unknown, and there is no estimate. */
export function getEstimatedTime(rows: readonly { sets: readonly Rests[] }[]): number | undefined {
  const rests = rows
    .flatMap(({ sets }) => sets)
    .map((set) => set.timer || set.minRestTimeMs || set.maxRestTimeMs)
  return rests.every(isGiven) ? sum(rests) + rests.length * SET_DURATION : undefined
}
