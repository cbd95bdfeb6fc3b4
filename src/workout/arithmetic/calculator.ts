/*
 * Binds the known exercises, one body weight and one unit to the arithmetic for single sets, so
 * that callers need to pass only sets and an exercise or its id. Volumes build on each other, from
 * the set through the row to the workout. The functions use no `this`, so they can be taken out of
 * the returned object one by one.
 */
import type { ExerciseDto, WeightUnit, WorkoutDto } from '#/api'
import { sum } from '#/utils/lists'
import { calculateVolume as volumeOf } from './calculations'
import { isRepetitionExercise, isVolumedType } from './exerciseUnits'
import { type NumberOrText, readNumber } from './numbers'
import {
  addedWeight,
  type LoadedExercise,
  calculateRepMax as repMaxOf,
  type SetValues,
} from './repMax'

type Exercises = Readonly<Record<string, ExerciseDto>>

interface Row {
  exerciseId: string
  sets: readonly SetValues[]
}

export type Calculator = ReturnType<typeof createCalculator>

/** Sums up sets, rows and workouts. Exercises that are not among the known ones count 0. */
export function createCalculator(
  exercises: Exercises,
  bodyWeight: number | undefined,
  unit?: WeightUnit,
) {
  // An unknown id gives `undefined`, which the volume arithmetic turns into 0 and not into an
  // error.
  const find = (exercise: LoadedExercise | string) =>
    typeof exercise === 'string' ? exercises[exercise] : exercise

  function calculateVolume(
    sets: SetValues | readonly SetValues[],
    exercise: LoadedExercise | string,
  ): number {
    const found = find(exercise)
    const ofSet = (set: SetValues) => volumeOf(set, bodyWeight, found, unit)
    // A single set has no `length`, which tells it from a list. Each set is rounded on its own
    // before the sum: 500 and 112.5 make 613.
    return 'length' in sets ? sum(sets, ofSet) : ofSet(sets)
  }

  const calculateExerciseVolume = (row: Row) => calculateVolume(row.sets, row.exerciseId)

  const calculateWorkoutVolume = (workout: Pick<WorkoutDto, 'workoutExercises'>) =>
    sum(workout.workoutExercises, calculateExerciseVolume)

  // Repetitions count only for exercises measured in them; for others the field adds 0, whatever
  // it holds.
  function getReps({ exerciseId, reps }: { exerciseId: string; reps?: NumberOrText }): number {
    const exercise = exercises[exerciseId]
    return exercise && isRepetitionExercise(exercise) ? readNumber(reps) : 0
  }

  return {
    calculateVolume,
    calcSetVolume: (set: SetValues, exerciseId: string) => calculateVolume(set, exerciseId),
    calculateExerciseVolume,
    calcWorkoutExerciseVolume: calculateExerciseVolume,
    calculateWorkoutVolume,

    calculateWorkoutDiff(
      previous: Pick<WorkoutDto, 'workoutExercises'>,
      current: Pick<WorkoutDto, 'workoutExercises'>,
    ) {
      // The percentage multiplies before it divides: 1150 / 1000 * 100 comes to 114.99… in
      // floating point and would be floored to 14 instead of 15. Flooring also makes a slight loss
      // a full step, so 996 against 1000 gives -1.
      const previousVolume = calculateWorkoutVolume(previous)
      const currentVolume = calculateWorkoutVolume(current)
      return {
        previousVolume,
        currentVolume,
        volumeDiff: currentVolume - previousVolume,
        percentDiff:
          previousVolume === 0 ? 100 : Math.floor((currentVolume * 100) / previousVolume) - 100,
      }
    },

    calculateRepMax: (set: SetValues, exercise: LoadedExercise | string) =>
      repMaxOf(set, bodyWeight, find(exercise)),

    // Depends on the exercise and the typed weight alone; the body weight has no part in it.
    addedWeight: (set: SetValues, exerciseId: string) =>
      addedWeight(exercises[exerciseId], set.weight),

    calculateReps: (sets: readonly SetValues[], exerciseId: string) =>
      sum(sets, ({ reps }) => getReps({ exerciseId, reps })),

    getReps,
  }
}

export function createExerciseFilters(exercises: Exercises) {
  // Takes the test first and the row second, so the result can be handed straight to `filter`.
  // Rows of unknown exercises do not pass.
  const passes = (test: (exercise: ExerciseDto) => boolean) => (row: { exerciseId: string }) => {
    const exercise = exercises[row.exerciseId]
    return exercise !== undefined && test(exercise)
  }
  return {
    filterRepsExercise: passes(isRepetitionExercise),
    filterVolumedExercise: passes(isVolumedType),
  }
}
