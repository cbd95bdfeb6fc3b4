/*
 * Defines the state of the exercise form and the rules that keep its fields consistent. A form
 * begins with `newForm` or `formOf`, and the `with` functions each take a state and return a
 * changed copy, so they can be chained or used inside `setState`. Changes of the main language or
 * to public or private pass through `withSecondName`, which adds or drops name fields. A change of
 * unit passes through `withWeightType`, which resets what depends on the type.
 */
import type { BodyPart, ExerciseDto, Muscle, SetUnit, WeightType } from '#/api'
import type { MuscleSelection, Translations } from '#/navigation/params/exercises'
import { Consts } from '#/services/constants'
import { arrGroupBy, max, sum } from '#/utils/lists'
import { isEqualUnits } from '#/workout/arithmetic/exerciseUnits'
import { GetBodyPart } from '#/workout/muscles/muscleGroups'

export type Measure = keyof typeof Consts.unitOfMeasure
/**
 * `formOf` searches these in order and takes the first whose units match.
 */
export const measures = Object.keys(Consts.unitOfMeasure) as Measure[]

export interface ExerciseFormState {
  /** The names. An entry without a text is only offered: it is neither checked nor sent. */
  lang: Record<string, string | undefined>
  /** Whose name the main field edits. */
  mainLanguage: string
  uiLanguage: string
  descriptions?: Translations | null
  bodyPart?: BodyPart
  weightType?: WeightType
  /**
   * Undefined until chosen, and also when the stored units match no known measure.
   */
  measure?: Measure
  /**
   * This is what gets sent, not `measure`. Clearing the measure leaves the units as they were.
   */
  units: SetUnit[]
  /**
   * Undefined when body weight is not involved.
   */
  weightInvolvementPercent?: number
  doubledVolume: boolean
  isPublic: boolean
  isVerified: boolean
  /** Others have logged the exercise: its names and its measurement stay. */
  isLocked?: boolean
  selectedMuscles: MuscleSelection[]
}

type State = ExerciseFormState

export const newForm = (name: string, uiLanguage: string): State => ({
  lang: { [uiLanguage]: name },
  mainLanguage: uiLanguage,
  uiLanguage,
  units: [],
  doubledVolume: false,
  isPublic: false,
  isVerified: false,
  selectedMuscles: [],
})

/**
 * The user's language becomes the main one even if the exercise has no name in it. A stored
 * percentage of 0 or null becomes undefined, the form's one value for "not involved".
 */
export function formOf(exercise: ExerciseDto, uiLanguage: string): State {
  const { descriptions, bodyPart, weightType, units, doubledVolume, isPublic, isVerified } =
    exercise
  return withSecondName({
    ...{ descriptions, bodyPart, weightType, units, doubledVolume, isPublic, isVerified },
    lang: exercise.translations,
    mainLanguage: uiLanguage,
    uiLanguage,
    isLocked: exercise.isLocked || undefined,
    measure: measures.find((key) => isEqualUnits(Consts.unitOfMeasure[key].units, units)),
    weightInvolvementPercent: exercise.weightInvolvementPercent || undefined,
    selectedMuscles: Object.entries(exercise.exerciseMuscles).map(([muscle, involvement]) => ({
      muscle: muscle as Muscle,
      involvement,
    })),
  })
}

export const withName = (state: State, language: string, name: string | undefined): State => ({
  ...state,
  lang: { ...state.lang, [language]: name },
})

function withoutName(state: State, language: string): State {
  // Rest destructuring builds a new object without the key and leaves the given state's names
  // intact.
  const { [language]: _removed, ...lang } = state.lang
  return { ...state, lang }
}

/** The main name moves to the language, unless it is blank and would wipe out a name there. */
export function withMainLanguage(state: State, mainLanguage: string): State {
  const moved = state.lang[state.mainLanguage]
  // "Przysiad" moved onto "Kniebeuge" replaces it, but a single space moved there leaves
  // "Kniebeuge". With no name at the target, the blank one moves after all.
  const name = moved?.trim() ? moved : (state.lang[mainLanguage] ?? moved)
  // The old entry goes before the new one is written, so choosing the language that is already the
  // main one keeps its name.
  const others = withoutName(state, state.mainLanguage)
  return withSecondName({ ...withName(others, mainLanguage, name), mainLanguage })
}

export const withPublic = (state: State, isPublic: boolean) =>
  withSecondName({ ...state, isPublic })

