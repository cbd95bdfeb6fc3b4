import { produce } from 'immer'
import { renumber } from '../arithmetic/supersets'
import { partnerOf } from '../plans/planComparison'
import { removeEmptyRows } from '../rows/removeRows'
import { rejoinParts } from '../state/finishedSets'
import type { CurrentWorkout } from '../state/types'
import { isSetReadyToComplete } from './readiness'

interface PlannedRow {
  exerciseId: string
  sets: readonly unknown[]
}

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
      let unplanned = row.sets.length - (partnerOf(exercises, place, planned)?.sets.length ?? 0)
      row.sets = row.sets.filter((set) => isSetReadyToComplete(set, row) || unplanned-- <= 0)
      renumber(row.sets)
    })
    removeEmptyRows(exercises)
  })
}
