/*
 * Times the exercise search as a query is typed letter by letter, once for each of two sort
 * orders. The grouping is done once per order, outside the clock, and every search then starts
 * from those same groups. The figure reported is that of the slowest letter, not an average.
 */
import { range } from '#/utils/lists'
import { simplifyQuery } from '#/utils/texts'
import { searchGroups } from '#/workout/exercises/search'
import { type ExerciseOrder, groupExercises } from '#/workout/exercises/sections'
import { alphabeticallySorter } from '#/workout/exercises/sorters'
import { largeLibrary } from './largeLibrary'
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

/** As the exercise store keeps them. */
const exercises = largeLibrary.toSorted(alphabeticallySorter)

async function slowestLetter(sortBy: ExerciseOrder['sortBy']) {
  // The list shows all exercises before anybody types.
  const everything = groupExercises(exercises, {
    sortBy,
    bodyPartSubSorter: 'popularity',
    weightTypeSubSorter: 'popularity',
    muscleFilter: {},
  })
  // This search is in no figure; it runs before the first clock starts.
  search(everything, '')
  const letters: number[] = []
  for (const index of range(typed.length)) {
    // The prefixes grow from "b" to the full 13 characters. Each is the median of 15 runs, so one
    // order takes 195 timed searches.
    letters.push(await usualDuration(() => search(everything, typed.slice(0, index + 1))))
  }
  return Math.max(...letters)
}

/** What the exercise list does at every letter. */
function search(everything: ReturnType<typeof groupExercises>, text: string) {
  return searchGroups(everything, {
    words: simplifyQuery(text).split(' '),
    onlyOwnOrVerified: false,
    muscleFilter: {},
    userId: '',
    onlyPublic: false,
    pickedIds: [],
  })
}
