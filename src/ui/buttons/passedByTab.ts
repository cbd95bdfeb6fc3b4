import { isWeb } from '#/platform/flags'

/**
 * For what the menu of its row offers, too: a browser's Tab key needs no stop there. On Android the property
 * would also keep screen readers from pressing the button.
 */
export const PASSED_BY_TAB = isWeb ? ({ tabIndex: -1 } as const) : undefined
