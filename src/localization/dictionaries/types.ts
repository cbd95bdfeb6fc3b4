import type { en } from './en'

/** What every language provides; English sets the keys. A plural text may have more forms. */
export type Dictionary = typeof en
