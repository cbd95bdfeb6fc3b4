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
  return roundTo(Math.round(value / step) * step, 4)
}

/**
 * Digits in groups of three, as the language writes them. The app's decimals have a point in every
 * language, so where others group by points ("2.280"), a space does it.
 */
export function groupDigits(value: number, locale: string): string {
  const text = value.toLocaleString('en')
  const hasDecimalPoint = (0.5).toLocaleString(locale).includes('.')
  return hasDecimalPoint ? text : text.replaceAll(',', '\u00a0')
}
