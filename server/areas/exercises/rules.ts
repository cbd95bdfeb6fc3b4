import { unitOfMeasure } from '#/api/unitOfMeasure'
import { differInUnits } from '#/workout/arithmetic/exerciseUnits'
import type { Context } from '../../context/context'
import { isBlank } from '../../utils/blank'
import { Refusal } from '../../utils/refusal'
import { isLocked, type StoredExercise } from './exercises'

const measures = Object.values(unitOfMeasure)

/** What the app's form asks for, also of those who write without it. */
export function checkExercise(context: Context, exercise: StoredExercise) {
  const { user } = context
  const { translations, units, isPublic } = exercise
  const nameCount = Object.values(translations).filter((name) => !isBlank(name)).length
  // One foreign name tells others too little. Whoever uses the app in English may know no other, and
  // what others have logged keeps its names.
  const isForeign = isBlank(translations.en) && (user.language ?? 'en') !== 'en'
  const neededNames = isPublic && isForeign && !isLocked(context, exercise) ? 2 : 1
  if (nameCount < neededNames) throw new Refusal('invalid_request', 'The exercise needs a name.')
  if (measures.every((kind) => differInUnits(kind.units, units))) {
    throw new Refusal('invalid_request', 'No exercise is measured in these units.')
  }
}
