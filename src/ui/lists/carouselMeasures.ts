import { ScreenWidth } from '#/platform/flags'
import { Spacing } from '../layout/spacing'

export const CAROUSEL_ITEM_SPACING = 10
/** Side padding of a carousel. */
export const SCROLL_SPACING = Spacing.Horizontal
/** Fills the screen between the side paddings. */
export const CAROUSEL_ITEM_WIDTH = ScreenWidth - 2 * SCROLL_SPACING
export const SNAP_TO_INTERVAL = CAROUSEL_ITEM_WIDTH + CAROUSEL_ITEM_SPACING
