/*
 * Checks which language the name and description of an exercise appear in, and what stands in for
 * a missing exercise or text. The preference for English is read while './names' loads, so each
 * case starts from fresh modules, stores the setting, prepares the locale and only then imports
 * the functions it calls.
 */
import { expect, it, vi } from 'vitest'
import type { LocalizedText } from '#/localization/localized'
import { testExercise } from './testExercise'

/** Starts the app in Polish: the setting is read only then. */
async function start(inEnglish = false) {
  // Otherwise the import below could return the cached './names', with the preference of an
  // earlier case.
  vi.resetModules()
  const { globalMMKV } = await import('#/services/storage/settings')
  globalMMKV.set('settings.exerciseInEnglish', inEnglish)
  const { i18n, i18nInit } = await import('#/localization/i18n')
  await i18nInit()
  i18n.locale = 'pl'
  return import('./names')
}

it.each<{ name: string; texts: LocalizedText; shown: string; inEnglish?: boolean }>([
  { name: 'the own language', texts: { en: 'Squat', pl: 'Przysiad' }, shown: 'Przysiad' },
  { name: 'English for an empty text', texts: { en: 'Squat', pl: '' }, shown: 'Squat' },
  { name: 'the first of others', texts: { de: 'Kniebeuge', fr: 'Flexion' }, shown: 'Kniebeuge' },
  {
    name: 'English when the user prefers it',
    inEnglish: true,
    texts: { pl: 'Przysiad', en: 'Squat' },
    shown: 'Squat',
  },
  {
    name: 'the own language where English is missing',
    inEnglish: true,
    texts: { de: 'Kniebeuge', pl: 'Przysiad' },
    shown: 'Przysiad',
  },
])('shows $name', async ({ texts, shown, inEnglish }) => {
  const { getExerciseName, getExerciseDescription } = await start(inEnglish)
  // The same texts fill both fields, so one expected value covers both functions.
  const exercise = testExercise({ translations: texts, descriptions: texts })
  expect(getExerciseName(exercise)).toBe(shown)
  expect(getExerciseDescription(exercise)).toBe(shown)
})

it('says that a missing exercise is loading, and describes nothing without a text', async () => {
  const { getExerciseName, getExerciseDescription } = await start()
  expect(getExerciseName(undefined)).toBe('Loading')
  expect(getExerciseDescription(undefined)).toBeNull()
  // Without any text this gives null, whereas getExerciseName would turn it into an empty string.
  expect(getExerciseDescription(testExercise({ descriptions: {} }))).toBeNull()
})
