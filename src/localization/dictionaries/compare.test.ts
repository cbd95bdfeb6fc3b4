/*
 * Loads the dictionary of each available language and holds it against the English one, then
 * checks a few wordings the app depends on. The second half tries the comparison itself on a tiny
 * dictionary, so a failure there points to the checker and not to a translation.
 */
import { describe, expect, it } from 'vitest'
import { getAppDictionary } from '../dictionaryLoaders'
import { availableLanguageList } from '../languages'
import { compareDictionaries, type TextTree } from './compare'
import { en } from './en'

it.each(availableLanguageList)('the dictionary %s fits the English one', async (language) => {
  const dictionary = await getAppDictionary(language)
  // Comparing with an empty list, rather than checking a length, makes a failure print the
  // findings with their keys.
  expect(compareDictionaries(en, dictionary)).toEqual([])

  const { auth, routine, whats_new } = dictionary
  expect(routine.routine, 'the search of the log looks for it as one word').not.toMatch(/\s/)
  // Slides and news are told apart by their titles.
  const [, previous, latest] = whats_new.changelog[4]
  // The exclamation marks only quiet the type checker. If the entry were gone, Object.entries
  // would throw and the test would fail instead of passing with nothing to compare.
  const news = Object.entries(latest!).filter(([key]) => key.endsWith('_title'))
  const slides = Object.values(auth.carousel).map(({ title }) => title)
  // Builds one list per older title, so each is compared with the news but the two may equal each
  // other.
  const shownTogether = [previous!['4_title'], previous!['5_title']].map((coaches) => [
    ...news.map(([, title]) => title),
    coaches,
  ])
  // A Set keeps the first of equal titles in order, so A, B, A shrinks to A, B and no longer
  // equals its source.
  for (const titles of [slides, ...shownTogether]) expect([...new Set(titles)]).toEqual(titles)
})

describe('compareDictionaries', () => {
  const reference = {
    common: { date: 'Date', hi: 'Hello, {{name}}!', none: '' },
    sets: { one: 'One set', other: '{{count}} sets' },
    pages: [{ title: 'First' }, { title: 'Second' }],
  }

  // A finding depends on the neighbours of a key: sets.two is accepted because sets.one exists,
  // while common.few is unknown because there is no common.one. Missing keys come first in the
  // expected lists, as they are collected before the texts are walked.
  it.each<{ name: string; change: Record<string, TextTree>; findings: string[] }>([
    {
      name: 'accepts other words, a placeholder left out, more plural forms and a count in any',
      change: {
        common: { date: 'Datum', hi: 'Hallo!', none: '' },
        sets: { one: '{{count}} Satz', two: 'Zwei Sätze', other: 'Sätze' },
      },
      findings: [],
    },
    {
      name: 'missing and unknown keys',
      change: { common: { date: 'Datum', few: 'Hallo!', none: '' } },
      findings: ['common.hi: missing', 'common.few: unknown key'],
    },
    {
      name: 'a missing plural form',
      change: { sets: { other: '{{count}} Sätze' } },
      findings: ['sets.one: missing'],
    },
    {
      name: 'a list that is too short',
      change: { pages: [{ title: 'Erste' }] },
      findings: ['pages[1].title: missing'],
    },
    {
      name: 'a translated placeholder',
      change: { common: { date: 'Datum', hi: 'Hallo, {{Name}}!', none: '' } },
      findings: ['common.hi {{Name}}: unknown placeholder'],
    },
    {
      name: 'a damaged placeholder',
      change: { common: { date: 'Datum', hi: 'Hallo, {{name}!', none: '' } },
      findings: ['common.hi: stray brace'],
    },
    {
      name: 'a comma in a column title of the CSV export',
      change: { common: { date: 'Tag, Monat', hi: 'Hallo, {{name}}!', none: '' } },
      findings: ['common.date: comma in a CSV header'],
    },
    {
      name: 'a text that is empty in one language only',
      change: { common: { date: 'Datum', hi: '', none: 'Nichts' } },
      findings: [
        'common.hi: empty in one language only',
        'common.none: empty in one language only',
      ],
    },
  ])('$name', ({ change, findings }) => {
    // The spread is shallow: a change replaces a whole top-level section, so each case must repeat
    // the members it wants to leave intact.
    expect(compareDictionaries(reference, { ...reference, ...change })).toEqual(findings)
  })
})
