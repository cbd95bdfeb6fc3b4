import { isIOS, isTablet } from '#/platform/flags'

export const ITEM_SPACING = 16
export const SCROLL_SPACING = 8
/** How far the strip scrolls while a chevron slides in. */
export const CHEVRON_BEGIN_OFFSET = isTablet ? 150 : 85
export const TOTAL_ITEM_WIDTH = CHEVRON_BEGIN_OFFSET + ITEM_SPACING
/** Small enough for the longest language to fit a tab: "Settimana 12" must not read like 11. */
export const TITLE_SIZE = isTablet ? 17 : 15
export const SUBTITLE_SIZE = isTablet ? 14 : 12
export const CHEVRON_WEIGHT = isIOS ? 26 : 30
