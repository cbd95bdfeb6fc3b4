/*
 * Checks a form and converts it into what the exercise store is given to save. `validate` comes
 * first, since its `ValidForm` is what `toCreation` and `toUpdate` accept. Creating sends the
 * selected muscles as they are, while updating turns them into a map and builds on the exercise
 * that was opened.
 */
import type { CreateExercise, ExerciseDto } from '#/api'
import type { Translations } from '#/navigation/params/exercises'
import { toInvolvementMap } from '../muscles/selection'
import type { ExerciseFormState } from './formState'

export type Fault = 'name' | 'measure_unit' | 'weight_type' | 'body_part' | 'secondary_language'

export type ValidForm = ExerciseFormState & Pick<ExerciseDto, 'bodyPart' | 'weightType'>

export const needsSecondName = ({ isPublic, isLocked, uiLanguage }: ExerciseFormState) =>
  isPublic && !isLocked && uiLanguage !== 'en'

/** The first thing that is missing, or the form as it can be sent. */
export function validate(state: ExerciseFormState): Fault | ValidForm {
  const { lang, mainLanguage, isLocked, bodyPart, weightType } = state
  const nameCount = Object.values(lang).filter((name) => name?.trim()).length
  // A main name that is undefined passes if another language has one, but a blank one does not:
  // with main language `pl`, `{ en: 'Squat' }` is named and `{ en: 'Squat', pl: ' ' }` is not.
  const isNamed = nameCount > 0 && lang[mainLanguage]?.trim() !== ''
  if (!isNamed && !isLocked) return 'name'
  if (!state.measure) return 'measure_unit'
  if (!weightType) return 'weight_type'
  if (!bodyPart) return 'body_part'
  // Any two names that are not blank will do; neither has to be English.
  if (needsSecondName(state) && nameCount < 2) return 'secondary_language'
  return { ...state, bodyPart, weightType }
}

/**
 * Leaves out entries that were merely offered, but keeps empty strings.
 */
export const namesOf = ({ lang }: ExerciseFormState) =>
  Object.fromEntries(Object.entries(lang).filter(([, name]) => name !== undefined)) as Translations

const commonFields = (form: ValidForm) => ({
  bodyPart: form.bodyPart,
  weightType: form.weightType,
  units: form.units,
  weightInvolvementPercent: form.weightInvolvementPercent,
  doubledVolume: form.doubledVolume,
  isPublic: form.isPublic,
  isVerified: form.isVerified,
  descriptions: form.descriptions,
})

export const toCreation = (form: ValidForm): CreateExercise => ({
  ...commonFields(form),
  lang: namesOf(form),
  exerciseMuscles: form.selectedMuscles,
})

/**
 * The order counts: the opened exercise supplies the fields that the form lacks, such as its id,
 * and everything after it overrides.
 */
export const toUpdate = (form: ValidForm, opened: ExerciseDto): ExerciseDto => ({
  ...opened,
  ...commonFields(form),
  image: undefined,
  translations: namesOf(form),
  exerciseMuscles: toInvolvementMap(form.selectedMuscles),
})
