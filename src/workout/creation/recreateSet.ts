import type { ExerciseDto, WorkoutExerciseDto, WorkoutSetDto } from '#/api'
import { differInUnits } from '../arithmetic/exerciseUnits'
import { createSet, emptyGoal, loggedValues, textOf } from '../state/building'
import type { WorkoutSetState } from '../state/types'

/** Builds sets that are to be done once more. */
export function recreateSet(
  newId: () => string,
  previousRow: Pick<WorkoutExerciseDto, 'units'> | undefined,
  exercise: Pick<ExerciseDto, 'units'>,
) {
  const haveUnitsChanged = differInUnits(previousRow?.units ?? [], exercise.units)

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
