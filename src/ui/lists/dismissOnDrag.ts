import { isWeb } from '#/platform/flags'

/** A search that shortens the list also scrolls it, and typing would end there (react-native-web 0.21). */
export const dismissOnDrag = isWeb ? 'none' : 'on-drag'
