import type { Dictionary } from './dictionaries/types'
import type { Language } from './languages'

// Each dictionary is a file of its own in the build, so that only the chosen one is ever loaded.
const loaders: Record<Language, () => Promise<Dictionary>> = {
  en: async () => (await import('./dictionaries/en')).en,
  pl: async () => (await import('./dictionaries/pl')).pl,
  de: async () => (await import('./dictionaries/de')).de,
  ru: async () => (await import('./dictionaries/ru')).ru,
  pt: async () => (await import('./dictionaries/pt')).pt,
  fr: async () => (await import('./dictionaries/fr')).fr,
  it: async () => (await import('./dictionaries/it')).it,
  es: async () => (await import('./dictionaries/es')).es,
  zh: async () => (await import('./dictionaries/zh')).zh,
  ja: async () => (await import('./dictionaries/ja')).ja,
  ar: async () => (await import('./dictionaries/ar')).ar,
}

export function getAppDictionary(language: Language): Promise<Dictionary> {
  return loaders[language]()
}
