// What stands in grey beside a set and in its cells, however the workout began or was changed since:
// its last result is that of the same set the last time, and its aims are what a plan or a routine asks
// for. What they leave open is to be as it was the last time. Without one, it follows the set above.
import type { SetUnit, WorkoutDto, WorkoutExerciseDto } from '#/api'
import { differInUnits } from '../arithmetic/exerciseUnits'
import { aimsOf, emptyGoal, loggedValues } from '../state/building'
import type { PreviousResult, WorkoutExerciseState, WorkoutSetGoal } from '../state/types'
import { getExercisesWithPrevious, type Successors } from './loggedRows'

/** An exercise as it was logged the last time. */
export type LastTime = Pick<WorkoutExerciseDto, 'units' | 'sets'>

export function lastResult(last: LastTime | undefined, index: number): PreviousResult {
  return { ...loggedValues(last?.sets[index]), units: last?.units ?? [] }
}

const hasReps = ({ reps, minReps, maxReps }: WorkoutSetGoal) => Boolean(reps || minReps || maxReps)

/** More sets than the last time go on like its last one. */
export function aimsFor(
  { units }: { units: readonly SetUnit[] },
  last: LastTime | undefined,
  index: number,
  planned = emptyGoal(),
): WorkoutSetGoal {
  if (!last || differInUnits(last.units, units)) return planned
  const { reps, weight, bandWeights } = aimsOf(last.sets[index] ?? last.sets.at(-1))
  return {
    ...planned,
    ...(!planned.weight && { weight, bandWeights }),
    ...(!hasReps(planned) && { reps }),
  }
}

/** The log that the previous results of a row come from: a set that is added has its own there. */
export function lastTimeOf(
  rows: readonly WorkoutExerciseState[],
  row: WorkoutExerciseState,
  { history, successors }: { history: readonly WorkoutDto[]; successors: Successors },
): LastTime | undefined {
  const logs = history.filter(({ startedAt }) => startedAt === row.goalDateTime)
  const exercises = rows.map(({ exerciseId }) => ({ id: exerciseId }))
  return getExercisesWithPrevious(exercises, logs, successors)[rows.indexOf(row)]?.log?.row
}

/** Aims that nobody has planned go on following the set above, however often that is corrected. */
export function followSetsAbove({ sets }: WorkoutExerciseState) {
  sets.forEach(({ goal }, index) => {
    const above = sets[index - 1]
    // In an editor, there is nothing to aim at.
    if (!above || !goal) return
    for (const name of ['weight', 'reps'] as const) {
      const value = above[name] ?? above.goal?.fromAbove?.[name]
      const isOpen = goal[name]
        ? goal[name] === goal.fromAbove?.[name]
        : name === 'weight' || !hasReps(goal)
      if (!value || !isOpen || value === goal[name]) continue
      goal[name] = value
      goal.fromAbove = { ...goal.fromAbove, [name]: value }
      if (name === 'weight') goal.bandWeights = (above.weight ? above : above.goal)?.bandWeights
    }
  })
}
