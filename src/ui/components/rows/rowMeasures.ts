import { Spacing } from '../../layout/spacing'

export const ICON_SIZE = 24
export const ICON_RIGHT_MARGIN = 14
/** How far divider and label of a row with an icon move in, to start under the title. */
export const ICON_WIDTH = ICON_SIZE + ICON_RIGHT_MARGIN

/** The side margins of the texts above and below rows. */
export const captionMargins = (isNewDesign?: boolean) => ({
  marginHorizontal: Spacing.Horizontal + (isNewDesign ? Spacing.Base : 0),
})
