/*
 * Checks that everyday words lead to the expected exercise, in each of eleven languages. For each
 * language it builds the list of library exercises with their search words, sorts it by popularity
 * and runs the search on it once for every phrase. A phrase passes if its exercise is among the
 * first five entries. Those that fail are gathered, so one run shows all of a language's misses.
 */
import { expect, it } from 'vitest'
import { simplifyQuery } from '#/utils/texts'
import { searchGroups } from '#/workout/exercises/search'
import { popularitySorter } from '#/workout/exercises/sorters'
import type { ExerciseKey } from '../exercises/all'
import { library } from '../library'
import { searchWords } from './searchWords'

/**
 * By language, then by the exercise that should be found. Each string holds several searches,
 * parted by a comma and a space: 'biceps curl, bicep, db curls' stands for three. Misspellings
 * such as 'dumbell press' and spellings without umlauts such as 'bankdruecken' are cases of their
 * own, so correcting them would drop what they check.
 */
const searches: Record<string, Partial<Record<ExerciseKey, string>>> = {
  en: {
    pullUp: 'pullup, pull ups, pull-ups',
    backSquat: 'squats, sq, heavy squat, quads',
    walkingLunge: 'lunges',
    dumbbellCurl: 'biceps curl, bicep, db curls',
    overheadPress: 'military press, ohp',
    machineChestPress: 'chest press',
    dumbbellBenchPress: 'db bench, dumbell press',
    crunch: 'abs, situps, ab',
    standingCalfRaise: 'calves',
    hangingLegRaise: 'leg raises',
  },
  de: {
    backSquat: 'Kniebeugen, Squats, knie beuge',
    dumbbellCurl: 'Bizeps, KH Curls',
    latPulldown: 'Latzug, Lat-Zug, Rücken, Ruecken',
    benchPress: 'Flachbank, bankdruecken',
    pullUp: 'Klimmzug, klimmzuege',
    crunch: 'Bauch, Situps',
    lateralRaise: 'Seitheben stehend',
    hipThrust: 'Po',
    chestDip: 'Barrenstütz',
  },
  pl: {
    backSquat: 'przysiady, siady',
    dumbbellCurl: 'biceps, uginanie hantli',
    overheadPress: 'żołnierskie, OHP',
    hammerCurl: 'mlotki',
    standingCalfRaise: 'łydki',
    deadlift: 'martwy, martwego ciągu',
    crunch: 'brzuszki, brzuch',
  },
  es: {
    backSquat: 'sentadillas, sentadilla con peso',
    benchPress: 'press banca, press en banca, pecho',
    tBarRow: 'barra t',
    walkingLunge: 'estocadas',
    pushUp: 'lagartijas',
    standingCalfRaise: 'gemelos, pantorrilla',
    latPulldown: 'jalones, espalda',
  },
  fr: {
    plank: 'gainage',
    deadlift: 'sdt, souleve de terre',
    legPress: 'la presse, presse à cuisse',
    pullUp: 'traction',
    crunch: 'abdos',
    lyingLegCurl: 'ischios',
    benchPress: 'developpe couche, pecs',
  },
  it: {
    legPress: 'pressa',
    benchPress: 'panca, petto',
    deadlift: 'stacchi',
    dumbbellCurl: 'bicipite, curl manubri',
    pushUp: 'flessioni',
    standingCalfRaise: 'polpacci',
    crunch: 'addominali',
  },
  pt: {
    benchPress: 'supino, peito',
    dumbbellRow: 'serrote',
    pushUp: 'flexões',
    romanianDeadlift: 'stiff',
    standingCalfRaise: 'gêmeos, panturrilhas',
    hipThrust: 'elevação de quadril, bumbum',
    ropePushdown: 'triceps na corda',
  },
  ru: {
    ropePushdown: 'трицепс',
    backSquat: 'присед, приседаний',
    crunch: 'пресс',
    benchPress: 'жим лежа, жима',
    pullUp: 'турник, подтягивание',
    hammerCurl: 'молотки',
    latPulldown: 'широчайшие',
  },
  zh: {
    overheadPress: '站姿推举, 推肩',
    pullUp: '引体, 单杠',
    crunch: '腹肌',
    hipThrust: '臀桥, 练臀',
    legPress: '倒蹬',
    dumbbellCurl: '二头',
    backSquat: '自由深蹲',
  },
  ja: {
    pullUp: 'チンニング, けんすい',
    dumbbellCurl: 'アームカール, 二頭筋',
    crunch: '腹筋',
    lateralRaise: 'サイドレイズ, 肩',
    barbellRow: 'ベントオーバーロー',
    benchPress: 'べんちぷれす, 胸',
  },
  ar: {
    backSquat: 'سكوات, تمرين السكوات',
    dumbbellCurl: 'بايسبس, الباي',
    benchPress: 'بنش, صدر',
    crunch: 'بطن',
    pullUp: 'عقله',
    deadlift: 'ديدلفت',
    standingCalfRaise: 'سمانه',
  },
}

/**
 * The search options that stay the same for every phrase. They ask for no restriction by owner,
 * verification, publicity or muscle, so that the typed words decide what is found.
 */
const everybody = { onlyOwnOrVerified: false, muscleFilter: {}, userId: '', onlyPublic: false }

// Each pair of language and expectations becomes a test of its own, and `%s` puts the language
// into its name. One language that fails doesn't keep the others from running.
it.each(Object.entries(searches))('finds exercises by everyday words: %s', (language, expected) => {
  // `map` makes a new array of new objects, so sorting it in place leaves the shared library as it
  // is. The order matters, because only the first places count below.
  const exercises = Object.values(library)
    .map((exercise) => {
      // Takes the English words and those of the tested language, each empty if missing. For
      // English itself both names read the same entry. The id is always found, because
      // `searchWords` is built from the same library.
      const { en = '', [language]: own = '' } = searchWords.get(exercise.id)!
      // The library leaves out `createdAt`, so it is filled in here, with the same value for all
      // so that it can't favour any of them. The English words stay in beside those of the
      // language: a German search for 'Squats' runs over both.
      return { ...exercise, createdAt: 0, searchWords: { en, [language]: own } }
    })
    .sort(popularitySorter)
  // Tells whether one phrase finds one exercise. The place within the first five doesn't matter,
  // since several exercises can fit a phrase such as 'abs' equally well.
  function isAmongFirst(key: string, search: string) {
    // The phrase is simplified as a whole and then split at spaces, because the search takes a
    // list of words: 'heavy squat' is looked up as two.
    const words = simplifyQuery(search).split(' ')
    // Nothing is picked, so no exercise gets special treatment for that.
    const found = searchGroups(exercises, { ...everybody, words, pickedIds: [] })
    // `Object.entries` has turned the key into a plain string, hence the cast. `searches` is typed
    // by `ExerciseKey`, so a key that the library doesn't know fails the type check.
    const { id } = library[key as ExerciseKey]
    // The result can hold entries that aren't objects, which have no id to compare. They are
    // skipped only after the cut, so each of them still takes up one of the five places.
    return found.slice(0, 5).some((entry) => typeof entry === 'object' && entry.id === id)
  }
  // Keeps just the phrases that fail. The separator must be exactly a comma and a space; with a
  // comma alone two searches would run together as one.
  const missed = Object.entries(expected).flatMap(([key, typed]) =>
    typed.split(', ').filter((search) => !isAmongFirst(key, search)),
  )
  // Comparing with an empty list, rather than counting, makes a failure print the phrases that
  // found nothing suitable.
  expect(missed).toEqual([])
})
