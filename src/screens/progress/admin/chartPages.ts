/*
 * Turns the days into chart pages, each a title with one or more curves over the same dates. Every
 * curve is a colour and a function that reads one count from a day; the page builder runs it over
 * all days, so each curve has a point for each day. The dates and their labels are computed once
 * and shared by all pages.
 */
import type { Line } from '#/features/charts/kit/types'
import type { AnalyticsDay } from '#/state/admin/adminAnalytics'
import { dateOf } from './figures'

/**
 * A target, not a limit: 30 days give a step of round(3.75) = 4 and 8 labels, but 11 days give a
 * step of 1 and 11 labels.
 */
const DATE_LABELS = 8

/**
 * The last two hex digits are the opacity, 0x66 of 0xff or 40 %.
 */
export const DEVICE_COLORS = { ios: '#1cc73966', android: '#2457f166' }

export interface AnalyticsChartPage {
  title: string
  lines: Line[]
  dateTicks: number[]
}

/**
 * Without a title of its own, a curve takes that of its page.
 */
type Curve = [color: string, countOf: (day: AnalyticsDay) => number | undefined, title?: string]

/**
 * Undefined for a day without that country; the page builder makes it 0, so the curve drops
 * instead of breaking off.
 */
const from = (code: string) => (day: AnalyticsDay) => day.countries?.[code]

/** For days that come oldest first. */
export function getAnalyticsChartData(days: readonly AnalyticsDay[]) {
  const dated = days.map((day) => ({ day, x: dateOf(day).valueOf() }))
  const step = Math.max(1, Math.round(days.length / DATE_LABELS))
  const dateTicks = dated.filter((_, index) => index % step === 0).map(({ x }) => x)

  const page = (title: string, ...curves: Curve[]): AnalyticsChartPage => ({
    title,
    dateTicks,
    lines: curves.map(([color, countOf, name = title]) => ({
      color,
      title: name,
      curve: 'curveLinear',
      data: dated.map(({ day, x }) => ({ x, y: countOf(day) ?? 0 })),
    })),
  })

  return {
    installsData: [
      page(
        'Installs',
        ['gray', (day) => day.installs, 'Total'],
        ['blueviolet', (day) => day.installsIOS, 'iOS'],
        ['lime', (day) => day.installsAndroid, 'Android'],
      ),
      page(
        'By Countries',
        ['red', from('PL'), 'PL'],
        ['#2200ff', from('FR'), 'FR'],
        ['deeppink', from('US'), 'US'],
        ['blueviolet', from('DE'), 'DE'],
        ['green', from('GB'), 'GB'],
      ),
      page(
        'By Gender',
        ['#05a332', (day) => day.males, 'Male'],
        ['#ff00ee', (day) => day.females, 'Female'],
      ),
      page('France', ['#2200ff', from('FR')]),
      page('Germany', ['orange', from('DE')]),
      page('United States', ['deeppink', from('US')]),
      page('United Kingdom', ['cyan', from('GB')]),
    ],
    createdEntitiesChartData: [
      page('Workouts', ['lime', (day) => day.workouts]),
      page('Routines', ['blue', (day) => day.routines]),
      page('Measurements', ['blueviolet', (day) => day.measurements]),
      page('Exercises', ['red', (day) => day.exercises]),
      // Everybody enters a first weight when they register.
      page('Weights', ['orange', (day) => day.weights - day.registered]),
    ],
  }
}
