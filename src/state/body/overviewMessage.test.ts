/*
 * Checks getOverviewMessage on small tables of measurements, each row giving a site, its age in
 * months and a circumference. The date is fixed and the fraction is 0 throughout, which makes the
 * draw between several remarks repeatable.
 */
import { expect, it } from 'vitest'
import type { MeasureMuscleGroup } from '#/api'
import { i18nInit } from '#/localization/i18n'
import { addMonths } from '#/utils/dates'
import { getOverviewMessage } from './overviewMessage'

await i18nInit()
/**
 * Months count from 0, so 8 is September.
 */
const now = new Date(2025, 8, 15)
const measureBodyParts = [
  { name: 'HIP', visible: true },
  { name: 'NECK', visible: true },
  { name: 'CHEST', visible: false },
] as const

type Row = [site: MeasureMuscleGroup, monthsAgo: number, circumference: number]

it.each<{ name: string; rows: Row[]; says: RegExp }>([
  { name: 'nothing about hidden sites', rows: [['CHEST', 9, 100]], says: /^$/ },
  { name: 'how long nothing was measured', rows: [['HIP', 4, 90]], says: /4 months(?! ago)/ },
  {
    name: 'which site was forgotten',
    rows: [
      ['HIP', 0, 90],
      ['NECK', 5, 40],
    ],
    says: /Neck.*5\smonths\sago/i,
  },
  {
    name: 'the last change',
    rows: [
      ['HIP', 0, 90.1],
      ['HIP', 1, 91.3],
    ],
    says: /^Hips: 1\.2 cm lower/,
  },
  {
    name: 'that nothing has changed',
    rows: [
      ['HIP', 0, 90],
      ['HIP', 1, 90],
    ],
    says: /^Hips: unchanged\./,
  },
])('says $name', ({ rows, says }) => {
  const measurementHistory = rows.map(([bodyPart, monthsAgo, circumference]) => {
    return { id: '', bodyPart, circumference, createdAt: addMonths(now, -monthsAgo).getTime() }
  })
  const measured = { measurementHistory, measureBodyParts: [...measureBodyParts] }
  const remark = getOverviewMessage(measured, { now, fraction: () => 0 })
  // Joining turns undefined into an empty text, so having no remark at all matches the pattern for
  // hidden sites. The footer is included because the age of a forgotten site stands there and not
  // in the message.
  expect([remark?.message, remark?.footer?.right].join('')).toMatch(says)
})
