import type { Dictionary } from './dictionaries/types'
import type { Language } from './languages'

// Each dictionary is a file of its own in the build, so that only the chosen one is ever loaded.
const loaders: Record<Language, () => Promise<{ default: Dictionary }>> = {
  en: () => import('./dictionaries/en'),
  pl: () => import('./dictionaries/pl'),
  de: () => import('./dictionaries/de'),
  ru: () => import('./dictionaries/ru'),
  pt: () => import('./dictionaries/pt'),
  fr: () => import('./dictionaries/fr'),
  it: () => import('./dictionaries/it'),
  es: () => import('./dictionaries/es'),
  zh: () => import('./dictionaries/zh'),
  ja: () => import('./dictionaries/ja'),
  ar: () => import('./dictionaries/ar'),
}

export async function getAppDictionary(language: Language): Promise<Dictionary> {
  return (await loaders[language]()).default
}
