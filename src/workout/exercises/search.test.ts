/*
 * Runs queries against small sets of exercises to pin down which are found, in which order, and
 * when filters give way. `exerciseFilter` gets no library here, so it demands a full match.
 * `searchGroups` hands its exercises on as the library, which brings in typing errors, partial
 * matches and the widening of narrow filters. The last cases match plain text by every or any
 * word.
 */
import { expect, it } from 'vitest'
import type { LocalizedText } from '#/localization/localized'
import { simplifyQuery } from '#/utils/texts'
import {
  type ExerciseFilter,
  exerciseFilter,
  searchByAnyWords,
  searchByEveryWords,
  searchGroups,
} from './search'
import { testExercise } from './testExercise'

/**
 * Lets every exercise through until a case overrides a field: a single empty word asks for
 * nothing.
 */
const filter: ExerciseFilter = {
  words: [''],
  onlyOwnOrVerified: false,
  muscleFilter: {},
  userId: 'ann',
  onlyPublic: false,
  pickedIds: [],
}

// Words are cut and anchored before they are compared. "chin" becomes CHI behind a blank, which
// MACHINE doesn't contain, while "pullups" becomes PULLUP and is found in the joined form of
// "Pull-Up". RDL is added to English names only, so the German "Romanian Deadlift" misses it, and
// "przysiad squat" fails because both words must stand in one language.
it.each<{ names: LocalizedText; query: string; isFound: boolean }>([
  { names: { en: 'Barbell Bench Press' }, query: 'bb bench', isFound: true },
  { names: { en: 'Barbell Bench Press' }, query: 'press  bar', isFound: true },
  { names: { en: 'Romanian Deadlift' }, query: 'rdl', isFound: true },
  { names: { de: 'RDL mit Hanteln' }, query: 'rdl', isFound: true },
  { names: { de: 'Romanian Deadlift' }, query: 'rdl', isFound: false },
  { names: { en: 'Barbell Curl' }, query: 'bbc', isFound: false },
  { names: { pl: 'Wyciskanie żołnierskie', en: 'Military press' }, query: 'zol', isFound: true },
  { names: { pl: 'Przysiad', en: 'Squat' }, query: 'przysiad squat', isFound: false },
  { names: { en: 'Pull-Up' }, query: 'pullups', isFound: true },
  { names: { en: 'Pullup' }, query: 'pull-ups', isFound: true },
  { names: { en: 'Machine Row' }, query: 'chin', isFound: false },
  { names: { it: 'Presa stretta' }, query: 'pressa', isFound: false },
  { names: { es: 'Press de banca' }, query: 'press en banca', isFound: true },
  { names: { de: 'Rückenstrecken' }, query: 'ruecken', isFound: true },
  { names: { ar: 'السحب الأرضي' }, query: 'الأرضي', isFound: true },
  { names: { ar: 'السحب الأرضي' }, query: 'الارضى', isFound: true },
  { names: { ar: 'العقلة' }, query: 'عقله', isFound: true },
  { names: {}, query: ' ', isFound: true },
  { names: {}, query: 'a', isFound: false },
])('searches "$query" in $names', ({ names, query, isFound }) => {
  const words = simplifyQuery(query).split(' ')
  expect(exerciseFilter({ ...filter, words })(testExercise({ translations: names }))).toBe(isFound)
})

// Of "heavy squat" only SQUAT is known, so the exercise with that one hit wins. "squatting" starts
// from SQU, a third of its letters, and grows to SQUAT, its longest known beginning. "zercher"
// hits nothing, and as at least one hit is required, the result is empty instead of every exercise
// with a count of zero.
it.each([
  { query: 'chest press', found: ['Chest Press', 'Bench Press'] },
  { query: 'heavy squat', found: ['Squat'] },
  { query: 'squatting', found: ['Squat'] },
  { query: 'sqaut', found: ['Squat'] },
  { query: 'brench', found: ['Bench Press'] },
  { query: 'bnech perss', found: ['Bench Press'] },
  { query: 'zercher', found: [] },
])('answers "$query" with $found', ({ query, found }) => {
  // "chest" is only a search word of Bench Press, not in its name, so its distance is 1 and Chest
  // Press with 0 comes first.
  const library = [
    testExercise({ translations: { en: 'Bench Press' }, searchWords: { en: 'chest' } }),
    testExercise({ translations: { en: 'Chest Press' } }),
    testExercise({ translations: { en: 'Squat' } }),
  ]
  const words = simplifyQuery(query).split(' ')
  const names = searchGroups(library, { ...filter, words }).map(
    (entry) => typeof entry === 'object' && entry.translations.en,
  )
  expect(names).toEqual(found)
})

