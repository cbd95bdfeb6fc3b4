import { inBrowser } from './unlayered'

/** Where scroll bars take room beside the content, it stays free while there is none. */
export const ROOM_FOR_SCROLL_BAR = inBrowser({ scrollbarGutter: 'stable' })
