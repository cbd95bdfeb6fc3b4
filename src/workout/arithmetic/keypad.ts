import { readNumber } from './numbers'

/**
 * The text of a weight or repetition cell after a key press, a digit or ".": at most three whole
 * digits and two decimals.
 */
export function normalizeWeightRepsValue(
  text: string | null | undefined,
  key: string,
  maxLength = Number.POSITIVE_INFINITY,
): string {
  const base = baseFor(text ?? '', key)
  const hasRoom = base.length < maxLength && !/[.,]\d\d/.test(base)
  const isSmall = Number.isNaN(readNumber(base)) || readNumber(base + key) < 1000
  return hasRoom && isSmall ? base + key : base
}

function baseFor(text: string, key: string): string {
  if (key === '.') return text || '0'
  return text === '0' ? '' : text
}

export function normalizeTempoValue(text: string | null | undefined, key: string): string {
  const tempo = text ?? ''
  return tempo.length < 4 ? tempo + key : tempo
}
