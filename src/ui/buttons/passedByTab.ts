import { isWeb } from '#/platform/flags'

/**
 * For a button whose action the menu of its row offers, too: a browser's Tab key needs no stop there. On
 * Android `tabIndex` would also keep screen readers from pressing the button (React Native 0.88).
 */
export const PASSED_BY_TAB = isWeb ? ({ tabIndex: -1 } as const) : undefined
