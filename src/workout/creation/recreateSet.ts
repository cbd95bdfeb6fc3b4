import type { ExerciseDto, WorkoutExerciseDto, WorkoutSetDto } from '#/api'
import { differInUnits } from '../arithmetic/exerciseUnits'
import { aimsOf, createSet, emptyGoal } from '../state/building'
import type { WorkoutSetState } from '../state/types'

export function recreateSet(
  newId: () => string,
  previousRow: Pick<WorkoutExerciseDto, 'units'> | undefined,
  exercise: Pick<ExerciseDto, 'units'>,
) {
  const haveUnitsChanged = differInUnits(previousRow?.units ?? [], exercise.units)

  return (previous: WorkoutSetDto | undefined, index: number): WorkoutSetState => {
    const result = aimsOf(previous)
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
