/*
 * Works out the starting values of cycle sets from the ranges of a workout type, and writes them
 * into a unit. Added and restarted sets take the fewest sets of the range, while loaded parameters
 * take the usual number. The exported functions change the unit or exercise they are given, so
 * they have to be called on a draft. Timed exercises carry milliseconds in the fields for
 * repetitions.
 */
import type { ExerciseDto, SetType } from '#/api'
import { randomId } from '#/utils/ids'
import { isTimeExercise, type UnitsHolder } from '#/workout/arithmetic/exerciseUnits'
import { getDefaultMetricForExercise } from '#/workout/arithmetic/metrics'
import { markSuperset } from '#/workout/arithmetic/supersets'
import type { CycleExercise, CycleSet, CycleUnit } from './records'
import {
  type GeneratorWorkoutType,
  getRangesWorkoutTypeConfig,
  type WorkoutTypeRanges,
} from './workoutTypes'

type Main = WorkoutTypeRanges['main']

/** The rest of a set that is added later, whatever the workout type. */
const ADDED_SET_REST = 60_000

/**
 * Without a workout type, the `default` ranges apply.
 */
const mainOf = (workoutType?: GeneratorWorkoutType) =>
  getRangesWorkoutTypeConfig({ workoutType }).main

/**
 * Only warm-ups have ranges of their own; a drop set that is added starts from the main ones.
 */
const rangesFor = (type: SetType, main: Main) => (type === 'WARM_UP' ? main.warmup : main)

/** The types have no range of times: a timed set lasts as long as the main rest. */
function startValues(exercise: UnitsHolder, type: SetType, main: Main) {
  // For hypertrophy, a main set of a bench press starts as 3 sets of 6 to 12, and that of a plank
  // as 3 sets with 180_000 as both minimum and maximum.
  const { setsRange, repsRange } = rangesFor(type, main)
  const time = isTimeExercise(exercise) ? main.restTimeMs : undefined
  return { sets: setsRange.min, minReps: time ?? repsRange.min, maxReps: time ?? repsRange.max }
}

export function addCycleSet(
  exercise: CycleExercise,
  type: SetType,
  workoutType?: GeneratorWorkoutType,
) {
  const set = { ...startValues(exercise, type, mainOf(workoutType)), type, isSplit: false }
  // A warm-up goes in front, which moves the index of each set behind it up by one; the other
  // types go to the end.
  if (type === 'WARM_UP') exercise.sets.unshift({ ...set, restTime: ADDED_SET_REST })
  if (type === 'NORMAL') exercise.sets.push({ ...set, restTime: ADDED_SET_REST })
  // A drop set gets no `restTime` at all, as it follows the set before it without a rest.
  if (type === 'DROPSET') exercise.sets.push(set)
}

export function addCycleExercises(
  unit: CycleUnit,
  exercises: readonly ExerciseDto[],
  isSuperset: boolean,
  workoutType?: GeneratorWorkoutType,
) {
  const main = mainOf(workoutType)
  const set = { type: 'NORMAL', restTime: main.restTimeMs, isSplit: false } as const
  const added = exercises.map(
    (exercise, index): CycleExercise => ({
      key: randomId(),
      sequence: index + 1,
      exerciseId: exercise.id,
      metric: getDefaultMetricForExercise(exercise),
      isSuperset: false,
      supersetStarts: null,
      units: [...exercise.units],
      sets: [{ ...set, ...startValues(exercise, 'NORMAL', main) }],
    }),
  )
  // Marked before they join the unit, so that only the new exercises form the superset.
  if (isSuperset) markSuperset(added)
  unit.exercises.push(...added)
}

export function loadCycleParameters(unit: CycleUnit, { main }: WorkoutTypeRanges) {
  rewriteSets(unit, (exercise, type) => {
    const { sets, repsRange, restTimeMs } = rangesFor(type, main)
    // Spreading `false` adds nothing, so a timed exercise keeps its times. With the strength
    // ranges a plank of 3 sets and 180_000 becomes 5 sets that still last 180_000, with a rest of
    // 300_000.
    const reps = !isTimeExercise(exercise) && { minReps: repsRange.min, maxReps: repsRange.max }
    return { sets, ...reps, restTime: restTimeMs }
  })
}

/** Starts the sets anew, as this type would. Warm-ups keep their rest. */
export function restartSets(unit: CycleUnit, workoutType: GeneratorWorkoutType) {
  const main = mainOf(workoutType)
  rewriteSets(unit, (exercise, type) => ({
    ...startValues(exercise, type, main),
    ...(type === 'NORMAL' && { restTime: main.restTimeMs }),
  }))
}

/** Drop sets have no ranges of their own, and stay as they are. */
function rewriteSets(
  { exercises }: CycleUnit,
  valuesFor: (exercise: CycleExercise, type: SetType) => Partial<CycleSet>,
) {
  for (const exercise of exercises) {
    for (const set of exercise.sets) {
      // Only the fields that `valuesFor` returns are overwritten; intensity, tempo and weight
      // stay.
      if (set.type !== 'DROPSET') Object.assign(set, valuesFor(exercise, set.type))
    }
  }
}
