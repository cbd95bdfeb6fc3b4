/*
 * Flattens a log of workouts into single exercise rows for the volume figures. Each row is joined
 * with its exercise and the start of its workout before the filter on volume runs, since that
 * filter reads from the joined exercise.
 */
import type { ExerciseDto, WorkoutDto, WorkoutExerciseDto } from '#/api'
import { addDays } from '#/utils/dates'
import { isVolumedType } from '#/workout/arithmetic/exerciseUnits'
import { GetMuscleGroup, type MuscleGroup } from '#/workout/muscles/muscleGroups'

/**
 * The exercise is missing where the record has no entry for the row's id.
 */
export interface PerformedWorkoutExercise extends WorkoutExerciseDto {
  exercise?: ExerciseDto
  performedAt: number
}

/** What has been done in the last seven days and has a volume, in the order of the log. */
export function performedLastWeek(
  workouts: readonly WorkoutDto[],
  exercises: Readonly<Record<string, ExerciseDto>>,
  now = new Date(),
): PerformedWorkoutExercise[] {
  // A workout that started exactly at this moment is left out.
  const since = addDays(now, -7).getTime()
  return workouts
    .filter(({ startedAt }) => startedAt > since)
    .flatMap(({ startedAt, workoutExercises }) =>
      workoutExercises.map((row) => ({
        ...row,
        exercise: exercises[row.exerciseId],
        performedAt: startedAt,
      })),
    )
    .filter(({ units, exercise }) =>
      isVolumedType({ units, weightInvolvementPercent: exercise?.weightInvolvementPercent }),
    )
}

export function worksGroup({ exercise }: PerformedWorkoutExercise, group: MuscleGroup): boolean {
  // A row without an exercise, or one without muscles, works no group.
  return Object.keys(exercise?.exerciseMuscles ?? {}).some(
    (muscle) => GetMuscleGroup(muscle) === group,
  )
}
