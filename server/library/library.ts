/*
 * Turns the hand-written exercises into records in the shape of the backend's exercises, once,
 * when the module loads. Each record gets an id derived from its key, its texts in eleven
 * languages, the share of each muscle and the units in which its sets are entered. The result is
 * indexed by key, so other code can name an exercise in a typed way and read its id from there.
 */
import { v5 } from 'uuid'
import type { ExerciseDto, Muscle, SetUnit } from '#/api/generated/exercises'
import { mapValues } from '#/api/runtime/json'
import { allExercises, type ExerciseKey } from './exercises/all'
import { alternatives } from './exercises/alternatives'
import { type Exercise, muscles } from './exercises/exercise'
import { ar } from './texts/ar'
import { de } from './texts/de'
import { es } from './texts/es'
import { fr } from './texts/fr'
import { it } from './texts/it'
import { ja } from './texts/ja'
import { pl } from './texts/pl'
import { pt } from './texts/pt'
import { ru } from './texts/ru'
import { zh } from './texts/zh'

/**
 * English isn't among them, because its texts stand in the exercises themselves. The property
 * names become the language codes in the records, so a new language needs its file and an entry
 * here.
 */
const languages = { pl, de, ru, pt, fr, it, es, zh, ja, ar }

/** With it an exercise has the same id in every new database. */
const namespace = '0b6f3c52-98a4-4f0e-9a57-6d2f1c7be813'

/**
 * A version 5 UUID is a hash of the namespace and the name, so the same key gives the same id
 * without any lookup. That is how a record can point to its alternatives before their records are
 * built.
 */
const idOf = (key: ExerciseKey) => v5(key, namespace)

/**
 * Whoever needs a whole `ExerciseDto` has to add the creation time, as the search test does.
 */
type LibraryExercise = Omit<ExerciseDto, 'createdAt' | 'image'>

/**
 * This runs while the module loads. `toRecord` may stand below, since function declarations are
 * hoisted, but `languages`, `namespace` and `idOf` are constants and must be set before this line.
 * The cast restores the key type that `Object.fromEntries` loses.
 */
export const library = Object.fromEntries(
  allExercises.map((exercise) => [exercise.key, toRecord(exercise)]),
) as Record<ExerciseKey, LibraryExercise>

function toRecord(exercise: (typeof allExercises)[number]): LibraryExercise {
  const { key, name, bodyPart, weightType, start, move, mistake } = exercise
  // Puts the English text beside the ones from the language files. For `benchPress` and 'name',
  // `de` becomes 'Langhantel-Bankdrücken'.
  const inLanguages = (own: string, part: 'name' | 'description') => ({
    en: own,
    ...mapValues(languages, (texts) => texts[key][part]),
  })
  // The English description is put together here from three parts, and the full stop after the
  // mistake is added, so `mistake` must come without one. The other languages bring the whole
  // paragraph ready. `??` lets a given `false` stand for a dumbbell exercise; only a missing value
  // falls back to the weight type. The alternatives come from the first group that holds the key,
  // and stay undefined where no group does.
  return {
    id: idOf(key),
    bodyPart,
    translations: inLanguages(name, 'name'),
    descriptions: inLanguages(`${start} ${move} Common mistake: ${mistake}.`, 'description'),
    exerciseMuscles: sharesOf(exercise),
    weightType,
    units: unitsOf(exercise),
    doubledVolume: exercise.doubledVolume ?? weightType === 'DUMBBELL',
    weightInvolvementPercent: exercise.bodyWeight,
    alternativeExerciseIds: alternatives.find((group) => group.includes(key))?.map(idOf),
    usedCount: exercise.usedCount,
    isVerified: true,
    isPublic: true,
  }
}

/**
 * Translates the coach's names into the backend's muscles. Muscles that share a name each get the
 * full share, it isn't divided among them: `rotatorCuff: 40` gives both BACK_INFRASPINATUS and
 * BACK_TERES_MINOR 40.
 */
function sharesOf({ trains, alsoTrains }: Exercise): Partial<Record<Muscle, number>> {
  // A missing `alsoTrains` spreads to nothing. If a name stood in both, the share from
  // `alsoTrains` would win.
  const shares = Object.entries({ ...trains, ...alsoTrains })
  return Object.fromEntries(
    shares.flatMap(([name, share]) =>
      muscles[name as keyof typeof muscles].map((muscle) => [muscle, share]),
    ),
  )
}

/**
 * What is entered for each set, with the load before the measure. A dumbbell exercise that is
 * timed gives WEIGHT and TIME, one with a band and repetitions gives BAND and REPS, and an
 * unweighted one that is timed gives TIME alone.
 */
function unitsOf({ weightType, isTimed }: Exercise): SetUnit[] {
  const measure = isTimed ? 'TIME' : 'REPS'
  // Without a load there is nothing to enter but the measure. This also holds where `bodyWeight`
  // is given, since that doesn't count here.
  if (weightType === 'UNWEIGHTED') return [measure]
  // A band has a unit of its own; every other weight type that gets this far is entered as a
  // weight.
  return [weightType === 'BAND' ? 'BAND' : 'WEIGHT', measure]
}
