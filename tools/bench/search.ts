import { range } from '#/utils/lists'
import { exerciseFilter, simplifyQuery } from '#/workout/exercises/search'
import { type ExerciseOrder, groupExercises } from '#/workout/exercises/sections'
import { alphabeticallySorter } from '#/workout/exercises/sorters'
import { library } from '../../server/startingData/library'
import { type Result, usualDuration } from './results'

const typed = 'barbell bench'

export async function benchSearch(): Promise<Result[]> {
  const byPopularity = await slowestLetter('popularity')
  const alphabetically = await slowestLetter('alphabetically')
  return [
    { name: 'Search, most popular first', value: byPopularity, unit: 'ms', goal: 5 },
    { name: 'Search, in alphabetical order', value: alphabetically, unit: 'ms', goal: 5 },
  ]
}

const known = Object.values(library)
const unsorted = range(2000).map((index) => {
  const exercise = known[index % known.length]!
  const variant = String.fromCharCode(65 + index / known.length)
  const names = Object.entries(exercise.translations)
  return {
    ...exercise,
    id: `${exercise.id} ${variant}`,
    translations: Object.fromEntries(names.map(([lang, name]) => [lang, `${name} ${variant}`])),
    createdAt: 0,
  }
})
/** As the exercise store keeps them. */
const exercises = unsorted.sort(alphabeticallySorter)

async function slowestLetter(sortBy: ExerciseOrder['sortBy']) {
  // The list shows all exercises before anybody types.
  search('', sortBy)
  const letters: number[] = []
  for (const index of range(typed.length)) {
    letters.push(await usualDuration(() => search(typed.slice(0, index + 1), sortBy)))
  }
  return Math.max(...letters)
}

/** What the exercise list does at every letter. */
function search(text: string, sortBy: ExerciseOrder['sortBy']) {
  const isMatch = exerciseFilter({
    words: simplifyQuery(text).split(' '),
    onlyOwnOrVerified: false,
    muscleFilter: {},
    userId: '',
    onlyPublic: false,
    pickedIds: [],
  })
  return groupExercises(exercises.filter(isMatch), {
    sortBy,
    bodyPartSubSorter: 'popularity',
    weightTypeSubSorter: 'popularity',
    muscleFilter: {},
  })
}
