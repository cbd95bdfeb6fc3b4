/** A number, or the text of a set's cell. */
export type NumberOrText = number | string | null | undefined

/** Reads "12,5" and "12." too. Nothing counts as 0, and what is no number gives NaN. */
export function readNumber(value: NumberOrText): number {
  return typeof value === 'number' ? value : Number((value ?? '').replace(',', '.'))
}

export function roundTo(value: number, decimals: number): number {
  return Math.round(value * 10 ** decimals) / 10 ** decimals
}

export function roundToStep(value: number, step: number): number {
  return Math.round(value / step) * step
}
