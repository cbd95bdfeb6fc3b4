/*
 * Builds a table of weekly set volumes by workout type, level and muscle group, once, when the
 * module is loaded. The numbers are held as short rows of joints, which `landmarks` spreads into
 * four ranges. A muscle group without a row of its own uses the one for large or small muscles.
 */
import { AdvancementLevel } from '#/api'
import { MuscleGroup } from '#/workout/muscles/muscleGroups'
import { type GeneratorWorkoutType, generatorWorkoutTypes } from './workoutTypes'

/** Sets a week, where one landmark ends and the next begins. MEV may begin later than MV ends. */
type Joints = [number, number, number, number, number, mevFrom?: number]

type ByMuscle = Record<'small' | 'large', Joints> & Partial<Record<MuscleGroup, Joints>>

/**
 * A group that isn't listed here counts as small.
 */
const large: MuscleGroup[] = ['QUADRICEPS', 'HAMSTRINGS', 'GLUTEUS', 'BACK', 'CHEST', 'SHOULDERS']

/**
 * The sixth number leaves a gap: MV is 6 to 8, but MEV is 10 to 14.
 */
const HIGH: Joints = [6, 8, 14, 18, 22, 10]
const HIGHEST: Joints = [10, 12, 18, 22, 28, 14]

const joints: Record<GeneratorWorkoutType, Record<AdvancementLevel, ByMuscle>> = {
  endurance: {
    BEGINNER: { small: [2, 4, 6, 8, 10], large: [3, 5, 8, 12, 15] },
    INTERMEDIATE: { small: [3, 5, 7, 10, 13], large: [4, 7, 10, 15, 19] },
    ADVANCED: { small: [4, 6, 8, 12, 15], large: [5, 9, 13, 18, 23] },
  },
  hypertrophy: {
    BEGINNER: {
      small: [4, 6, 8, 10, 12],
      large: [4, 6, 8, 10, 14],
      QUADRICEPS: [4, 6, 10, 12, 16, 8],
    },
    INTERMEDIATE: {
      small: [6, 8, 10, 12, 16],
      large: [6, 8, 10, 14, 18],
      QUADRICEPS: HIGH,
      BACK: HIGH,
      CHEST: HIGH,
    },
    ADVANCED: {
      small: [7, 9, 11, 14, 18],
      large: [8, 10, 12, 16, 20],
      CALVES: [5, 7, 9, 11, 14],
      QUADRICEPS: HIGHEST,
      GLUTEUS: HIGHEST,
      BACK: HIGHEST,
      CHEST: HIGHEST,
    },
  },
  strength: {
    BEGINNER: { small: [2, 3, 5, 7, 9], large: [3, 5, 7, 10, 12] },
    INTERMEDIATE: { small: [3, 4, 6, 8, 10], large: [4, 6, 9, 12, 15] },
    ADVANCED: { small: [4, 5, 7, 9, 12], large: [6, 8, 11, 15, 20] },
  },
  power: {
    BEGINNER: { small: [1, 3, 5, 7, 9], large: [2, 4, 6, 8, 12] },
    INTERMEDIATE: { small: [2, 4, 6, 8, 10], large: [4, 6, 8, 12, 16] },
    ADVANCED: { small: [3, 5, 7, 9, 12], large: [6, 8, 10, 15, 20] },
  },
}

function landmarks(byMuscle: ByMuscle, group: MuscleGroup) {
  // Neighbouring ranges share their joint: [2, 4, 6, 8, 10] gives MV 2 to 4, MEV 4 to 6, MAV 6 to
  // 8 and MRV 8 to 10. Without a sixth number MEV begins where MV ends. The joints must not
  // descend, and a sixth has to lie between the second and the third.
  const [least, mv, mev, mav, mrv, mevFrom = mv] =
    byMuscle[group] ?? (large.includes(group) ? byMuscle.large : byMuscle.small)
  return {
    MV: { min: least, max: mv },
    MEV: { min: mevFrom, max: mev },
    MAV: { min: mev, max: mav },
    MRV: { min: mav, max: mrv },
  }
}

/**
 * `Object.fromEntries` forgets which keys it was given. The cast restores them, and holds because
 * each key gets an entry.
 */
const tableOf = <Key extends string, Value>(keys: readonly Key[], value: (key: Key) => Value) =>
  Object.fromEntries(keys.map((key) => [key, value(key)])) as Record<Key, Value>

/** The volumes that maintain (MV), begin to work (MEV), work best (MAV) and are the limit (MRV). */
export const advancedHypertrophyVolumeGuidelines = tableOf(generatorWorkoutTypes, (type) =>
  tableOf(Object.values(AdvancementLevel), (level) =>
    tableOf(Object.values(MuscleGroup), (group) => landmarks(joints[type][level], group)),
  ),
)
