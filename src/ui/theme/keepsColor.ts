import { inBrowser } from '../layout/unlayered'

/**
 * For what a background tells, as a state or a bar. Where the system forces its own colours on a page, it would
 * be gone. What can be chosen needs nothing: public/index.html marks it there.
 */
export const KEEPS_COLOR = inBrowser({ forcedColorAdjust: 'none' })
