import { inBrowser } from '../layout/unlayered'

/**
 * For what a background tells, as a state or a bar. Where the system forces its own colours on a page, it would
 * be gone. What can be chosen needs nothing: public/index.html marks it there.
 */
export const KEEPS_COLOR = inBrowser({ forcedColorAdjust: 'none' })

/**
 * For what only a fill sets apart from the page: an edge that shows where the system forces its own colours. It
 * takes the place of the browser's focus ring.
 */
export const EDGE = inBrowser({
  outlineWidth: 1,
  outlineStyle: 'solid',
  outlineColor: 'transparent',
  outlineOffset: -1,
})
