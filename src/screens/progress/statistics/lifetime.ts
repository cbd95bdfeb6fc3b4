import type { WorkoutDto } from '#/api'
import type { LibraryCalculator } from '#/features/charts/useCalculatorOf'
import { getMinMaxRange, sum } from '#/utils/lists'
import { oncePerObject } from '#/utils/oncePerObject'
import { createExerciseFilters } from '#/workout/arithmetic/calculator'

const mean = (total: number, count: number) => (count === 0 ? 0 : total / count)

/** Weights are in kilograms. Worked out once for each state of the history. */
export const trainingFigures = oncePerObject((calculator: LibraryCalculator) =>
  oncePerObject((history: readonly WorkoutDto[]) => {
    const { filterVolumedExercise } = createExerciseFilters(calculator.exercises)
    const rows = history.flatMap(({ workoutExercises }) => workoutExercises)
    const found = { volume: 0, reps: 0, bestRepMax: 0, bestVolume: 0 }
    for (const row of rows) {
      const isVolumed = filterVolumedExercise(row)
      found.reps += calculator.calculateReps(row.sets, row.exerciseId)
      for (const set of row.sets) {
        const volume = calculator.calcSetVolume(set, row.exerciseId)
        found.volume += volume
        found.bestRepMax = Math.max(
          found.bestRepMax,
          calculator.calculateRepMax(set, row.exerciseId),
        )
        if (isVolumed) found.bestVolume = Math.max(found.bestVolume, volume)
      }
    }
    const setCount = sum(rows, ({ sets }) => sets.length)
    return {
      ...found,
      workouts: history.length,
      minutes: sum(history, ({ durationInMinutes }) => durationInMinutes),
      setsPerExercise: mean(setCount, rows.length),
      repsPerSet: mean(found.reps, setCount),
    }
  }),
)

/** The average is in whole kilograms. */
export function weightFigures(entries: readonly { weight: number }[]) {
  const weights = entries.map(({ weight }) => weight)
  const { minValue = 0, maxValue = 0 } = getMinMaxRange(weights, (weight) => weight)
  return { average: Math.floor(mean(sum(weights), weights.length)), max: maxValue, min: minValue }
}
