import { isWeb } from '#/platform/flags'

/**
 * Lets a browser's screen reader tell which of many like parts it has come to. Android's would read
 * the name in place of the texts inside, and iOS knows no groups.
 */
export const namedGroup = (name: string | undefined) =>
  isWeb && name ? { role: 'group' as const, 'aria-label': name } : undefined
