/*
 * Checks the form's transitions and the validation before saving, without rendering anything.
 * Starting forms are built by chaining transitions, and tables pair the resulting states with what
 * is expected of them. The last cases take a stored exercise through `formOf` and `validate`, one
 * of them on through `toUpdate`, to show that opening and saving alone does not alter it.
 */
import { describe, expect, it } from 'vitest'
import { testExercise } from '#/workout/exercises/testExercise'
import {
  type ExerciseFormState,
  formOf,
  newForm,
  withBodyweight,
  withMainLanguage,
  withMeasure,
  withMuscles,
  withName,
  withPublic,
  withVerified,
  withWeightType,
} from './formState'
import { toUpdate, type ValidForm, validate } from './submission'

/**
 * The transitions return copies, so many cases can start from this one form.
 */
const polish = newForm('Przysiad', 'pl')
/**
 * Opens a stored exercise for a user of the given language, which need not be among its names.
 */
const opened = (translations: Record<string, string>, uiLanguage: string) =>
  formOf(testExercise({ translations }), uiLanguage)

// Strict equality matters here: it tells `{ pl: undefined }` from a missing `pl`, and the form
// shows a field for the first but not for the second. In the case with the public English name,
// `pl` is removed when its text moves to `en`, then offered again without a text.
it.each<[string, ExerciseFormState, ExerciseFormState['lang']]>([
  ['public asks for English', withPublic(polish, true), { pl: 'Przysiad', en: '' }],
  ['so does verified', withVerified(polish, true), { pl: 'Przysiad', en: '' }],
  ['private drops it while empty', withPublic(withPublic(polish, true), false), { pl: 'Przysiad' }],
  [
    'private keeps it once typed',
    withPublic(withName(polish, 'en', 'Squat'), false),
    { pl: 'Przysiad', en: 'Squat' },
  ],
  [
    "a public English name offers the user's language without a text",
    withMainLanguage(withPublic(polish, true), 'en'),
    { en: 'Przysiad', pl: undefined },
  ],
  [
    'the main name replaces that of its new language',
    withMainLanguage(withName(polish, 'de', 'Kniebeuge'), 'de'),
    { de: 'Przysiad' },
  ],
  [
    'a blank main name does not',
    withMainLanguage(withName(newForm(' ', 'pl'), 'de', 'Kniebeuge'), 'de'),
    { de: 'Kniebeuge' },
  ],
  [
    'nor does a missing one',
    withMainLanguage(opened({ en: 'Squat' }, 'pl'), 'en'),
    { en: 'Squat', pl: undefined },
  ],
])('names: %s', (_, state, lang) => expect(state.lang).toStrictEqual(lang))

/**
 * `weight-reps` allows several weight types, so this form has none yet; the next two each choose
 * one.
 */
const weighted = withMeasure(polish, 'weight-reps')
const assisted = withWeightType(weighted, 'ASSISTED_WEIGHT')
const dumbbell = withWeightType(weighted, 'DUMBBELL')

// Compares just the listed fields. In the last case the chest wins with 50 + 50 = 100 over the
// shoulders' 90, although 90 is the largest single share.
it.each<[string, ExerciseFormState, Partial<ExerciseFormState>]>([
  ['dumbbells count twice', dumbbell, { doubledVolume: true }],
  ['assistance involves the whole body', assisted, { weightInvolvementPercent: 100 }],
  [
    'a unit with several weight types clears the type',
    withMeasure(dumbbell, 'weight-time'),
    { weightType: undefined, doubledVolume: false, units: ['WEIGHT', 'TIME'] },
  ],
  [
    'bands take the body weight away',
    withMeasure(assisted, 'band-reps'),
    { weightType: 'BAND', weightInvolvementPercent: undefined },
  ],
  [
    'no unit keeps the units',
    withMeasure(dumbbell, undefined),
    { measure: undefined, weightType: undefined, units: ['WEIGHT', 'REPS'] },
  ],
  [
    'body weight starts at half',
    withBodyweight(withMeasure(polish, 'reps'), true),
    { weightType: 'BODYWEIGHT', weightInvolvementPercent: 50 },
  ],
  [
    'but whole with assistance',
    withBodyweight(withBodyweight(assisted, false), true),
    { weightType: 'ASSISTED_WEIGHT', weightInvolvementPercent: 100 },
  ],
  [
    'the largest sum names the body part, not the largest share',
    withMuscles(polish, [
      { muscle: 'SHOULDERS_FRONT_PART', involvement: 90 },
      { muscle: 'CHEST_UPPER', involvement: 50 },
      { muscle: 'CHEST_MIDDLE', involvement: 50 },
    ]),
    { bodyPart: 'CHEST' },
  ],
])('measures: %s', (_, state, expected) => expect(state).toMatchObject(expected))

describe('saving', () => {
  // Has all that a private exercise needs: name, unit, weight type and body part. Cases below take
  // something away or make it public.
  const complete = withMuscles(dumbbell, [{ muscle: 'ABS_UPPER', involvement: 50 }])

  // `validate` reports the first fault in its own order: `polish` lacks unit, weight type and body
  // part, yet yields `measure_unit`. In the case with `BAND` and `TIME` the units are present, but
  // they match no known measure, so `formOf` leaves `measure` undefined.
  it.each<[string, ExerciseFormState, string]>([
    ['spaces for a name', withName(opened({ en: 'Squat' }, 'pl'), 'pl', ' '), 'name'],
    ['no name in any language', opened({ en: ' ' }, 'pl'), 'name'],
    ['no unit', polish, 'measure_unit'],
    [
      'units that no kind has',
      formOf(testExercise({ translations: { en: 'Hold' }, units: ['BAND', 'TIME'] }), 'en'),
      'measure_unit',
    ],
    ['no weight type', weighted, 'weight_type'],
    ['all muscles removed', withMuscles(complete, []), 'body_part'],
    ['public with a Polish name alone', withPublic(complete, true), 'secondary_language'],
  ])('refuses %s', (_, state, fault) => expect(validate(state)).toBe(fault))

  it('asks for no name that its author can no longer give', () => {
    // The main name is empty, which in an unlocked form would be refused as `name`. The lock skips
    // that check, and the names must come out untouched.
    const exercise = testExercise({ translations: { en: 'Squat', pl: '' }, isLocked: true })
    expect(validate(formOf(exercise, 'pl'))).toMatchObject({ lang: exercise.translations })
  })

  // The form has no field for `alternativeExerciseIds`, so this also proves that `toUpdate`
  // carries over what the form does not know.
  it("sends an exercise that has no name in the user's language as it was", () => {
    const exercise = testExercise({
      translations: { en: 'Squat', de: 'Kniebeuge' },
      exerciseMuscles: { GLUTEUS_MAXIMUS: 80 },
      alternativeExerciseIds: ['other'],
    })
    // The cast does not hide a refusal: a fault string has no `lang`, so `toUpdate` would throw.
    const sent = toUpdate(validate(formOf(exercise, 'pl')) as ValidForm, exercise)
    // `toEqual` ignores properties that are undefined, such as the `image` that `toUpdate` sets.
    // It would also overlook an undefined `pl`, hence the separate check for the key.
    expect(sent).toEqual(exercise)
    expect(sent.translations).not.toHaveProperty('pl')
  })
})
