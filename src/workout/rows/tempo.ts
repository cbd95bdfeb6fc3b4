type Tempo = string | null | undefined

/** Completes "31" to "31X0" and "310" to "3100"; what can't be completed gives null. */
export function normalizeTempo(tempo: Tempo): string | null {
  if (tempo?.length === 2) return `${tempo}X0`
  if (tempo?.length === 3) return `${tempo}0`
  return tempo?.length === 4 ? tempo : null
}

export function shouldNormalizeTempo(tempo: Tempo): boolean {
  return typeof tempo === 'string' && tempo.length !== 4
}