// For "pull-up" the only MACHINE hit is Lat Pulldown at distance 3: PULLING is over two letters
// longer than PULL, and the name lacks UP. Pull-Up has 0, so the filter is dropped. For "press",
// Bench Press already has 0, so CHEST stays. Without hits the minimum is Infinity, which loses to
// any hit beyond the filters, but `extraFilter` holds there too.
it.each<{ name: string; query: string; narrowed: Partial<ExerciseFilter>; found: string[] }>([
  {
    name: 'beyond the filters',
    query: 'leg press',
    narrowed: { bodyPart: 'CHEST', weightType: 'BARBELL', muscleFilter: { CHEST_UPPER: 100 } },
    found: ['Leg Press'],
  },
  {
    name: 'beyond them also beside what is picked',
    query: 'leg press',
    narrowed: { bodyPart: 'CHEST', pickedIds: ['bench'] },
    found: ['Leg Press', 'Bench Press'],
  },
  {
    name: 'beyond them for what is closer than their hits',
    query: 'pull-up',
    narrowed: { weightType: 'MACHINE' },
    found: ['Pull-Up', 'Lat Pulldown'],
  },
  { name: 'within them', query: 'press', narrowed: { bodyPart: 'CHEST' }, found: ['Bench Press'] },
  { name: 'nothing without a word', query: ' ', narrowed: { bodyPart: 'ABS' }, found: [] },
  {
    name: 'nothing that the asking screen refuses',
    query: 'leg press',
    narrowed: { bodyPart: 'CHEST', extraFilter: ({ id }) => id !== 'leg' },
    found: [],
  },
])('searches $name', ({ query, narrowed, found }) => {
  const library = [
    testExercise({ id: 'bench', bodyPart: 'CHEST', translations: { en: 'Bench Press' } }),
    testExercise({ id: 'leg', bodyPart: 'LEGS', translations: { en: 'Leg Press' } }),
    testExercise({
      id: 'lat',
      weightType: 'MACHINE',
      translations: { en: 'Lat Pulldown' },
      searchWords: { en: 'Like pulling up' },
    }),
    testExercise({ id: 'up', weightType: 'BODYWEIGHT', translations: { en: 'Pull-Up' } }),
  ]
  const words = simplifyQuery(query).split(' ')
  const entries = searchGroups(library, { ...filter, ...narrowed, words })
  expect(entries.map((entry) => typeof entry === 'object' && entry.translations.en)).toEqual(found)
})

// Muscles count by their share in the exercise, not by the number in the filter: GRACILIS with 0
// hides it, although CHEST_UPPER has 50.
it.each([
  { name: 'another body part', hides: { bodyPart: 'BACK' }, shows: { bodyPart: 'CHEST' } },
  { name: 'another weight type', hides: { weightType: 'BAND' }, shows: { weightType: 'BARBELL' } },
  {
    name: "others' unverified exercises",
    exercise: { isVerified: false, addedBy: 'ann' },
    hides: { onlyOwnOrVerified: true, userId: 'bob' },
    shows: { onlyOwnOrVerified: true, userId: 'ann' },
  },
  {
    name: 'a muscle without a share',
    exercise: { exerciseMuscles: { CHEST_UPPER: 50, GRACILIS: 0 } },
    hides: { muscleFilter: { CHEST_UPPER: 100, GRACILIS: 100 } },
    shows: { muscleFilter: { CHEST_UPPER: 100 } },
  },
  {
    name: 'what is not public',
    exercise: { isPublic: false },
    hides: { onlyPublic: true },
    shows: { onlyPublic: false },
  },
  {
    name: 'what the asking screen refuses',
    hides: { extraFilter: () => false },
    shows: { extraFilter: () => true },
  },
] as const)('hides $name, unless it is picked', ({ exercise, hides, shows }) => {
  const tested = testExercise(exercise ?? {})
  expect(exerciseFilter({ ...filter, ...shows })(tested)).toBe(true)
  expect(exerciseFilter({ ...filter, ...hides })(tested)).toBe(false)
  expect(exerciseFilter({ ...filter, ...hides, pickedIds: [tested.id] })(tested)).toBe(true)
})

// With no words, `every` holds and `some` fails, so the empty list gives opposite answers.
it.each([
  { words: ['JOZ', 'MAIL.PL'], every: true, any: true },
  { words: ['JOZ', 'MAIL.COM'], every: false, any: true },
  { words: ['X'], every: false, any: false },
  { words: [], every: true, any: false },
])('matches $words', ({ words, every, any }) => {
  const toText = (pupil: { name: string; email: string }) => `${pupil.name} ${pupil.email}`
  const pupil = { name: 'Józef', email: 'jo@mail.pl' }
  expect(searchByEveryWords(words, pupil, toText)).toBe(every)
  expect(searchByAnyWords(words, pupil, toText)).toBe(any)
})
