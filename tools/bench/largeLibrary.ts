/*
 * Builds a library of 2,000 exercises with distinct ids by repeating the known ones; only the
 * first round keeps its search words.
 */
import { range } from '#/utils/lists'
import { library } from '../../server/library/library'
import { searchWords } from '../../server/library/searchWords/searchWords'

const known = Object.values(library)

/** 2,000 exercises: the starting ones over and over, with a letter after their names. */
export const largeLibrary = range(2000).map((index) => {
  const exercise = known[index % known.length]!
  // The fraction is cut off: with 300 known exercises, index 650 gives 67.17 and so "C".
  const variant = String.fromCharCode(65 + index / known.length)
  const names = Object.entries(exercise.translations)
  return {
    ...exercise,
    id: `${exercise.id} ${variant}`,
    translations: Object.fromEntries(names.map(([lang, name]) => [lang, `${name} ${variant}`])),
    searchWords: index < known.length ? searchWords.get(exercise.id) : undefined,
    createdAt: 0,
  }
})
