/*
 * Shows a section title as a heading of level 2, or nothing for an empty one. The classic look
 * leaves 10 below the text and adds a divider unless `hideSeparator` is set; the new design has
 * neither.
 */
import type { StyleProp, TextStyle } from 'react-native'
import { Text } from '../../text/Text'
import { HeaderDivider } from './HeaderDivider'
import { captionMargins } from './rowMeasures'

interface Props {
  title?: string
  hideSeparator?: boolean
  fontStyle?: StyleProp<TextStyle>
  isNewDesign?: boolean
}

export function LargeHeaderRow({ title, hideSeparator, fontStyle, isNewDesign }: Props) {
  if (!title) return null
  const margins = { marginTop: 15, marginBottom: isNewDesign ? 0 : 10 }
  return (
    <>
      <Text
        variant="title3"
        weight="bold"
        role="heading"
        aria-level={2}
        style={[margins, captionMargins(isNewDesign), fontStyle]}
      >
        {title}
      </Text>
      {!isNewDesign && !hideSeparator && <HeaderDivider />}
    </>
  )
}
