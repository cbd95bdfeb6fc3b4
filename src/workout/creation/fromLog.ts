import type { WorkoutDto } from '#/api'
import { randomId } from '#/utils/ids'
import { createRow } from '../state/building'
import { emptyWorkout } from '../state/initialState'
import type { CurrentWorkout } from '../state/types'
import { keepKnownRows, loadExercises } from './knownRows'
import { recreateSet } from './recreateSet'

export async function createRepeatedTraining(log: WorkoutDto): Promise<CurrentWorkout> {
  const exercises = await loadExercises(log.workoutExercises)
  return {
    ...emptyWorkout,
    name: log.name,
    startedAt: Date.now(),
    parentWorkoutId: log.id,
    exercises: keepKnownRows(log.workoutExercises, exercises).map((row) => ({
      ...createRow(randomId, row),
      units: row.exercise.units,
      goalDateTime: log.startedAt,
      sets: [...row.sets.keys()].map(recreateSet(randomId, row, row.exercise)),
    })),
  }
}
