import type { ExerciseDto } from '#/api'

/** An exercise of which a test names only what it is about. */
export function testExercise(fields: Partial<ExerciseDto>): ExerciseDto {
  return {
    id: 'exercise',
    bodyPart: 'CHEST',
    translations: {},
    isVerified: true,
    exerciseMuscles: {},
    createdAt: 0,
    weightType: 'BARBELL',
    doubledVolume: false,
    usedCount: 0,
    isPublic: true,
    units: ['WEIGHT', 'REPS'],
    ...fields,
  }
}
