import type { Muscle } from '#/api'
import type { MuscleSelection } from '#/navigation/params/exercises'
import type { MuscleInvolvementMap } from '#/workout/muscles/involvement'
import { BodySchema } from '#/workout/muscles/muscleGroups'

const FIRST_SHARE = 50

export const toInvolvementMap = (selection: readonly MuscleSelection[]): MuscleInvolvementMap =>
  Object.fromEntries(selection.map(({ muscle, involvement }) => [muscle, involvement]))

/** In the order of the rows, and without muscles that no row lists. */
export const toSelection = (shares: MuscleInvolvementMap): MuscleSelection[] =>
  Object.values(BodySchema)
    .flat()
    .flatMap((muscle) => (shares[muscle] ? { muscle, involvement: shares[muscle] } : []))

/** Clears the muscles if all are selected; otherwise selects those that are not. */
export function toggleMuscles(shares: MuscleInvolvementMap, muscles: readonly Muscle[]) {
  const isComplete = muscles.every((muscle) => shares[muscle])
  const next = { ...shares }
  for (const muscle of muscles) {
    if (isComplete) delete next[muscle]
    else next[muscle] ||= FIRST_SHARE
  }
  return next
}
