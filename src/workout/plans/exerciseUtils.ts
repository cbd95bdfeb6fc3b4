/*
 * Tells which muscle groups an exercise trains, and from that whether two exercises can be taken
 * as similar.
 */
import type { ExerciseDto } from '#/api'
import { arrGroupBy, max, sum } from '#/utils/lists'
import { GetMuscleGroup } from '../muscles/muscleGroups'

type Muscles = Pick<ExerciseDto, 'exerciseMuscles'>

export const ExerciseUtils = { getPrimaryMuscle, getSecondaryMuscles, isSimilarExercise }

/** The muscle group that works hardest; none for an exercise without muscles. */
function getPrimaryMuscle(exercise: Muscles) {
  // Shares are added up by group, so two chest muscles at 40 each outweigh one triceps muscle at
  // 60.
  return max(muscleGroups(exercise), ({ value }) => sum(value, ([, share]) => share))?.key
}

function getSecondaryMuscles(exercise: Muscles) {
  const primary = getPrimaryMuscle(exercise)
  // Muscles that this version does not know are grouped under an undefined key, which is dropped
  // here.
  return muscleGroups(exercise).flatMap(({ key }) => (key && key !== primary ? [key] : []))
}

function isSimilarExercise(first: ExerciseDto | undefined, second: ExerciseDto | undefined) {
  if (!first || !second) return false
  // Only the alternatives of `first` are searched, so the order of the arguments can matter.
  return (
    first.alternativeExerciseIds?.includes(second.id) ||
    getPrimaryMuscle(first) === getPrimaryMuscle(second)
  )
}

function muscleGroups({ exerciseMuscles }: Muscles) {
  return arrGroupBy(Object.entries(exerciseMuscles), ([muscle]) => GetMuscleGroup(muscle))
}
