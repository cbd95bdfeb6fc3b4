import type { ExerciseDto, WorkoutDto, WorkoutExerciseDto } from '#/api'
import { calculateRepMax } from '../arithmetic/repMax'
import { getExerciseName } from '../exercises/names'

type Exercises = Readonly<Record<string, ExerciseDto>>

export interface DetailedRecord {
  exerciseName: string
  reps: number
  weight: number
  /** Kilograms. */
  oneRepMax: number
}

export interface ExerciseComparison {
  exercise: ExerciseDto | undefined
  currEx: WorkoutExerciseDto
  prevEx: WorkoutExerciseDto | undefined
  currExVolume: number
  prevExVolume: number | null
  valueDiff: number | undefined
  more: boolean | null
}

/** The sets with which a logged workout has raised one-rep maxes. */
export function getDetailedRecords(
  { workoutExercises }: WorkoutDto,
  exercises: Exercises,
  bodyWeight: number | undefined,
): DetailedRecord[] {
  return workoutExercises.flatMap(({ exerciseId, sets }) => {
    const exercise = exercises[exerciseId]
    return sets
      .filter(({ isRepMaxBest }) => isRepMaxBest)
      .map((set) => ({
        exerciseName: getExerciseName(exercise),
        reps: set.reps,
        weight: set.weight,
        oneRepMax: calculateRepMax(set, bodyWeight, exercise),
      }))
  })
}

/** The logged workout that this one is compared with. The history is newest first. */
export function findParentWorkout(
  workout: Pick<WorkoutDto, 'parentWorkoutId' | 'routineId' | 'startedAt'>,
  history: readonly WorkoutDto[],
): WorkoutDto | undefined {
  const { parentWorkoutId, routineId, startedAt } = workout
  if (parentWorkoutId) return history.find(({ id }) => id === parentWorkoutId)
  return history.find(
    (other) => other.startedAt < startedAt && (!routineId || other.routineId === routineId),
  )
}

export function getWorkoutComparison(
  workout: Pick<WorkoutDto, 'workoutExercises'>,
  previous: Pick<WorkoutDto, 'workoutExercises'> | undefined,
  exercises: Exercises,
  volumeOf: (row: WorkoutExerciseDto) => number,
): ExerciseComparison[] {
  const previousRows = previous?.workoutExercises ?? []
  return workout.workoutExercises.map((currEx, index) => {
    const isSame = (row: WorkoutExerciseDto | undefined) => row?.exerciseId === currEx.exerciseId
    const prevEx = isSame(previousRows[index]) ? previousRows[index] : previousRows.find(isSame)
    const currExVolume = volumeOf(currEx)
    const prevExVolume = prevEx ? volumeOf(prevEx) : null
    const valueDiff = prevExVolume ? currExVolume - prevExVolume : undefined
    return {
      exercise: exercises[currEx.exerciseId],
      currEx,
      prevEx,
      currExVolume,
      prevExVolume,
      valueDiff,
      more: valueDiff ? valueDiff > 0 : null,
    }
  })
}
