import { i18n } from './i18n'
import type { TextKey } from './translate'

/** "8 Weeks": only English and German go on with a capital after the number. */
export function counted(count: number, noun: TextKey): string {
  const text = i18n.t(noun, { count })
  const keepsCapital = i18n.locale === 'en' || i18n.locale === 'de'
  return `${count} ${keepsCapital ? text : text.toLowerCase()}`
}
