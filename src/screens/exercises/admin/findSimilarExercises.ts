import type { ExerciseDto, Muscle } from '#/api'

/** By how much of the source's share a candidate's may differ. */
const TOLERANCE = 0.2

/** Exercises that work the source's muscles about as hard, and lack one of them at most. */
export function findSimilarExercises(exercises: readonly ExerciseDto[], source: ExerciseDto) {
  const wanted = Object.entries(source.exerciseMuscles) as [Muscle, number][]
  return exercises.filter(({ exerciseMuscles }) => {
    let misses = 0
    return wanted.every(([muscle, share]) => {
      const own = exerciseMuscles[muscle]
      return own ? Math.abs(share - own) / share <= TOLERANCE : ++misses < 2
    })
  })
}
