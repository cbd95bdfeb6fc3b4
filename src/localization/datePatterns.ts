import type { PluginFunc } from 'dayjs'

type Patterns = Record<string, string>

const slashed: Patterns = {
  'DD.MM': 'DD/MM',
  'DD.MM.YY': 'DD/MM/YY',
  'DD.MM.YYYY': 'DD/MM/YYYY',
  'dd. D.MM HH:mm': 'dd. D/MM HH:mm',
}

const dotted: Patterns = { 'DD/MM/YYYY': 'DD.MM.YYYY' }

const latin: Patterns = { ...slashed, 'dddd, D MMMM': 'dddd D MMMM' }

const german: Patterns = {
  ...dotted,
  'D - ': 'D. - ',
  'D MMM': 'D. MMM',
  'D MMMM': 'D. MMMM',
  'dddd, D MMMM': 'dddd, D. MMMM',
}

const iberian: Patterns = {
  ...slashed,
  'D MMMM': 'D [de] MMMM',
  'MMMM YYYY': 'MMMM [de] YYYY',
  'dddd, D MMMM': 'dddd, D [de] MMMM',
}

const eastAsian: Patterns = {
  'D - ': 'M月D日 - ',
  'D MMM': 'M月D日',
  'D MMMM': 'M月D日',
  'dddd, D MMMM': 'M月D日 dddd',
  'MMM YYYY': 'YYYY年M月',
  'MMMM YYYY': 'YYYY年M月',
  'DD MMM YYYY': 'YYYY年M月D日',
  'DD.MM': 'M/D',
  'DD.MM.YY': 'YY/M/D',
  'DD.MM.YYYY': 'YYYY/M/D',
  'DD/MM/YYYY': 'YYYY/M/D',
  'dd. D.MM HH:mm': 'M/D (dd) HH:mm',
  // Chinese hours run to twelve in these two, and to 24 in all others (dayjs 1.11).
  LLL: 'LL HH:mm',
  LLLL: 'LL dddd HH:mm',
}

const byDateLocale: Record<string, Patterns> = {
  de: german,
  // Russians write weekdays with two letters, dayjs 1.11 with three.
  ru: { ...dotted, ddd: 'dd' },
  pl: dotted,
  fr: latin,
  it: latin,
  es: iberian,
  pt: iberian,
  'zh-cn': eastAsian,
  ja: eastAsian,
  // The marks between the numbers of "L" would put the year first (dayjs 1.11).
  ar: { ...slashed, 'dddd, D MMMM': 'dddd، D MMMM', L: 'DD/MM/YYYY' },
}

/**
 * The date library localizes whole dates only ("L", "LL"). Screens write the shorter ones as in
 * English, day first, and this plugin gives them the order and the particles of the language.
 */
export const localPatterns: PluginFunc = (_, { prototype }) => {
  const { format } = prototype
  prototype.format = function (pattern = '') {
    return format.call(this, byDateLocale[this.locale()]?.[pattern] ?? pattern)
  }
}
