import type { ProgramLoadIndicator, SetType } from '#/api'
import type { Shape } from '#/services/storage/shapes'
import type { WorkoutPlanDraftExercise } from '#/workout/plans/draft'

/** Stands for a number of identical sets. Its position is its identity. */
export interface CycleSet {
  /** Absent while the user has the cell cleared. */
  sets?: number
  /** Milliseconds for a timed exercise; so is `maxReps`. */
  minReps?: number
  maxReps?: number
  /** As typed, on the scale of the plan's load indicator. */
  intensity?: string
  /** Kilograms. */
  additionalWeight?: string
  restTime?: number
  type: SetType
  tempo?: string
  /** Made by splitting: it is one set, whatever `sets` says. */
  isSplit: boolean
}

export interface CycleExercise extends Omit<WorkoutPlanDraftExercise, 'sets'> {
  sets: CycleSet[]
}

/** A workout day that is being planned. */
export interface CycleUnit {
  /** The position in its week plus one. */
  unitSequence: number
  name?: string
  exercises: CycleExercise[]
}

export interface CycleWeek {
  sequence: number
  units: CycleUnit[]
}

export interface MesocycleSchema {
  loadIndicator?: ProgramLoadIndicator
  weeks: CycleWeek[]
}

export interface CycleTemplate {
  id: string
  name: string
  schema: CycleUnit[]
  /** Only microcycles are saved and loaded; the other kind is listed and can be deleted. */
  schemaType: 'microcycle' | 'mesocycle'
  createdAt: number
  /** The scale of the intensities in `schema`. */
  loadIndicator?: ProgramLoadIndicator
}

/** What stored units have to look like to be read. */
export const unitsShape: Shape<CycleUnit[]> = [
  { exercises: [{ key: '', exerciseId: '', units: Array.isArray, sets: [{}] }] },
]
