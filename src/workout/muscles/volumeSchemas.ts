/*
 * Holds the relative size of each muscle for men and women, and turns the one table of pairs into
 * two schemas, from which a gender picks one. Shares of an exercise are multiplied by these sizes,
 * and received volume is divided by them.
 */
import type { Gender, Muscle } from '#/api'

/**
 * Has to stay above 0, since a load divided by 0 would no longer be a finite number to scale by.
 */
export interface MuscleVolumeEntry {
  /** The muscle's relative size: the volume that it receives is divided by it. */
  power: number
}

export type VolumeSchema = Readonly<Record<Muscle, Readonly<MuscleVolumeEntry>>>

/**
 * The `Record` type makes a muscle without a pair of sizes a compile error. The table must stand
 * above the two schemas, which read it while the module loads.
 */
const powers: Record<Muscle, readonly [male: number, female: number]> = {
  ABS_OBLIQUES: [4, 3.5],
  ABS_UPPER: [3, 3],
  ABS_LOWER: [3, 3],
  BACK_TRAPEZIUS_UPPER: [6, 5],
  BACK_TRAPEZIUS_MIDDLE: [5, 4],
  BACK_TRAPEZIUS_LOWER: [2, 1.5],
  BACK_LATS: [4, 3],
  BACK_INFRASPINATUS: [2, 1.6],
  BACK_TERES_MAJOR: [3, 2.5],
  BACK_TERES_MINOR: [2, 2.5],
  ERECTOR_SPINAE: [4, 3],
  BICEPS_LONG_HEAD: [1.5, 1.2],
  BICEPS_SHORT_HEAD: [1.5, 1.2],
  SHOULDERS_FRONT_PART: [2, 1.5],
  SHOULDERS_MIDDLE_PART: [2, 1.5],
  SHOULDERS_REAR_PART: [2, 1.5],
  BRACHIORADIALIS: [3, 2],
  FOREARM_FLEXORS: [7, 5],
  FOREARM_EXTENSORS: [2, 1.5],
  CHEST_UPPER: [3, 2],
  CHEST_MIDDLE: [3, 2],
  CHEST_LOWER: [3, 2],
  CHEST_BIG_SWING_MUSCLE: [2, 2],
  TRICEPS_LONG_HEAD: [3.5, 2.3],
  TRICEPS_LATERAL_HEAD: [3, 2],
  TRICEPS_MEDIAL_HEAD: [3, 2],
  QUADRICEPS_VASTUS_MEDIALIS: [3.5, 3.5],
  QUADRICEPS_VASTUS_LATERALIS: [3.5, 3.5],
  QUADRICEPS_RECTUS_FEMORIS: [3.5, 3.5],
  SARTORIUS: [1.5, 1.5],
  GLUTEUS_MAXIMUS: [15, 14],
  GLUTEUS_MEDIUS: [8, 7],
  CLAVES_TRIBIALIS: [10, 10],
  CLAVES_SOLEUS_MUSCLE: [15, 15],
  CLAVES_GASTROCNEMIUS: [20, 20],
  SEMIMEMBRANOSUS: [2, 2],
  SEMITENDINOSUS: [2, 2],
  BICEPS_FEMORIS: [2, 2],
  ADDUCTOR_MAGNUS: [2, 2],
  ADDUCTOR_LONGUS: [2, 2],
  GRACILIS: [2, 2],
  PECTINEUS: [2, 2],
}

export const MaleVolumeSchema = volumeSchema(([male]) => male)
export const FemaleVolumeSchema = volumeSchema(([, female]) => female)

/**
 * Null, undefined and any gender other than `Female` get the male sizes.
 */
export const volumeSchemaOf = (gender: Gender | null | undefined) =>
  gender === 'Female' ? FemaleVolumeSchema : MaleVolumeSchema

/**
 * Picks one number of each pair: `CHEST_UPPER: [3, 2]` becomes a `power` of 3 for men and 2 for
 * women.
 */
function volumeSchema(power: (powers: readonly [number, number]) => number) {
  const entries = Object.entries(powers).map(([muscle, both]) => {
    const entry: MuscleVolumeEntry = { power: power(both) }
    return [muscle, entry] as const
  })
  // `Object.fromEntries` forgets the exact keys; the cast holds because `powers` has every muscle.
  return Object.fromEntries(entries) as VolumeSchema
}
