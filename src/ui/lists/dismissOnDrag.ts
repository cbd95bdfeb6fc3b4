import { isWeb } from '#/platform/flags'

/** A browser also scrolls to a focused field, and when a search shortens the list: typing would end. */
export const dismissOnDrag = isWeb ? 'none' : 'on-drag'
