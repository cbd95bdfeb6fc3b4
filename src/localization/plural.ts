/*
 * `pluralForm` drops the sign of a count and hands it to the rule of its language, which answers
 * with one of `pluralForms`. `translate` uses that answer as the key into a plural text and falls
 * back to `other` when the text lacks it.
 */
import type { Language } from './languages'

export const pluralForms = ['zero', 'one', 'two', 'few', 'many', 'other'] as const

export type PluralForm = (typeof pluralForms)[number]

type Rule = (count: number) => PluralForm

const within = (value: number, from: number, to: number) => value >= from && value <= to

const oneOrOther: Rule = (count) => (count === 1 ? 'one' : 'other')
const oneBelowTwo: Rule = (count) => (count < 2 ? 'one' : 'other')

const slavic =
  (isOne: (count: number) => boolean): Rule =>
  (count) => {
    if (!Number.isInteger(count)) return 'other'
    if (isOne(count)) return 'one'
    // 22 gives 'few', but 12 is held back by the second test and gives 'many', as do 0, 5 and 11.
    return within(count % 10, 2, 4) && !within(count % 100, 12, 14) ? 'few' : 'many'
  }

const arabic: Rule = (count) => {
  if (!Number.isInteger(count)) return 'other'
  if (count === 0) return 'zero'
  if (count === 1) return 'one'
  if (count === 2) return 'two'
  if (within(count % 100, 3, 10)) return 'few'
  // 111 leaves 11 and gives 'many'; 100, 101 and 102 leave 0, 1 and 2 and give 'other'.
  return count % 100 > 10 ? 'many' : 'other'
}

// Unicode's cardinal rules, written out because Hermes lacks Intl.PluralRules (seen in 0.11).
// The Romance languages' form for whole millions is left out: nobody logs that many sets.
const rules: Record<Language, Rule> = {
  en: oneOrOther,
  pl: slavic((count) => count === 1),
  de: oneOrOther,
  ru: slavic((count) => count % 10 === 1 && count % 100 !== 11),
  pt: oneOrOther,
  fr: oneBelowTwo,
  it: oneOrOther,
  es: oneOrOther,
  zh: () => 'other',
  ja: () => 'other',
  ar: arabic,
}

/**
 * Without `Math.abs`, -22 % 10 would be -2 and miss the ranges.
 */
export const pluralForm = (language: Language, count: number) => rules[language](Math.abs(count))
