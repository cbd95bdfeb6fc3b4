import { toTitleCase } from '#/utils/texts'
import { i18n } from './i18n'

/** A phrase as a heading: English capitalizes every word, the other languages only the first. */
export function toHeading(text: string): string {
  return i18n.locale === 'en' ? toTitleCase(text) : text.charAt(0).toUpperCase() + text.slice(1)
}

/** "3 Workouts", "3 séances": after a number, only English and German go on with a capital. */
export const afterNumber = (noun: string) =>
  i18n.locale === 'en' || i18n.locale === 'de' ? noun : noun.toLowerCase()
