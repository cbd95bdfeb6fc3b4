import { clamp } from '#/utils/clamp'

interface Change {
  selected: number
  /** How many items there were, and are now. */
  before: number
  count: number
  hasAddTab: boolean
}

/** The selection follows what the add tab has appended, and never leaves the data. */
export function selectedTab({ selected, before, count, hasAddTab }: Change) {
  const last = Math.max(0, count - 1)
  return hasAddTab && count === before + 1 ? last : clamp(selected, 0, last)
}
