import { randomId } from '#/utils/ids'
import { range } from '#/utils/lists'
import type { WorkoutPlanDraftExercise } from '#/workout/plans/draft'
import { normalizeTempo } from '#/workout/rows/tempo'
import type { CycleExercise, CycleUnit } from './records'

/** Every cycle set becomes as many sets as it stands for. */
function generateUnitExercise(exercise: CycleExercise, index: number): WorkoutPlanDraftExercise {
  const sets = exercise.sets.flatMap((set) =>
    range(set.isSplit ? 1 : (set.sets ?? 0)).map(() => set),
  )
  return {
    ...exercise,
    key: randomId(),
    sequence: index + 1,
    sets: sets.map((set, position) => ({
      key: randomId(),
      sequence: position + 1,
      type: set.type,
      goalPercent: set.intensity,
      minReps: set.minReps,
      maxReps: set.maxReps,
      minRestTimeMs: set.type === 'DROPSET' ? null : set.restTime,
      tempo: normalizeTempo(set.tempo),
      additionalWeight: set.additionalWeight,
    })),
  }
}

/** A unit as the draft of a plan takes it. */
export const planDayOf = ({ name, exercises }: CycleUnit) => ({
  name,
  exercises: exercises.map(generateUnitExercise),
})
