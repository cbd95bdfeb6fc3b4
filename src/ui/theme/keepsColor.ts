import { inBrowser } from '../layout/unlayered'

/**
 * For a state that a background tells. Where the system forces its own colours on a page, it would be gone.
 * What can be chosen needs nothing: public/index.html marks it there.
 */
export const KEEPS_COLOR = inBrowser({ forcedColorAdjust: 'none' })
