import type { StyleProp, ViewStyle } from 'react-native'
import { G, Path, Svg } from 'react-native-svg'
import { ScreenWidth } from '#/platform/flags'
import { MarkHalves } from './MarkHalves'
import { centerPiece, contour, MARK_BOX } from './markShapes'

interface Props {
  /** The width; the height is half of it. */
  size?: number
  color?: string
  /** Fills the weights, as the icons beside it fill when they are chosen. */
  focused?: boolean
  testID?: string
  style?: StyleProp<ViewStyle>
}

/** At a height of 24 points this is the line of the icon fonts. */
const LINE = 9

/** The logo as the icon of a tab, without the fine lines that would blur at that size. */
export function TrenvoIcon({ size, color = 'gray', focused, testID, style }: Props) {
  const width = size || ScreenWidth * 0.6
  return (
    <Svg viewBox={MARK_BOX} width={width} height={width / 2} testID={testID} style={style}>
      <Path d={centerPiece} fill={color} />
      <G fill={focused ? color : 'none'} stroke={color} strokeWidth={LINE} strokeLinejoin="round">
        <MarkHalves shape={contour} />
      </G>
    </Svg>
  )
}
