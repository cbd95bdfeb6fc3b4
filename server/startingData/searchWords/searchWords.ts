import type { BodyPart, WeightType } from '#/api/generated/exercises'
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
import { zh } from './zh'

/**
 * What people type for an exercise beside its name. The words of its body part and of its weight
 * type count for it, too. Commas part them.
 */
export type SearchWords = Partial<Record<BodyPart | WeightType | ExerciseKey, string>>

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
