import type { Muscle, WeightType } from '#/api/generated/exercises'

/** The muscles as a coach calls them. Those that share a name work together in every exercise. */
export const muscles = {
  upperChest: ['CHEST_UPPER'],
  midChest: ['CHEST_MIDDLE'],
  lowerChest: ['CHEST_LOWER'],
  serratus: ['CHEST_BIG_SWING_MUSCLE'],
  upperTraps: ['BACK_TRAPEZIUS_UPPER'],
  midTraps: ['BACK_TRAPEZIUS_MIDDLE'],
  lowerTraps: ['BACK_TRAPEZIUS_LOWER'],
  lats: ['BACK_LATS'],
  teresMajor: ['BACK_TERES_MAJOR'],
  rotatorCuff: ['BACK_INFRASPINATUS', 'BACK_TERES_MINOR'],
  erectors: ['ERECTOR_SPINAE'],
  frontDelts: ['SHOULDERS_FRONT_PART'],
  sideDelts: ['SHOULDERS_MIDDLE_PART'],
  rearDelts: ['SHOULDERS_REAR_PART'],
  tricepsLong: ['TRICEPS_LONG_HEAD'],
  tricepsShort: ['TRICEPS_LATERAL_HEAD', 'TRICEPS_MEDIAL_HEAD'],
  bicepsLong: ['BICEPS_LONG_HEAD'],
  bicepsShort: ['BICEPS_SHORT_HEAD'],
  brachioradialis: ['BRACHIORADIALIS'],
  wristFlexors: ['FOREARM_FLEXORS'],
  wristExtensors: ['FOREARM_EXTENSORS'],
  upperAbs: ['ABS_UPPER'],
  lowerAbs: ['ABS_LOWER'],
  obliques: ['ABS_OBLIQUES'],
  gluteMax: ['GLUTEUS_MAXIMUS'],
  gluteMed: ['GLUTEUS_MEDIUS'],
  vasti: ['QUADRICEPS_VASTUS_MEDIALIS', 'QUADRICEPS_VASTUS_LATERALIS'],
  rectusFemoris: ['QUADRICEPS_RECTUS_FEMORIS'],
  sartorius: ['SARTORIUS'],
  hamstrings: ['SEMIMEMBRANOSUS', 'SEMITENDINOSUS', 'BICEPS_FEMORIS'],
  adductorMagnus: ['ADDUCTOR_MAGNUS'],
  shortAdductors: ['ADDUCTOR_LONGUS', 'GRACILIS', 'PECTINEUS'],
  gastrocnemius: ['CLAVES_GASTROCNEMIUS'],
  soleus: ['CLAVES_SOLEUS_MUSCLE'],
} satisfies Record<string, Muscle[]>

// biome-ignore format: one line for each half
type Share =
  | 5 | 10 | 15 | 20 | 25 | 30 | 35 | 40 | 45 | 50
  | 55 | 60 | 65 | 70 | 75 | 80 | 85 | 90 | 95 | 100

/** How hard each muscle works, beside the hardest one at 100. */
type Shares = { [Name in keyof typeof muscles]?: Share }

export interface Exercise {
  name: string
  weightType: WeightType
  /** Percentage of the body weight that is lifted too. */
  bodyWeight?: Share
  /** Sets last for a time instead of a number of repetitions. */
  isTimed?: true
  /**
   * Whether the volume counts twice, because the weight is that of one side. Given only where it is
   * not so for dumbbells, or is so for something else.
   */
  doubledVolume?: boolean
  /** How popular it is; the library lists the highest numbers first. */
  usedCount: number
  /** Muscles of the body part under which the exercise is listed: the one with the largest sum. */
  trains: Shares
  alsoTrains?: Shares
  start: string
  move: string
  /** Ends the sentence "Common mistake: ..." */
  mistake: string
}

/** The id comes from the key: correct whatever is wrong, but never a key. */
export type Exercises = Record<string, Exercise>
