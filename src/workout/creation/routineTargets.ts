import type { RoutineSetDto } from '#/api'
import { textOf } from '../state/building'

/**
 * What a set of a routine asks for. The editor, the submit screen and workouts saved as routines
 * each keep it in other fields.
 */
export function routineTargets(set: RoutineSetDto) {
  return {
    reps: textOf(set.reps ?? set.maxReps ?? set.minReps),
    weight: textOf(set.weight),
    timer: set.timer || set.maxRestTimeMs || set.minRestTimeMs || undefined,
  }
}
