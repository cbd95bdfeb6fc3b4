import { compareTexts } from '#/localization/collation'

const LATIN = [...'ABCDEFGHIJKLMNOPQRSTUVWXYZ']

/**
 * The column for a list with these section titles: A to Z with the list's further letters among
 * them, or, where most names are in another script, the list's letters alone.
 */
export function lettersFor(titles: readonly string[]): string[] {
  const own = titles.filter((title) => /\p{L}/u.test(title))
  const latin = own.filter((title) => LATIN.includes(title.normalize('NFD').charAt(0)))
  if (latin.length * 2 < own.length) return own
  return [...new Set([...LATIN, ...own])].sort(compareTexts)
}

/** The letter in whose band `y` lies, in a column of that height. Nothing outside the column. */
export function letterAt(letters: string[], y: number, height: number): string | undefined {
  return letters[Math.floor((y / height) * letters.length)]
}

/** The nearest of the active letters in that direction. */
export function nextLetter(
  letters: string[],
  current: string,
  step: 1 | -1,
  active: readonly string[],
) {
  const ordered = step > 0 ? letters : [...letters].reverse()
  return ordered.slice(ordered.indexOf(current) + 1).find((letter) => active.includes(letter))
}
