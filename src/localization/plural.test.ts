import { expect, it } from 'vitest'
import { availableLanguageList } from './languages'
import { pluralForm } from './plural'

const counts = [...Array(230).keys(), -1, -22, 0.5, 1.5, 2.5, 21.5, 1001, 1012]

it.each(availableLanguageList)('counts in %s as Unicode does', (language) => {
  // Unicode gives Brazil "0 treino", where people write "0 treinos" as in Portugal.
  const unicode = new Intl.PluralRules(language === 'pt' ? 'pt-PT' : language)
  const wrong = counts.filter((count) => pluralForm(language, count) !== unicode.select(count))
  expect(wrong).toEqual([])
})
