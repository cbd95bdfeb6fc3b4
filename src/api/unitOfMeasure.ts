/*
 * A constant table that ties each kind of set to its weight types and units. A weight type alone
 * does not settle the kind: BARBELL stands under both 'weight-reps' and 'weight-time', UNWEIGHTED
 * under both 'reps' and 'time'. Only together with the units is it clear.
 */
import { SetUnit, WeightType } from './generated/exercises'

const { WEIGHT, REPS, BAND, TIME } = SetUnit
/**
 * BAND is left out because the unit above already has that name; the table writes WeightType.BAND
 * in full.
 */
const { BARBELL, DUMBBELL, MACHINE, WEIGHTED, BODYWEIGHT, ASSISTED_WEIGHT, UNWEIGHTED } = WeightType

interface UnitOfMeasure {
  weightTypes: readonly WeightType[]
  units: readonly SetUnit[]
  canSetBodyweightInvolvement: boolean
}

/** What the sets of an exercise record. No two kinds have the same units. */
export const unitOfMeasure = {
  'weight-reps': {
    weightTypes: [BARBELL, DUMBBELL, MACHINE, WEIGHTED, BODYWEIGHT, ASSISTED_WEIGHT],
    units: [WEIGHT, REPS],
    canSetBodyweightInvolvement: true,
  },
  reps: {
    weightTypes: [UNWEIGHTED],
    units: [REPS],
    canSetBodyweightInvolvement: true,
  },
  'band-reps': {
    weightTypes: [WeightType.BAND],
    units: [BAND, REPS],
    canSetBodyweightInvolvement: false,
  },
  time: {
    weightTypes: [UNWEIGHTED],
    units: [TIME],
    canSetBodyweightInvolvement: true,
  },
  'weight-time': {
    weightTypes: [BARBELL, DUMBBELL, MACHINE, WEIGHTED],
    units: [WEIGHT, TIME],
    canSetBodyweightInvolvement: true,
  },
} as const satisfies Record<string, UnitOfMeasure>