/**
 * Verifying also makes the exercise public; taking the verification back leaves it public.
 */
export const withVerified = (state: State, isVerified: boolean): State =>
  isVerified ? withPublic({ ...state, isVerified }, true) : { ...state, isVerified }

/** A public exercise gets fields for English and the user's language; a private one loses an empty one. */
function withSecondName(state: State): State {
  const { lang, mainLanguage, uiLanguage } = state
  if (state.isPublic) {
    // Looks for the key, not for a text, so an English entry that is already offered is not
    // overwritten. The new entry is an empty string, which `namesOf` keeps, unlike undefined.
    const isEnglishMissing = mainLanguage !== 'en' && !('en' in lang)
    const next = isEnglishMissing ? withName(state, 'en', '') : state
    // Writing the value back changes nothing if the entry exists; otherwise it adds the key with
    // undefined, which offers a field without a text.
    return withName(next, uiLanguage, next.lang[uiLanguage])
  }
  // Finds the one entry that may be dropped: the user's language beside an English main name, or
  // English beside a main name in the user's language. With any other main language this is false
  // and nothing is dropped.
  const second = mainLanguage === 'en' ? uiLanguage : mainLanguage === uiLanguage && 'en'
  // If the user's language is English too, `second` equals the main language, and this comparison
  // keeps the main name from being removed.
  const isSpare = second && second !== mainLanguage && lang[second] === ''
  return isSpare ? withoutName(state, second) : state
}

/**
 * Sets `doubledVolume` anew on each change of type, so a choice made by hand with the switch is
 * lost. Types other than `ASSISTED_WEIGHT` leave the percentage alone.
 */
export const withWeightType = (state: State, weightType: WeightType | undefined): State => ({
  ...state,
  weightType,
  doubledVolume: weightType === 'DUMBBELL',
  ...(weightType === 'ASSISTED_WEIGHT' && { weightInvolvementPercent: 100 }),
})

export function withMeasure(state: State, measure: Measure | undefined): State {
  if (!measure) return withWeightType({ ...state, measure }, undefined)
  const { weightTypes, units, canSetBodyweightInvolvement } = Consts.unitOfMeasure[measure]
  // A sole weight type is chosen at once, while several leave it open for the user. The percentage
  // is cleared after `withWeightType` has been spread, so that the clearing wins. The units are
  // copied so that the form does not share the constant's array.
  return {
    ...withWeightType(state, weightTypes.length === 1 ? weightTypes[0] : undefined),
    measure,
    units: [...units],
    ...(!canSetBodyweightInvolvement && { weightInvolvementPercent: undefined }),
  }
}

/**
 * Switching off keeps the weight type. Switching on changes it to `BODYWEIGHT` at 50, which also
 * resets `doubledVolume`, except that assistance keeps its type and counts 100.
 */
export function withBodyweight(state: State, isInvolved: boolean): State {
  if (!isInvolved) return { ...state, weightInvolvementPercent: undefined }
  if (state.weightType === 'ASSISTED_WEIGHT') return { ...state, weightInvolvementPercent: 100 }
  return { ...withWeightType(state, 'BODYWEIGHT'), weightInvolvementPercent: 50 }
}

/** The body part is the one whose muscles have the largest sum of shares. */
export function withMuscles(state: State, selectedMuscles: MuscleSelection[]): State {
  const parts = arrGroupBy(selectedMuscles, ({ muscle }) => GetBodyPart(muscle))
  // Shares of 60 and 30 in one body part make 90 and beat a single 80 in another. With no muscles
  // there is no largest part, so `bodyPart` becomes undefined and `validate` refuses the form.
  const largest = max(parts, ({ value }) => sum(value, ({ involvement }) => involvement))
  return { ...state, selectedMuscles, bodyPart: largest?.key }
}

/** The editor always offers the user's language and English. */
export function descriptionsToEdit({ descriptions, uiLanguage }: State): Translations {
  // Spreading null or undefined descriptions adds nothing, so both end up as empty texts to fill
  // in.
  return {
    ...descriptions,
    [uiLanguage]: descriptions?.[uiLanguage] ?? '',
    en: descriptions?.en ?? '',
  }
}

/**
 * Drops blank texts, including fields that were offered but left empty. The texts that remain are
 * not trimmed.
 */
export const withDescriptions = (state: State, texts: Translations): State => ({
  ...state,
  descriptions: Object.fromEntries(Object.entries(texts).filter(([, text]) => text.trim())),
})
