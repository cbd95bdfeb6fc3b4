import { isAndroid } from '#/platform/flags'

/**
 * For what is pressed and lies over something else. On Android gestures reach through whatever has no
 * background, be it one that nobody sees.
 */
export const SOLID = isAndroid && ({ backgroundColor: '#00000001' } as const)
