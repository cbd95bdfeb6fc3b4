/*
 * Fills the sign-in page from a template that is read once, when the module loads.
 */
import { readFileSync } from 'node:fs'
import { pageTexts } from './pageTexts'

const template = readFileSync(new URL('./page.html', import.meta.url), 'utf8')

/**
 * Cuts from the first paragraph through the last script, across line breaks, so a refused request
 * gets no form.
 */
const refusal = template.replace(/<p>.*<\/script>/s, '<p>{{misdirected}}</p>\n</main>')

/** In the language that the app asks for, else in English. Nothing of the request enters the page. */
export function signInPage(
  asked: string | undefined,
  { isRefused = false, isRegistrationOpen = true },
) {
  // Only a known code gets through, never the asked text itself.
  const language = Object.keys(pageTexts).find((known) => known === asked) ?? 'en'
  const direction = language === 'ar' ? 'rtl' : 'ltr'
  const words = pageTexts[language]!
  const intro = isRegistrationOpen ? words.intro : words.registrationClosed
  const texts: Record<string, string> = { ...words, intro }
  return (isRefused ? refusal : template)
    .replace('lang="en" dir="ltr"', `lang="${language}" dir="${direction}"`)
    .replace('id="other"', isRegistrationOpen ? '$&' : '$& hidden')
    .replace(/\{\{(\w+)\}\}/g, (_, name: string) => texts[name]!)
}
