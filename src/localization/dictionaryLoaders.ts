import type { Dictionary } from './dictionaries/types'
import type { Language } from './languages'

const english = () => import('./dictionaries/en')

// Each dictionary is a file of its own in the build, so that only the chosen one is ever loaded.
// A language without one speaks English, with its own dates and direction.
const loaders: Partial<Record<Language, () => Promise<{ default: Dictionary }>>> = {
  en: english,
  de: () => import('./dictionaries/de'),
  ar: () => import('./dictionaries/ar'),
}

export async function getAppDictionary(language: Language): Promise<Dictionary> {
  const load = loaders[language] ?? english
  return (await load()).default
}
