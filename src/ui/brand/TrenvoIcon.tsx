import type { StyleProp, ViewStyle } from 'react-native'
import { G, Path, Svg } from 'react-native-svg'
import { ScreenWidth } from '#/platform/flags'
import { MarkHalves } from './MarkHalves'
import { centerLine, centerPiece, contour, MARK_BOX, shade } from './markShapes'

interface Props {
  /** The width; the height is half of it. */
  size?: number
  color?: string
  /** Fills the shading. */
  focused?: boolean
  strokeWidthConfig?: {
    fill?: string
    shadingStrokeWidth?: number
    insideStrokeWidth?: number
    borderWidth?: number
  }
  testID?: string
  style?: StyleProp<ViewStyle>
}

/** The logo as the icon of a tab. */
export function TrenvoIcon(props: Props) {
  const { size, color = 'gray', focused, strokeWidthConfig = {}, testID, style } = props
  const { fill = 'transparent', shadingStrokeWidth = 4 } = strokeWidthConfig
  const { insideStrokeWidth = 5, borderWidth = 6 } = strokeWidthConfig
  const width = size || ScreenWidth * 0.6
  return (
    <Svg viewBox={MARK_BOX} width={width} height={width / 2} testID={testID} style={style}>
      <G fill="transparent" stroke={color} strokeWidth={insideStrokeWidth} strokeLinecap="round">
        <Path d={centerPiece} strokeLinejoin="round" />
        <Path d={centerLine} />
      </G>
      <G fill={fill} stroke={color} strokeWidth={borderWidth} strokeLinejoin="round">
        <MarkHalves shape={contour} />
      </G>
      <G
        fill={focused ? color : 'none'}
        stroke={color}
        strokeWidth={shadingStrokeWidth}
        strokeLinejoin="round"
      >
        <MarkHalves shape={shade} />
      </G>
    </Svg>
  )
}
