/*
 * Groups exercises under section titles and flattens the result into one array, in which a string
 * is a title and an object is an exercise. Grouping runs on raw keys, an enum value or an initial,
 * so sections are ordered by key and a key is translated only while flattening. The exercises
 * inside a section are sorted by a comparison picked from the same order settings. Narrowing works
 * on the finished array and needs no new sort.
 */
import type { BodyPart, ExerciseDto, WeightType } from '#/api'
import { initialOf } from '#/localization/collation'
import { i18n } from '#/localization/i18n'
import { arrGroupBy } from '#/utils/lists'
import { getExerciseName } from './names'
import {
  alphabeticallySorter,
  involvementMusclesSorter,
  type MuscleFilter,
  popularitySorter,
  stringSorter,
} from './sorters'

type SubSorter = 'alphabetically' | 'popularity'
type SectionSorter = 'alphabetically' | 'bodyPart' | 'weightType'

export interface ExerciseOrder {
  sortBy: SectionSorter | 'popularity'
  /** The order within the sections of body parts. */
  bodyPartSubSorter: SubSorter
  /** The order within the sections of weight types. */
  weightTypeSubSorter: SubSorter
  /** While muscles are selected, every list is ordered by how much its exercises work them. */
  muscleFilter: MuscleFilter
}

const bodyParts: BodyPart[] = [
  'CHEST',
  'BACK',
  'SHOULDERS',
  'LEGS',
  'BICEPS',
  'TRICEPS',
  'FOREARMS',
  'ABS',
  'GLUTEUS',
]

const weightTypes: WeightType[] = [
  'ASSISTED_WEIGHT',
  'BARBELL',
  'DUMBBELL',
  'MACHINE',
  'BODYWEIGHT',
  'WEIGHTED',
  'BAND',
  'UNWEIGHTED',
]

/** The list as it is drawn: each text is the title of the section that follows it. */
export function groupExercises(
  exercises: readonly ExerciseDto[],
  order: ExerciseOrder,
): (string | ExerciseDto)[] {
  const { sortBy } = order
  // Popularity knows no sections, so this result holds no titles at all.
  if (sortBy === 'popularity') return sortExercises(exercises, order)
  return arrGroupBy(exercises, (exercise) => sectionOf(exercise, sortBy))
    .sort((a, b) => compareSections(a.key, b.key, sortBy))
    .flatMap(({ key, value }) => [translateSection(key, sortBy), ...sortExercises(value, order)])
}

/** Keeps the order, and the titles of the sections that still hold something. */
export function narrowGroups(
  entries: readonly (string | ExerciseDto)[],
  isKept: (exercise: ExerciseDto) => boolean,
) {
  // The second pass sees what the first has left, so a title survives only when an exercise
  // follows it directly. With ['A', x, 'B', y] and only y kept, the first pass gives ['A', 'B', y]
  // and the second ['B', y]. A title at the very end is followed by undefined and goes too.
  return entries
    .filter((entry) => typeof entry === 'string' || isKept(entry))
    .filter(
      (entry, index, kept) => typeof entry !== 'string' || typeof kept[index + 1] === 'object',
    )
}

function sortExercises(exercises: readonly ExerciseDto[], order: ExerciseOrder): ExerciseDto[] {
  // Sorting works in place, so the caller's array is copied first.
  return [...exercises].sort(sorterOf(order))
}

function sorterOf({ sortBy, bodyPartSubSorter, weightTypeSubSorter, muscleFilter }: ExerciseOrder) {
  // The keys alone decide whether a filter is active, whatever numbers they hold. It overrides the
  // sub-sorters but leaves the order of the sections as it is.
  if (Object.keys(muscleFilter).length > 0) return involvementMusclesSorter(muscleFilter)
  const orders: Record<ExerciseOrder['sortBy'], SubSorter> = {
    alphabetically: 'alphabetically',
    popularity: 'popularity',
    bodyPart: bodyPartSubSorter,
    weightType: weightTypeSubSorter,
  }
  return orders[sortBy] === 'alphabetically' ? alphabeticallySorter : popularitySorter
}

function translateSection(key: string, sortBy: SectionSorter): string {
  if (sortBy === 'bodyPart') return i18n.t(`enums.body_part.${key}`, { defaultValue: key })
  if (sortBy === 'weightType') return i18n.t(`enums.weight_type.${key}`, { defaultValue: key })
  return key
}

function sectionOf(exercise: ExerciseDto, sortBy: SectionSorter): string {
  // The names of these two sort orders are also the names of the exercise's fields.
  if (sortBy !== 'alphabetically') return exercise[sortBy]
  return initialOf(getExerciseName(exercise))
}

function compareSections(a: string, b: string, sortBy: SectionSorter) {
  if (sortBy === 'alphabetically') return stringSorter(a, b)
  const order: string[] = sortBy === 'bodyPart' ? bodyParts : weightTypes
  // BACK has index 1 and LEGS index 3, so the result is -2 and BACK comes first. A key that the
  // array lacks has index -1 and precedes the known ones.
  return order.indexOf(a) - order.indexOf(b)
}
