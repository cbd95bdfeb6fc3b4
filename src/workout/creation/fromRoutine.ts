/*
 * Starts a workout from a routine. Its rows are joined with their exercises and paired by position
 * with logged rows; then each set takes its targets from the routine and its last result from the
 * log, and withAims finishes the exercise. The routine itself goes along as routineAtStart.
 */
import type { RoutineDto, WorkoutDto } from '#/api'
import { randomId } from '#/utils/ids'
import { differInUnits } from '../arithmetic/exerciseUnits'
import { useExerciseStore } from '../exercises/exerciseStore'
import { useWorkoutLogStore } from '../history/historyStore'
import { ownLogsFirst } from '../history/routineLogs'
import { createRow, createSet, emptyGoal } from '../state/building'
import { emptyWorkout } from '../state/initialState'
import type { CurrentWorkout } from '../state/types'
import { keepKnownRows, loadExercises } from './knownRows'
import { getExercisesWithPrevious } from './loggedRows'
import { routineTargets } from './routineTargets'
import { lastResult, withAims } from './setAims'

/**
 * Previous results come from the given log, or from the routine's last in which the exercise was not
 * left out. What was never done in it has those of any other workout.
 */
export async function createRoutineWorkout(
  routine: RoutineDto,
  previousLog?: WorkoutDto,
): Promise<CurrentWorkout> {
  const exercises = await loadExercises(routine.exercises)
  // Read after the await, so that changes made to the stores while the exercises were loading are
  // included.
  const { history } = useWorkoutLogStore.getState()
  const { oldMapping } = useExerciseStore.getState()
  // A given log is searched alone: an exercise that it lacks gets no previous result, even if the
  // history has one.
  const logs = previousLog ? [previousLog] : ownLogsFirst(history, routine.id)
  const rows = keepKnownRows(routine.exercises, exercises)
  const known = rows.map(({ exercise }) => exercise)
  // An exercise that occurs twice gets the second logged row the second time, which may lie in the
  // same workout.
  const previousRows = getExercisesWithPrevious(known, logs, oldMapping)

  return {
    ...emptyWorkout,
    name: routine.name,
    notes: routine.notes?.trim() || null,
    startedAt: Date.now(),
    routineId: routine.id,
    routineAtStart: routine,
    parentWorkoutId: previousLog?.id ?? null,
    exercises: rows.map((row, position) => {
      const previous = previousRows[position]?.log
      // Other units cost a set its repetitions and weight, but not its type, tempo or timer.
      const hasOtherUnits = differInUnits(row.units, row.exercise.units)
      return withAims({
        ...createRow(randomId, row),
        units: row.exercise.units,
        notes: previous?.row.notes ?? row.notes ?? undefined,
        goalDateTime: previous?.workout.startedAt,
        sets: row.sets.map((set, index) => {
          // The timer belongs to the set, not to its goal. Without a fixed number, a range of 8 to
          // 12 asks for 12 repetitions.
          const { timer, ...targets } = routineTargets(set)
          return {
            ...createSet(randomId, index + 1),
            type: set.type ?? 'NORMAL',
            tempo: set.tempo,
            timer,
            goal: { ...emptyGoal(), ...(!hasOtherUnits && targets) },
            prevResult: lastResult(previous?.row, row.sets, index),
          }
        }),
      })
    }),
  }
}
