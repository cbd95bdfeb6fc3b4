import { distinctByKey } from '#/utils/lists'
import { intensityScaleUtils, RPE_VALUES } from '#/workout/arithmetic/intensityScales'
import { type EffortScale, isDigit, type KeyPress, type WorkoutKeyboardParams } from '../types'

export const MAX_BANDS = 5

/** The points of the effort scale from light to hard, each with the number that it shows. */
export const effortChoices = (scale: EffortScale | undefined) =>
  RPE_VALUES.toReversed().map((rpe) => ({
    rpe,
    shown: scale === 'rir' ? intensityScaleUtils.getRIRFromRPE(rpe) : rpe,
  }))

/** The choice after a tap on a band; null when it would be one too many. */
export function toggleBand(selected: readonly number[], weight: number): number[] | null {
  if (selected.includes(weight)) return selected.filter((other) => other !== weight)
  return selected.length < MAX_BANDS ? [...selected, weight] : null
}

/** Of bands that are equally strong one is enough: a set does not tell them apart. */
export const heaviestFirst = <Band extends { weight: number }>(bands: readonly Band[]) =>
  distinctByKey(bands, ({ weight }) => weight).sort((a, b) => b.weight - a.weight)

/**
 * A hardware keyboard has no keys for efforts and bands, so its digits choose there: the effort of
 * that number, or the band in that place. Backspace takes a choice back, Delete all.
 */
export function asChoice(
  press: KeyPress,
  params: WorkoutKeyboardParams,
  bandWeights: number[],
): KeyPress {
  if (params.keyboardType === 'rpe') return typedEffort(press, params) ?? press
  if (params.keyboardType === 'band') return typedBand(press, params, bandWeights) ?? press
  return press
}

function typedEffort({ key }: KeyPress, { type, rpe }: WorkoutKeyboardParams): KeyPress | null {
  if (key === 'Backspace' || key === 'Delete') return rpe ? { key: 'RPE', rpe: null } : null
  const choices = effortChoices(type)
  const current = choices.find((choice) => choice.rpe === rpe)?.shown ?? Number.NaN
  // The point adds the half by itself. The 5 after it is on neither scale, and changes nothing.
  const typed = key === '.' ? Math.floor(current) + 0.5 : Number(key)
  const wanted = typed === 1 && type !== 'rir' ? 10 : typed
  const choice = choices.find(({ shown }) => shown === wanted)
  return choice ? { key: 'RPE', rpe: choice.rpe } : null
}

function typedBand(
  { key }: KeyPress,
  params: WorkoutKeyboardParams,
  bandWeights: number[],
): KeyPress | null {
  const selected = params.bands ?? []
  if (key === 'Backspace' && selected.length > 0) {
    return { key: 'resistance-band', bands: selected.slice(0, -1) }
  }
  if (key === 'Delete') return { key: 'resistance-band', bands: [] }
  const weight = isDigit(key) ? bandWeights[Number(key) - 1] : undefined
  const bands = weight === undefined ? null : toggleBand(selected, weight)
  return bands && { key: 'resistance-band', bands }
}
