import dayjs from 'dayjs'
import localizedFormat from 'dayjs/plugin/localizedFormat.js'
import { localPatterns } from './datePatterns'
import type { Language } from './languages'
import { pluralForm } from './plural'

// Patterns such as "L" and "LT", which each language fills in its own way.
dayjs.extend(localizedFormat)
dayjs.extend(localPatterns)

// English dates are British: the day comes before the month.
const loaders: Record<Language, () => Promise<unknown>> = {
  en: () => import('dayjs/locale/en-gb'),
  pl: () => import('dayjs/locale/pl'),
  de: () => import('dayjs/locale/de'),
  ru: () => import('dayjs/locale/ru'),
  async pt() {
    await import('dayjs/locale/pt')
    // The short forms of "sábado" lack their accent (dayjs 1.11).
    Object.assign(dayjs.Ls.pt?.weekdaysShort ?? [], { 6: 'sáb' })
    Object.assign(dayjs.Ls.pt?.weekdaysMin ?? [], { 6: 'Sá' })
  },
  fr: () => import('dayjs/locale/fr'),
  it: () => import('dayjs/locale/it'),
  es: () => import('dayjs/locale/es'),
  zh: () => import('dayjs/locale/zh-cn'),
  ja: () => import('dayjs/locale/ja'),
  async ar() {
    await import('dayjs/locale/ar')
    Object.assign(dayjs.Ls.ar?.relativeTime ?? {}, arabicTimes)
  },
}

/** dayjs 1.11 says "one second" for up to 44, and gives every number the form for three to ten. */
const arabicTimes = {
  s: 'ثوانٍ',
  mm: inArabic('دقيقتين', 'دقائق', 'دقيقة'),
  hh: inArabic('ساعتين', 'ساعات', 'ساعة'),
  dd: inArabic('يومين', 'أيام', 'يومًا'),
  MM: inArabic('شهرين', 'أشهر', 'شهرًا'),
  yy: inArabic('عامين', 'أعوام', 'عامًا'),
}

function inArabic(two: string, few: string, many: string) {
  return (count: number) => {
    const form = pluralForm('ar', count)
    return form === 'two' ? two : `${count} ${form === 'few' ? few : many}`
  }
}

const names: Partial<Record<Language, string>> = { en: 'en-gb', zh: 'zh-cn' }

/** Gives the name by which the date library then knows the language. */
export async function loadDateLocale(language: Language): Promise<string> {
  await loaders[language]()
  return names[language] ?? language
}
