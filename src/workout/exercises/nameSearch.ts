import type { ExerciseDto } from '#/api'
import { orderBy } from '#/utils/lists'
import { type SearchText, searchTextOf, toWords } from './searchTexts'

/** Typed or left out as it comes: "press de banca", "press banca". */
const smallWords = new Set(
  `A AI AL ALLA AM AN AND AU AUF AUX COM CON DA DE DEL DER DES DI DO DU E EN ET FOR FUR I IL IM
  IN LA LAS LE LES LOS MIT NA NAS NO ON PARA PER POR SU THE TO W WITH Z ZE В ДЛЯ И К НА ОТ С`.split(
    /\s+/,
  ),
)

/** Words end with these letters in another number or case; up to a third of a word is left out. */
const letter = '(?:[AEIOUYMNАЕИОУЫЭЮЯЬВМХاهيتنو]|(?<!S)S)'
const ending = new RegExp(`(?<=.{6})${letter}{3}$|(?<=.{4})${letter}{2}$|(?<=.{3})${letter}$`)

/** Chinese has no blanks, and most of its characters are words. */
const singleWords = /[\u3400-\u9fff]|[^\s\u3400-\u9fff]+/g

/**
 * Finds exercises by the words of `simplifyQuery`. Hyphens, blanks and endings don't count. Where no
 * exercise of the library has all words, those with the most are found.
 */
export function nameFinder(typed: readonly string[], library: readonly ExerciseDto[] = []) {
  const { words, hasPhrase, hasWords } = readQuery(typed)
  const hasAll = (exercise: ExerciseDto) => hasPhrase(exercise) || hasWords(exercise)
  if (library.length === 0 || library.some(hasAll)) return hasAll

  const known = words.flatMap((word) => nearestKnown(word, library))
  const counts = library.map(
    (exercise) => known.filter((isIn) => isIn(searchTextOf(exercise))).length,
  )
  const most = Math.max(1, ...counts)
  const found = new Set(library.filter((_, index) => counts[index] === most))
  return (exercise: ExerciseDto) => found.has(exercise)
}

/** First those that have the words as they were typed, and among them those with all in their name. */
export const closestFirst = (exercises: readonly ExerciseDto[], typed: readonly string[]) =>
  orderBy(exercises, distanceFrom(typed))

/** From 0 for the closest to 3. */
export function distanceFrom(typed: readonly string[]): (exercise: ExerciseDto) => number {
  const { words, hasPhrase, hasWords } = readQuery(typed)
  // A first letter finds most of the library, and says nothing yet.
  if (words.join('').length < 2 && !words.some(isWithoutBlanks)) return () => 0
  const asTyped = words.map((word) =>
    isWithoutBlanks(word) ? new RegExp(word) : new RegExp(`\\s${word}\\S{0,2}(?!\\S)`),
  )
  const toName = (names: string) => names.split('\n')[0]!
  return (exercise) => {
    const isAsTyped = asTyped.every((word) => word.test(searchTextOf(exercise).words))
    const isTogether = words.length < 2 || hasPhrase(exercise) || hasWords(exercise, toName)
    return (isAsTyped ? 0 : 2) + (isTogether ? 0 : 1)
  }
}

function readQuery(typed: readonly string[]) {
  const all = toWords(typed.join(' ')).match(singleWords) ?? []
  const telling = all.filter((word) => !smallWords.has(word))
  const words = telling.length > 0 ? telling : all
  const sought = words.map(toSought)
  const phrase = toSought(words.join(''))
  const hasAll = (text: string) => sought.every((word) => holds(text, word))
  return {
    words,
    hasPhrase(exercise: ExerciseDto) {
      const text = searchTextOf(exercise)
      return holds(text.joined, phrase) || holds(text.words, phrase)
    },
    /** In any order, but in one language. */
    hasWords(exercise: ExerciseDto, part = (names: string) => names) {
      const text = searchTextOf(exercise).words
      // Most exercises are out after a single look at all their names.
      return hasAll(text) && text.split('\t').some((names) => hasAll(part(names)))
    },
  }
}

/** Looking for a blank first stops at every word, and takes up to seven times as long (V8 13.6). */
const holds = (text: string, sought: string) =>
  text.includes(sought.trimStart()) && text.includes(sought)

/** Chinese and Japanese. */
const isWithoutBlanks = (word: string) => /^[\u2e80-\uffff]/.test(word)

/** Within others, short words stand by chance: "chin" in "machine". */
function toSought(word: string) {
  const start = word.replace(ending, '')
  return start && start.length < 5 && !isWithoutBlanks(start) ? ` ${start}` : start
}

/**
 * Finds a word as some exercise has it: in full, with a typing error, or as much of it as is known, if
 * that is a third: "Klimmzugstange" begins with "Klimmzug".
 */
function nearestKnown(word: string, library: readonly ExerciseDto[]) {
  const beginning = (length: number) => {
    const sought = toSought(word.slice(0, length))
    return ({ words }: SearchText) => holds(words, sought)
  }
  const isKnown = (isIn: (text: SearchText) => boolean) =>
    library.some((exercise) => isIn(searchTextOf(exercise)))
  const whole = [beginning(word.length), misspeltAs(word)].find(isKnown)
  if (whole) return [whole]
  let length = Math.min(word.length, Math.max(3, Math.floor(word.length / 3)))
  if (!isKnown(beginning(length))) return []
  while (isKnown(beginning(length + 1))) length += 1
  return [beginning(length)]
}

/** Finds words from which one has a letter too many, too few or wrong, or two that are swapped. */
function misspeltAs(word: string) {
  const stem = word.length > 5 ? word.replace(ending, '') : word
  const forms = Array.from(stem, (typed, index) => {
    const [before, after] = [stem.slice(0, index), stem.slice(index + 1)]
    const swapped = `${before}${after.slice(0, 1)}${typed}${after.slice(1)}`
    return `${before}\\S?${after}|${before}\\S${typed}${after}|${swapped}`
  })
  // Of short words the first letter must be right, or any would be like some other: "bike", "pike".
  const likely = forms.slice(word.length > 5 ? 0 : 1).join('|')
  const pattern = new RegExp(
    isWithoutBlanks(word) ? likely : `\\s(?:${likely})${letter}{0,2}(?!\\S)`,
  )
  return ({ words, joined }: SearchText) =>
    word.length > 3 && (pattern.test(words) || pattern.test(joined))
}
