import { testExercise } from '#/workout/exercises/testExercise'
import { parseRows } from '#/workout/rows/testRows'
import type { CycleSet, CycleUnit } from './records'

export const bench = testExercise({ id: 'bench' })
export const plank = testExercise({ id: 'plank', units: ['TIME'] })

export const testCycleSet = (fields: Partial<CycleSet> = {}): CycleSet => ({
  type: 'NORMAL',
  sets: 3,
  minReps: 8,
  maxReps: 12,
  isSplit: false,
  ...fields,
})

/** Of exercises written as for `parseRows`. Each has these sets, and its letter as its id. */
export const testUnit = (text: string, sets = [testCycleSet()]): CycleUnit => ({
  unitSequence: 1,
  exercises: parseRows(text).map((exercise) => ({
    ...exercise,
    exerciseId: exercise.key,
    metric: 'TOTAL_VOLUME',
    units: ['WEIGHT', 'REPS'],
    sets,
  })),
})
