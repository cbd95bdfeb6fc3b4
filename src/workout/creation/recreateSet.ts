import type { ExerciseDto, SetUnit, WorkoutExerciseDto, WorkoutSetDto } from '#/api'
import { createSet, emptyGoal, loggedValues, textOf } from '../state/building'
import type { WorkoutSetState } from '../state/types'

/** Builds sets that are to be done once more. */
export function recreateSet(
  newId: () => string,
  previousRow: Pick<WorkoutExerciseDto, 'units'> | undefined,
  exercise: Pick<ExerciseDto, 'units'>,
) {
  const haveUnitsChanged = differInBoth(previousRow?.units ?? [], exercise.units)

  return (previous: WorkoutSetDto | undefined, index: number): WorkoutSetState => {
    const result = {
      ...loggedValues(previous),
      reps: textOf(previous?.reps || null),
      weight: textOf(previous?.weight || null),
    }
    return {
      ...createSet(newId, index + 1),
      type: previous?.type ?? 'NORMAL',
      timer: previous?.timer,
      tempo: previous?.tempo,
      goal: haveUnitsChanged ? emptyGoal() : { ...result, rpe: null },
      prevResult: { ...result, units: previousRow?.units ?? exercise.units },
    }
  }
}

/** An exercise that has kept one of its units keeps its goals. */
function differInBoth(units: readonly SetUnit[], other: readonly SetUnit[]): boolean {
  return units[0] !== other[0] && units[1] !== other[1]
}
