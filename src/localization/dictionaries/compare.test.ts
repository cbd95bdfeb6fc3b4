import { readdirSync } from 'node:fs'
import { describe, expect, it } from 'vitest'
import { compareDictionaries, type TextTree } from './compare'
import { en } from './en'

const languages = readdirSync(import.meta.dirname, { withFileTypes: true })
  .filter((entry) => entry.isDirectory())
  .map((entry) => entry.name)

it.each(languages)('the dictionary %s fits the English one', async (language) => {
  const { default: dictionary } = await import(`./${language}/index.ts`)
  expect(compareDictionaries(en, dictionary)).toEqual([])
})

describe('compareDictionaries', () => {
  const reference = {
    common: { date: 'Date', hi: 'Hello, {{name}}!', none: '' },
    sets: { one: 'One set', other: '{{count}} sets' },
    pages: [{ title: 'First' }, { title: 'Second' }],
  }

  it.each<{ name: string; change: Record<string, TextTree>; findings: string[] }>([
    {
      name: 'accepts other words, a placeholder left out and a count in another plural form',
      change: {
        common: { date: 'Datum', hi: 'Hallo!', none: '' },
        sets: { one: '{{count}} Satz', other: 'Sätze' },
      },
      findings: [],
    },
    {
      name: 'missing and unknown keys',
      change: { common: { date: 'Datum', hello: 'Hallo!', none: '' } },
      findings: ['common.hi: missing', 'common.hello: unknown key'],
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
    expect(compareDictionaries(reference, { ...reference, ...change })).toEqual(findings)
  })
})
