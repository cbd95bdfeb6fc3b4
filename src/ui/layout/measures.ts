import { StyleSheet } from 'react-native'
import { isIOS } from '#/platform/flags'
import { Radius } from './radius'

export const ROW_ITEM_HEIGHT = isIOS ? 42 : 50
/** Corners of a group of rows in the new app style. */
export const NAV_ROW_RADIUS = Radius.Medium
/** Corners of rounded containers, cards and search fields. */
export const THEMED_BORDER_RADIUS = Radius.XLarge
export const HEADER_ICON_SIZE = 24
export const BORDER_WIDTH = isIOS ? StyleSheet.hairlineWidth : 1

export const ThemedBorderContainer = {
  paddingHorizontal: 11,
  paddingVertical: 9,
  borderRadius: THEMED_BORDER_RADIUS,
}
