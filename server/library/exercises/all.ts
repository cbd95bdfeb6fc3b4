/*
 * Joins the exercise tables of the nine body parts into one flat list, and takes the type of their
 * keys from the same tables. Which table an exercise stands in decides its body part, so the
 * exercises themselves don't name one. A new exercise in a table reaches both the list and the key
 * type without a change here.
 */
import type { BodyPart } from '#/api/generated/exercises'
import { abs } from './abs'
import { back } from './back'
import { biceps } from './biceps'
import { chest } from './chest'
import type { Exercises } from './exercise'
import { forearms } from './forearms'
import { gluteus } from './gluteus'
import { legs } from './legs'
import { shoulders } from './shoulders'
import { triceps } from './triceps'

/**
 * `satisfies` checks that no body part is missing, yet keeps the type of each table. With a plain
 * annotation the keys would widen to any string, and `ExerciseKey` with them.
 */
const byBodyPart = {
  CHEST: chest,
  BACK: back,
  SHOULDERS: shoulders,
  LEGS: legs,
  BICEPS: biceps,
  TRICEPS: triceps,
  FOREARMS: forearms,
  ABS: abs,
  GLUTEUS: gluteus,
} satisfies Record<BodyPart, Exercises>

type ByBodyPart = typeof byBodyPart

/**
 * Looks up the keys table by table and then joins them. `keyof` on the union of the tables would
 * leave only the keys that all of them share.
 */
export type ExerciseKey = { [Part in BodyPart]: keyof ByBodyPart[Part] }[BodyPart]

/** In a language other than English. */
export type ExerciseTexts = Record<ExerciseKey, { name: string; description: string }>

/**
 * In the order of the body parts above, then in that of each table. `Object.entries` gives names
 * as plain strings, hence the two casts. A key must be unique across all tables, not only in its
 * own: the library is indexed by it, and there the later of two would replace the earlier.
 */
export const allExercises = Object.entries(byBodyPart).flatMap(([bodyPart, exercises]) =>
  Object.entries<Exercises[string]>(exercises).map(([key, exercise]) => ({
    ...exercise,
    key: key as ExerciseKey,
    bodyPart: bodyPart as BodyPart,
  })),
)
