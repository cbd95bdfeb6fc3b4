import type { en } from './en'

/** What every language provides; English sets the keys. */
export type Dictionary = typeof en
