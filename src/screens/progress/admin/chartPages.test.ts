/*
 * Tests the chart pages through the data they return: which days get a date label, and what the
 * curves hold where figures are absent or corrected.
 */
import { expect, it } from 'vitest'
import type { AnalyticsDay } from '#/state/admin/adminAnalytics'
import { range } from '#/utils/lists'
import { getAnalyticsChartData } from './chartPages'

/**
 * Index 0 is 1 January 2025. The cast lets a test give only the figures it looks at.
 */
const day = (index: number, figures: Partial<AnalyticsDay> = {}) =>
  ({ dayDate: new Date(Date.UTC(2025, 0, 1 + index)).toISOString(), ...figures }) as AnalyticsDay

// Three days round to a step of 0, raised to 1, so each is dated; twelve give round(1.5) = 2, so
// every other one is.
it.each([
  { days: 0, dated: [] },
  { days: 3, dated: [1, 2, 3] },
  { days: 12, dated: [1, 3, 5, 7, 9, 11] },
])('dates $dated of $days days', ({ days, dated }) => {
  const [page] = getAnalyticsChartData(range(days).map((index) => day(index))).installsData
  expect(page?.dateTicks.map((time) => new Date(time).getDate())).toEqual(dated)
})

it('counts an absent country as 0, and leaves out the weights given at registration', () => {
  const { installsData, createdEntitiesChartData } = getAnalyticsChartData([
    day(0, { countries: { FR: 2 }, weights: 40, registered: 25 }),
    day(1, { countries: { PL: 1 }, weights: 3, registered: 0 }),
  ])
  // Reads only the first curve of the page with that title.
  const curveOf = (name: string) =>
    [...installsData, ...createdEntitiesChartData]
      .find(({ title }) => title === name)
      ?.lines[0]?.data.map(({ y }) => y)
  expect(curveOf('France')).toEqual([2, 0])
  expect(curveOf('Weights')).toEqual([15, 3])
})
