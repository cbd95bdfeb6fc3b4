import type { BodyPart, ExerciseDto, Muscle, WeightType } from '#/api'
import { oncePerObject } from '#/utils/oncePerObject'
import { simplifyQuery } from '#/utils/texts'

/** The selected muscles are its keys. */
export type MuscleFilter = Partial<Record<Muscle, number>>

export interface ExerciseFilter {
  /** From `simplifyQuery`, split at each space. */
  words: readonly string[]
  bodyPart?: BodyPart
  weightType?: WeightType
  onlyOwnOrVerified: boolean
  muscleFilter: MuscleFilter
  userId: string
  /** A restriction of the screen that asks for the exercise. */
  extraFilter?: (exercise: ExerciseDto) => boolean
  onlyPublic: boolean
  /** These stay visible, whatever the filters say. */
  pickedIds: readonly string[]
}

interface SearchableNames {
  all: string
  /** One for each language, English too. */
  names: string[]
  english: string
}

/** What people type for words of English names. */
const abbreviations = new Map([
  ['BB', 'BARBELL'],
  ['BP', 'BENCH PRESS'],
  ['BW', 'BODYWEIGHT'],
  ['DB', 'DUMBBELL'],
  ['DL', 'DEADLIFT'],
  ['KB', 'KETTLEBELL'],
  ['OVH', 'OVERHEAD'],
  ['OH', 'OVERHEAD'],
  ['RDL', 'ROMANIAN DEADLIFT'],
  ['SA', 'SINGLE ARM'],
  ['SL', 'SINGLE LEG'],
  ['SQ', 'SQUAT'],
])

/** The words must come from `simplifyQuery`. */
export function searchByEveryWords<T>(
  words: readonly string[],
  item: T,
  toText: (item: T) => string,
): boolean {
  const text = simplifyQuery(toText(item))
  return words.every((word) => text.includes(word))
}

/** The words must come from `simplifyQuery`. */
export function searchByAnyWords<T>(
  words: readonly string[],
  item: T,
  toText: (item: T) => string,
): boolean {
  const text = simplifyQuery(toText(item))
  return words.some((word) => text.includes(word))
}

/** Tells whether the exercise list shows an exercise. */
export function exerciseFilter(filter: ExerciseFilter): (exercise: ExerciseDto) => boolean {
  const { words, bodyPart, weightType, extraFilter, userId } = filter
  const picked = new Set(filter.pickedIds)
  const muscles = Object.keys(filter.muscleFilter) as Muscle[]

  return (exercise) =>
    picked.has(exercise.id) ||
    ((!extraFilter || extraFilter(exercise)) &&
      (!bodyPart || exercise.bodyPart === bodyPart) &&
      (!weightType || exercise.weightType === weightType) &&
      hasNameWith(exercise, words) &&
      (!filter.onlyOwnOrVerified || exercise.addedBy === userId || exercise.isVerified) &&
      muscles.every((muscle) => exercise.exerciseMuscles[muscle]) &&
      (!filter.onlyPublic || exercise.isPublic))
}

/** All words must stand in the same name; every exercise has one without any words. */
function hasNameWith(exercise: ExerciseDto, words: readonly string[]) {
  const { all, names, english } = searchableNames(exercise)
  const hasWords = (text: string) => words.every((word) => text.includes(word))
  return (
    // Most exercises are out after a single look at all their names.
    (hasWords(all) && names.some(hasWords)) ||
    words.every(
      (word) => english.includes(word) || english.includes(abbreviations.get(word) ?? word),
    )
  )
}

/**
 * Prepared once for each record of the library. Even a search without words asks for them, so this
 * happens while the list opens and not at the first letter.
 */
const searchableNames = oncePerObject(({ translations }: ExerciseDto): SearchableNames => {
  const all = simplifyQuery(Object.values(translations).join('\n'))
  return { all, names: all.split('\n'), english: simplifyQuery(translations.en ?? '') }
})
