import type { ExerciseDto } from '#/api'
import { oncePerObject } from '#/utils/oncePerObject'
import { simplifyQuery } from '#/utils/texts'

/** What people type for words of English names. */
const abbreviations = Object.entries({
  BB: 'BARBELL',
  BP: 'BENCH PRESS',
  BW: 'BODYWEIGHT',
  DB: 'DUMBBELL',
  DL: 'DEADLIFT',
  KB: 'KETTLEBELL',
  OVH: 'OVERHEAD',
  OH: 'OVERHEAD',
  RDL: 'ROMANIAN DEADLIFT',
  SA: 'SINGLE ARM',
  SL: 'SINGLE LEG',
  SQ: 'SQUAT',
})

export interface SearchText {
  /** A tab parts the languages, and a line break the names of one; each word stands behind a blank. */
  words: string
  /** Each name as a single word: "pull-up" as "pullup". */
  joined: string
}

/**
 * Prepared once for each record of the library. Even a search without words asks for it, so this
 * happens while the list opens and not at the first letter.
 */
export const searchTextOf = oncePerObject(
  ({ translations, searchWords }: ExerciseDto): SearchText => {
    const english = translations.en?.toUpperCase() ?? ''
    const short = abbreviations.filter(([, long]) => english.includes(long)).map(([word]) => word)
    const names = Object.entries(translations).map(([language, name]) =>
      [name, searchWords?.[language], ...(language === 'en' ? short : [])].join('\n '),
    )
    const words = ` ${toWords(simplifyQuery(names.join('\t ')))}`
    return { words, joined: ` ${words.replace(/ /g, '').replace(/\s/g, ' ')} ` }
  },
)

/**
 * Umlauts are typed with an E where the keyboard has none. Arabic writes its article, and some small
 * words before it, into the word.
 */
export const toWords = (text: string) =>
  text
    .replace(/,/g, '\n ')
    .replace(/[!-/:-@[-`{-~\u2010-\u201f\u3001-\u301f\u30fb«»،]/g, ' ')
    .replace(/([AOU])E/g, '$1')
    .replace(/(?<!\S)(?:[بوك]?ال|لل)(?=\S\S)/g, '')
