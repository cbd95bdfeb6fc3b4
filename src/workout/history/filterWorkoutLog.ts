/*
 * Filters logged workouts by words that must all match, after taking out a keyword that tests for
 * a routine instead.
 */
import type { WorkoutDto } from '#/api'
import { i18n } from '#/localization/i18n'
import { simplifyQuery } from '#/utils/texts'
import { searchByEveryWords } from '../exercises/search'

/** Searches the names. The word "routine", in the user's language, asks for workouts of routines. */
export function filterWorkoutLog(workouts: readonly WorkoutDto[], query: string) {
  const words = simplifyQuery(query).split(' ').filter(Boolean)
  if (words.length === 0) return { data: workouts, noQueryData: false }
  const keyword = words.indexOf(simplifyQuery(i18n.t('routine.routine')))
  // Only the first occurrence of the keyword is taken out. "legs Routine" puts it at index 1 and
  // leaves "legs" for the names.
  const ofName = words.filter((_, index) => index !== keyword)
  const data = workouts.filter(
    (workout) =>
      (keyword < 0 || workout.routineId) && searchByEveryWords(ofName, workout, ({ name }) => name),
  )
  return { data, noQueryData: workouts.length > 0 && data.length === 0 }
}
