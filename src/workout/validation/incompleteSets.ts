import { produce } from 'immer'
import { renumber } from '../arithmetic/supersets'
import { partnerOf } from '../plans/planComparison'
import { removeEmptyRows } from '../rows/removeRows'
import { rejoinParts } from '../state/finishedSets'
import type { CurrentWorkout, WorkoutSetState } from '../state/types'
import { isSetReadyToComplete } from './readiness'

interface PlannedRow {
  exerciseId: string
  sets: readonly unknown[]
}

/** Also if it has become a warm-up since, or asks for a suggested weight. */
export const isAdded = ({ goal, otherGoal }: WorkoutSetState) =>
  [goal, otherGoal].some((each) => each?.isAdded || each?.wasAdded)

/**
 * The workout as it was done. What `planned` asks for stays in it all the same: to leave that undone
 * is not to take it out.
 */
export function withoutIncompleteSets(
  workout: CurrentWorkout,
  planned: readonly PlannedRow[] = [],
): CurrentWorkout {
  return produce(workout, ({ exercises }) => {
    rejoinParts(exercises)
    exercises.forEach((row, place) => {
      const asked = partnerOf(exercises, place, planned)?.sets.length ?? 0
      let unplanned = row.sets.filter((set) => !isAdded(set)).length - asked
      row.sets = row.sets.filter(
        (set) => isSetReadyToComplete(set, row) || (!isAdded(set) && unplanned-- <= 0),
      )
      renumber(row.sets)
    })
    removeEmptyRows(exercises)
  })
}
