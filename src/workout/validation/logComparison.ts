/*
 * Finds the earlier results that a logged workout is measured against, and works out the
 * differences. `findParentWorkout` builds a workout whose rows may come from several logs, and its
 * result can go to `getWorkoutComparison` as `previous`. The caller supplies the way to compute a
 * volume. One-rep max records are listed separately, from the sets marked as best.
 */
import type { ExerciseDto, WorkoutDto, WorkoutExerciseDto } from '#/api'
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
  prevEx: LastRow | undefined
  currExVolume: number
  prevExVolume: number | null
  valueDiff: number | undefined
  /**
   * True for a rise, false for a fall, null when the volumes are equal or there is no difference
   * to give.
   */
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

/** An exercise of an earlier workout, and when it was done. */
interface LastRow extends WorkoutExerciseDto {
  startedAt?: number
}

interface LastWorkout extends WorkoutDto {
  workoutExercises: LastRow[]
}

/**
 * The logged workout that this one is compared with. Its rows are the last results that stood there while
 * this one was done, and some may be of other workouts. The history is newest first.
 */
export function findParentWorkout(
  workout: Compared,
  history: readonly WorkoutDto[],
  successors: Successors,
): LastWorkout | undefined {
  const { parentWorkoutId } = workout
  const parent = history.find(({ id }) => id === parentWorkoutId)
  // A workout that names a parent no longer in the history gets no comparison, even if its routine
  // has other logs.
  if (parentWorkoutId && !parent) return undefined
  const routineId = workout.changedRoutineId ?? workout.routineId
  const earlier = history.filter(({ startedAt }) => startedAt < workout.startedAt)
  const own = routineId ? ownLogsFirst(earlier, routineId) : earlier
  // A named parent is searched before newer logs, so its row for a shared exercise wins. The
  // others only fill in exercises that it lacks.
  const logs = parent ? [parent, ...earlier] : own
  const exercises = workout.workoutExercises.map(({ exerciseId }) => ({ id: exerciseId }))
  const last = getExercisesWithPrevious(exercises, logs, successors)
  // The first log in search order that gave at least one row lends its id and date to the result.
  // Logs are compared by identity, so copies would not match.
  const first = logs.find((log) => last.some((row) => row.log?.workout === log))
  // Exercises without an earlier result are dropped, so these rows can be fewer than the workout's
  // and stand at other positions. Each takes the id that was asked for, by which
  // `getWorkoutComparison` matches them.
  const rows = last.flatMap(({ exercise: { id }, log }) =>
    log ? { ...log.row, exerciseId: id, startedAt: log.workout.startedAt } : [],
  )
  return first && { ...first, workoutExercises: rows }
}

export function getWorkoutComparison(
  workout: Pick<WorkoutDto, 'workoutExercises'>,
  previous: { workoutExercises: readonly LastRow[] } | undefined,
  exercises: Exercises,
  volumeOf: (row: WorkoutExerciseDto) => number,
): ExerciseComparison[] {
  const previousRows = previous?.workoutExercises ?? []
  return workout.workoutExercises.map((currEx, index) => {
    const isSame = (row: LastRow | undefined) => row?.exerciseId === currEx.exerciseId
    // The same position is tried first, so that an exercise done twice is compared with its own
    // turn: the third row of squat, bench, squat meets the third. Otherwise the first row with the
    // exercise counts.
    const prevEx = isSame(previousRows[index]) ? previousRows[index] : previousRows.find(isSame)
    const currExVolume = volumeOf(currEx)
    const prevExVolume = prevEx ? volumeOf(prevEx) : null
    // An earlier volume of 0 is treated like none. From 100 to 150 the difference is 50, and from
    // 100 to 100 it is 0, for which `more` stays null.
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
