/*
 * Formats one fixed day in the loaded languages, from patterns written as in English, and so tests
 * the replaced patterns together with the names of months and weekdays.
 */
import dayjs from 'dayjs'
import { expect, it } from 'vitest'
import { loadDateLocale } from './dateLocales'
import type { Language } from './languages'

it.each<[Language, string, string]>([
  ['en', 'dddd, D MMMM', 'Monday, 2 March'],
  ['pl', 'D MMMM', '2 marca'],
  ['ru', 'D MMMM', '2 марта'],
  ['de', 'D MMMM', '2. März'],
  ['de', 'DD/MM/YYYY', '02.03.2026'],
  ['fr', 'DD.MM', '02/03'],
  ['fr', 'dddd, D MMMM', 'lundi 2 mars'],
  ['es', 'dddd, D MMMM', 'lunes, 2 de marzo'],
  ['pt', 'MMMM YYYY', 'março de 2026'],
  ['zh', 'MMMM YYYY', '2026年3月'],
  ['zh', 'LLLL', '2026年3月2日 星期一 00:00'],
  ['ja', 'dddd, D MMMM', '3月2日 月曜日'],
  ['ja', 'LL', '2026年3月2日'],
  ['ar', 'L', '02/03/2026'],
])('writes in %s the pattern %s as %s', async (language, pattern, text) => {
  // The loader's result goes to locale(), since dayjs knows "en" here as "en-gb" and "zh" as
  // "zh-cn".
  const day = dayjs('2026-03-02').locale(await loadDateLocale(language))
  expect(day.format(pattern)).toBe(text)
})
