import { BodyPart, type Muscle } from '#/api'

/** Finer than the body parts of the backend: the legs are four groups. */
export const MuscleGroup = {
  CALVES: 'CALVES',
  QUADRICEPS: 'QUADRICEPS',
  ADDUCTOR: 'ADDUCTOR',
  HAMSTRINGS: 'HAMSTRINGS',
  GLUTEUS: 'GLUTEUS',
  BACK: 'BACK',
  ABS: 'ABS',
  CHEST: 'CHEST',
  SHOULDERS: 'SHOULDERS',
  TRICEPS: 'TRICEPS',
  BICEPS: 'BICEPS',
  FOREARMS: 'FOREARMS',
} as const
export type MuscleGroup = (typeof MuscleGroup)[keyof typeof MuscleGroup]

/** Groups and muscles stand in the order in which the muscle pickers list them. */
export const BodySchema: Readonly<Record<MuscleGroup, readonly Muscle[]>> = {
  CHEST: ['CHEST_UPPER', 'CHEST_MIDDLE', 'CHEST_LOWER', 'CHEST_BIG_SWING_MUSCLE'],
  BACK: [
    'BACK_TRAPEZIUS_UPPER',
    'BACK_TRAPEZIUS_MIDDLE',
    'BACK_TRAPEZIUS_LOWER',
    'BACK_LATS',
    'BACK_INFRASPINATUS',
    'BACK_TERES_MINOR',
    'BACK_TERES_MAJOR',
    'ERECTOR_SPINAE',
  ],
  TRICEPS: ['TRICEPS_LONG_HEAD', 'TRICEPS_LATERAL_HEAD', 'TRICEPS_MEDIAL_HEAD'],
  SHOULDERS: ['SHOULDERS_FRONT_PART', 'SHOULDERS_MIDDLE_PART', 'SHOULDERS_REAR_PART'],
  BICEPS: ['BICEPS_LONG_HEAD', 'BICEPS_SHORT_HEAD'],
  FOREARMS: ['BRACHIORADIALIS', 'FOREARM_FLEXORS', 'FOREARM_EXTENSORS'],
  QUADRICEPS: [
    'QUADRICEPS_VASTUS_MEDIALIS',
    'QUADRICEPS_VASTUS_LATERALIS',
    'QUADRICEPS_RECTUS_FEMORIS',
  ],
  HAMSTRINGS: ['SEMIMEMBRANOSUS', 'SEMITENDINOSUS', 'BICEPS_FEMORIS'],
  GLUTEUS: ['GLUTEUS_MAXIMUS', 'GLUTEUS_MEDIUS'],
  ADDUCTOR: ['ADDUCTOR_MAGNUS', 'ADDUCTOR_LONGUS', 'GRACILIS', 'PECTINEUS', 'SARTORIUS'],
  CALVES: ['CLAVES_TRIBIALIS', 'CLAVES_SOLEUS_MUSCLE', 'CLAVES_GASTROCNEMIUS'],
  ABS: ['ABS_OBLIQUES', 'ABS_UPPER', 'ABS_LOWER'],
}

const schemaEntries = Object.entries(BodySchema) as [MuscleGroup, readonly Muscle[]][]

const groupOfMuscle = new Map<string, MuscleGroup>([
  ...schemaEntries.flatMap(([group, muscles]) =>
    muscles.map((muscle): [Muscle, MuscleGroup] => [muscle, group]),
  ),
  // The pickers list it among the adductors; everything that sums up counts it as a quadriceps.
  ['SARTORIUS', 'QUADRICEPS'],
])

const bodyPartOfGroup: Record<MuscleGroup, BodyPart> = {
  ...BodyPart,
  CALVES: 'LEGS',
  QUADRICEPS: 'LEGS',
  ADDUCTOR: 'LEGS',
  HAMSTRINGS: 'LEGS',
}

/** A newer backend may name muscles that this version does not know. */
export const isMuscle = (name: string): name is Muscle => groupOfMuscle.has(name)

/** Nothing for a muscle that only a newer backend knows. */
export function GetMuscleGroup(muscle: string): MuscleGroup | undefined {
  return groupOfMuscle.get(muscle)
}

/** Nothing for a muscle that only a newer backend knows. */
export function GetBodyPart(muscle: string): BodyPart | undefined {
  const group = GetMuscleGroup(muscle)
  return group && bodyPartOfGroup[group]
}

/** One row of a muscle picker. */
export interface BodyPartSelection {
  readonly muscleGroup: MuscleGroup
  readonly musclesSelection: readonly {
    readonly muscle: Muscle
    /** In percent; null while the muscle is not selected. */
    readonly involvement: number | null
  }[]
}

/** The rows of a picker in which nothing is selected yet. */
export const BodyPartSelections: readonly BodyPartSelection[] = schemaEntries.map(
  ([muscleGroup, muscles]) => ({
    muscleGroup,
    musclesSelection: muscles.map((muscle) => ({ muscle, involvement: null })),
  }),
)
