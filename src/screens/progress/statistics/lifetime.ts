/*
 * Condenses the whole workout history, and separately the body weight entries, into totals,
 * averages and records. `trainingFigures` takes the calculator first and the history second, lets
 * `addUp` collect raw sums in one pass, and then derives the averages and the best one-rep max
 * from them. Without data each figure is 0.
 */
import type { WorkoutDto, WorkoutExerciseDto } from '#/api'
import type { LibraryCalculator } from '#/features/charts/useCalculatorOf'
import { getMinMaxRange, sum } from '#/utils/lists'
import { oncePerObject } from '#/utils/oncePerObject'
import { volumeOfLoad } from '#/workout/arithmetic/calculations'
import {
  isRepetitionExercise,
  isVolumedType,
  isVolumeOrRepMaxType,
} from '#/workout/arithmetic/exerciseUnits'
import { applyWeightInvolvement, calcRepMax } from '#/workout/arithmetic/repMax'

/**
 * Guards against 0 / 0, which would be NaN.
 */
const mean = (total: number, count: number) => (count === 0 ? 0 : total / count)

/** Weights are in kilograms. Worked out once for each state of the history. */
export const trainingFigures = oncePerObject((calculator: LibraryCalculator) =>
  oncePerObject((history: readonly WorkoutDto[]) => {
    // These three only feed the derived figures below; what remains in `found` is passed on
    // unchanged.
    const { rows, sets, heaviest, ...found } = addUp(history, calculator)
    return {
      ...found,
      bestRepMax: Math.max(0, ...Array.from(heaviest, ([reps, load]) => calcRepMax(load, reps))),
      workouts: history.length,
      minutes: sum(history, ({ durationInMinutes }) => durationInMinutes),
      setsPerExercise: mean(sets, rows),
      repsPerSet: mean(found.reps, sets),
    }
  }),
)

/** Years of training are a hundred thousand sets, so each is looked at once. */
function addUp(history: readonly WorkoutDto[], { exercises, bodyWeight, unit }: LibraryCalculator) {
  // `rows` counts exercises within workouts, so the same exercise in two workouts counts twice.
  // `bestVolume` belongs to a single set.
  const found = { rows: 0, sets: 0, reps: 0, volume: 0, bestVolume: 0 }
  /** For each number of repetitions: no lighter set can hold the best one-rep max. */
  const heaviest = new Map<number, number>()

  function addRow({ exerciseId, sets }: WorkoutExerciseDto) {
    found.rows++
    found.sets += sets.length
    // An exercise that the library lacks has already counted with its row and sets, but adds no
    // repetitions or load.
    const exercise = exercises[exerciseId]
    if (!exercise) return
    const countsReps = isRepetitionExercise(exercise)
    const hasLoad = isVolumeOrRepMaxType(exercise)
    const isVolumed = isVolumedType(exercise)
    for (const set of sets) {
      const reps = set.reps ?? 0
      if (countsReps) found.reps += reps
      if (!hasLoad) continue
      const load = applyWeightInvolvement(exercise, bodyWeight, set.weight)
      const volume = volumeOfLoad(exercise, { load, reps }, unit)
      found.volume += volume
      if (isVolumed && volume > found.bestVolume) found.bestVolume = volume
      // Sets of 100 × 5, 90 × 5 and 80 × 8 leave 5 → 100 and 8 → 80, so the one-rep max is
      // computed twice instead of three times. A load of 0 is never entered.
      if (load > (heaviest.get(reps) ?? 0)) heaviest.set(reps, load)
    }
  }

  for (const { workoutExercises } of history) workoutExercises.forEach(addRow)
  return { ...found, heaviest }
}

export function weightFigures(entries: readonly { weight: number }[]) {
  const weights = entries.map(({ weight }) => weight)
  // The defaults apply when there are no entries and hence no range.
  const { minValue = 0, maxValue = 0 } = getMinMaxRange(weights, (weight) => weight)
  return { average: mean(sum(weights), weights.length), max: maxValue, min: minValue }
}
