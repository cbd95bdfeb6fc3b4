/*
 * Makes a new current workout out of a logged one, so that it can be done again. The log's rows
 * are joined with their loaded exercises, those without one drop out, and the rest are paired by
 * position with earlier results from lastLogs. Each set then gets a goal and a last result, and
 * withAims finishes the exercise.
 */
import type { WorkoutDto } from '#/api'
import { randomId } from '#/utils/ids'
import { differInUnits } from '../arithmetic/exerciseUnits'
import { useExerciseStore } from '../exercises/exerciseStore'
import { createRow, emptyGoal, loggedValues } from '../state/building'
import { emptyWorkout } from '../state/initialState'
import type { CurrentWorkout } from '../state/types'
import { keepKnownRows, loadExercises } from './knownRows'
import { getExercisesWithPrevious } from './loggedRows'
import { recreateSet } from './recreateSet'
import { lastResult, withAims } from './setAims'

/** The log's numbers are the aims. If they are somebody else's, `lastLogs` has the previous results. */
export async function createRepeatedTraining(
  log: WorkoutDto,
  lastLogs: readonly WorkoutDto[] = [log],
): Promise<CurrentWorkout> {
  const exercises = await loadExercises(log.workoutExercises)
  const { oldMapping } = useExerciseStore.getState()
  const rows = keepKnownRows(log.workoutExercises, exercises)
  // Taken from the kept rows, not from the log, so that positions in previousRows match those in
  // rows.
  const known = rows.map(({ exercise }) => exercise)
  const previousRows = getExercisesWithPrevious(known, lastLogs, oldMapping)
  return {
    ...emptyWorkout,
    name: log.name,
    startedAt: Date.now(),
    parentWorkoutId: log.id,
    exercises: rows.map((row, position) => {
      // Where this is found in the log itself, the very same object, the goals below start out
      // empty.
      const previous = previousRows[position]?.log
      // Brings the logged type, timer and tempo; its goal and last result are replaced below.
      const recreate = recreateSet(randomId, row)
      // One's own numbers are the last results, which are aimed at anyway.
      const isPlanned = previous?.workout !== log && !differInUnits(row.units, row.exercise.units)
      return withAims({
        ...createRow(randomId, row),
        units: row.exercise.units,
        goalDateTime: previous?.workout.startedAt,
        sets: row.sets.map((set, index) => ({
          ...recreate(index),
          goal: { ...emptyGoal(), ...(isPlanned && loggedValues(set)), rpe: null },
          prevResult: lastResult(previous?.row, row.sets, index),
        })),
      })
    }),
  }
}
