import { isWeb } from '#/platform/flags'

/**
 * react-native-web 0.21 takes the focus from the field at every scroll, also when a search shortens the
 * list: typing would end.
 */
export const dismissOnDrag = isWeb ? 'none' : 'on-drag'
