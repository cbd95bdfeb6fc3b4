import type { ExerciseDto } from '#/api'
import { lineStart } from '#/localization/lineStart'
import { getExerciseName } from '#/workout/exercises/names'

/** "3 x Deadlift". The marks keep the Latin "x" from turning an Arabic line around. */
export function setsLine(sets: readonly unknown[], exercise: ExerciseDto | undefined) {
  const mark = lineStart()
  return `${mark}${sets.length} x${mark} ${getExerciseName(exercise)}`
}
