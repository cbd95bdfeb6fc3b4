/*
 * Builds, for each exercise of the library and each language, one string of everything people may
 * type for it: its own words first, then those of its body part, then those of its weight type.
 * Words that a language lacks are left out before joining, so no stray commas appear; if all three
 * are missing, the string is empty. The map is built once on loading and is keyed by the
 * exercise's id, not by its key, so that it can be used with nothing but a record at hand.
 */
import { mapValues } from '#/api/runtime/json'
import type { ExerciseKey } from '../exercises/all'
import { library } from '../library'
import { ar } from './ar'
import { de } from './de'
import { en } from './en'
import { es } from './es'
import { fr } from './fr'
import { it } from './it'
import { ja } from './ja'
import { pl } from './pl'
import { pt } from './pt'
import { ru } from './ru'
import type { SearchWords } from './types'
import { zh } from './zh'

/**
 * Unlike the texts of the library, these include English, because its search words have a file of
 * their own too. The property names are the language codes under which the strings are found
 * later. A word list may be incomplete, since `SearchWords` requires no entry.
 */
const languages: Record<string, SearchWords> = { en, pl, de, ru, pt, fr, it, es, zh, ja, ar }

/** Of the library's exercises by id, then by language. */
export const searchWords = new Map(
  Object.entries(library).map(([key, { id, bodyPart, weightType }]) => [
    id,
    mapValues(languages, (words) =>
      [words[key as ExerciseKey], words[bodyPart], words[weightType]].filter(Boolean).join(', '),
    ),
  ]),
)
