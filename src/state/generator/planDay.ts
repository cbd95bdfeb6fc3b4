import { randomId } from '#/utils/ids'
import { range } from '#/utils/lists'
import type { WorkoutPlanDraftExercise } from '#/workout/plans/draft'
import { normalizeTempo } from '#/workout/rows/tempo'
import type { CycleExercise, CycleUnit } from './records'

/** Every row becomes as many sets as it stands for. */
function generateUnitExercise(exercise: CycleExercise, index: number): WorkoutPlanDraftExercise {
  const rows = exercise.sets.flatMap((row) =>
    range(row.isSplit ? 1 : (row.sets ?? 0)).map(() => row),
  )
  return {
    ...exercise,
    key: randomId(),
    sequence: index + 1,
    sets: rows.map((row, position) => ({
      key: randomId(),
      sequence: position + 1,
      type: row.type,
      goalPercent: row.intensity,
      minReps: row.minReps,
      maxReps: row.maxReps,
      minRestTimeMs: row.type === 'DROPSET' ? null : row.restTime,
      tempo: normalizeTempo(row.tempo),
      additionalWeight: row.additionalWeight,
    })),
  }
}

/** A unit as the draft of a plan takes it. */
export const planDayOf = ({ name, exercises }: CycleUnit) => ({
  name,
  exercises: exercises.map(generateUnitExercise),
})
