import type { BodyPart, ExerciseDto, Muscle, WeightType } from '#/api'
import { simplifyQuery } from '#/utils/texts'
import { closestFirst, distanceFrom, nameFinder } from './nameSearch'
import { narrowGroups } from './sections'
import type { MuscleFilter } from './sorters'

export interface ExerciseFilter {
  /** From `simplifyQuery`, split at each space. */
  words: readonly string[]
  /** Where none of these has all words, those with the most are found. */
  library?: readonly ExerciseDto[]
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

export function exerciseFilter(filter: ExerciseFilter): (exercise: ExerciseDto) => boolean {
  const { words, bodyPart, weightType, extraFilter, userId } = filter
  const picked = new Set(filter.pickedIds)
  const muscles = Object.keys(filter.muscleFilter) as Muscle[]
  const hasWords = nameFinder(words, filter.library)

  return (exercise) =>
    picked.has(exercise.id) ||
    ((!extraFilter || extraFilter(exercise)) &&
      (!bodyPart || exercise.bodyPart === bodyPart) &&
      (!weightType || exercise.weightType === weightType) &&
      hasWords(exercise) &&
      (!filter.onlyOwnOrVerified || exercise.addedBy === userId || exercise.isVerified) &&
      muscles.every((muscle) => exercise.exerciseMuscles[muscle]) &&
      (!filter.onlyPublic || exercise.isPublic))
}

/** Of the library as `groupExercises` arranges it. Where no titles part them, the closest come first. */
export function searchGroups(
  everything: readonly (string | ExerciseDto)[],
  filter: ExerciseFilter,
): (string | ExerciseDto)[] {
  const library = everything.filter((entry) => typeof entry === 'object')
  const fitting = widenedIfVain({ ...filter, library })
  const found = narrowGroups(everything, exerciseFilter(fitting))
  return found.every((entry) => typeof entry === 'object')
    ? closestFirst(found, filter.words)
    : found
}

/**
 * Who searches by name means the whole library, if body part, weight type and muscles leave out the
 * exercises that are closest to it.
 */
function widenedIfVain(filter: ExerciseFilter): ExerciseFilter {
  const { library = [], bodyPart, weightType, muscleFilter, words } = filter
  const isNarrow = bodyPart || weightType || Object.keys(muscleFilter).length > 0
  if (!isNarrow || !words.some(Boolean)) return filter
  const widened = { ...filter, bodyPart: undefined, weightType: undefined, muscleFilter: {} }
  const distance = distanceFrom(words)
  const closest = (hits: ExerciseFilter) => {
    const isHit = exerciseFilter({ ...hits, pickedIds: [] })
    return Math.min(...library.filter(isHit).map(distance))
  }
  return closest(filter) > closest(widened) ? widened : filter
}
