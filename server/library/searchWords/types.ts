import type { BodyPart, WeightType } from '#/api/generated/exercises'
import type { ExerciseKey } from '../exercises/all'

/**
 * What people type for an exercise beside its name. The words of its body part and of its weight
 * type count for it, too. Commas part them.
 */
export type SearchWords = Partial<Record<BodyPart | WeightType | ExerciseKey, string>>
