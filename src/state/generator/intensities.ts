import type { ProgramLoadIndicator } from '#/api'
import { isEqualWith } from '#/utils/records'
import { convertIntensity } from '#/workout/arithmetic/intensityScales'
import { readNumber } from '#/workout/arithmetic/numbers'
import type { CycleSet, CycleTemplate, CycleUnit } from './records'

type Scale = ProgramLoadIndicator | undefined

/** What can't be read, or has no counterpart on the other scale, is no intensity. */
export function inScale(units: readonly CycleUnit[], scales: { from: Scale; to: Scale }) {
  function convert({ intensity, minReps, maxReps }: CycleSet) {
    const value = intensity?.trim() ? readNumber(intensity) : Number.NaN
    if (!Number.isFinite(value)) return undefined
    return convertIntensity({ ...scales, value, reps: minReps || maxReps })?.toString()
  }
  return units.map((unit) => ({
    ...unit,
    exercises: unit.exercises.map((exercise) => ({
      ...exercise,
      sets: exercise.sets.map((set) => ({ ...set, intensity: convert(set) })),
    })),
  }))
}

/** Whether `units`, held on this scale, are what loading the template would give. */
export function matchesTemplate(units: CycleUnit[], template: CycleTemplate, to: Scale) {
  // In JSON an emptied field and one that was never filled are the same.
  const stored = (list: CycleUnit[], from: Scale): unknown =>
    JSON.parse(JSON.stringify(inScale(list, { from, to })))
  return isEqualWith(stored(units, to), stored(template.schema, template.loadIndicator))
}
