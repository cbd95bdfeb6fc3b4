import type { ExerciseDto, WorkoutDto, WorkoutExerciseDto } from '#/api'
import { max } from '#/utils/lists'
import { calculateRepMax } from '../arithmetic/repMax'
import { getExercisesWithPrevious, type Successors } from '../creation/loggedRows'
import { getExerciseName } from '../exercises/names'
import { ownLogsFirst } from '../history/routineLogs'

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

type Compared = Pick<
  WorkoutDto,
  'parentWorkoutId' | 'routineId' | 'changedRoutineId' | 'startedAt' | 'workoutExercises'
>

/**
 * The logged workout that this one is compared with: with the rows that stood there as the last results
 * while it was done, from whichever workouts, and the date of most of them. The history is newest first.
 */
export function findParentWorkout(
  workout: Compared,
  history: readonly WorkoutDto[],
  successors: Successors,
): WorkoutDto | undefined {
  const { parentWorkoutId, startedAt, workoutExercises } = workout
  if (parentWorkoutId) return history.find(({ id }) => id === parentWorkoutId)
  const routineId = workout.changedRoutineId ?? workout.routineId
  const earlier = history.filter((other) => other.startedAt < startedAt)
  const logs = routineId ? ownLogsFirst(earlier, routineId) : earlier
  const exercises = workoutExercises.map(({ exerciseId }) => ({ id: exerciseId }))
  const last = getExercisesWithPrevious(exercises, logs, successors)
  const shown = last.flatMap(({ log }) => log?.workout ?? [])
  const most = max(shown, (log) => shown.filter((other) => other === log).length)
  const rows = last.flatMap(({ exercise: { id }, log }) =>
    log ? { ...log.row, exerciseId: id } : [],
  )
  return most && { ...most, workoutExercises: rows }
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
