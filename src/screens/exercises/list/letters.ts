export const LETTERS = [...'ABCDEFGHIJKLMNOPQRSTUVWXYZ']

/** The letter in whose band `y` lies, in a column of that height. Nothing outside the column. */
export function letterAt(y: number, height: number): string | undefined {
  return LETTERS[Math.floor((y / height) * LETTERS.length)]
}

/** The nearest of the active letters in that direction. */
export function nextLetter(current: string, step: 1 | -1, active: readonly string[]) {
  const ordered = step > 0 ? LETTERS : [...LETTERS].reverse()
  return ordered.slice(ordered.indexOf(current) + 1).find((letter) => active.includes(letter))
}
