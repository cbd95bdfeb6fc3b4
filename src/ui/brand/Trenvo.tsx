import type { StyleProp, ViewStyle } from 'react-native'
import { G, Path, Svg } from 'react-native-svg'
import { ScreenWidth } from '#/platform/flags'
import { useTheme } from '../theme/ThemeContext'
import { MarkHalves } from './MarkHalves'
import { centerLine, centerPiece, contour, MARK_BOX, shade } from './markShapes'

interface Props {
  /** The width; the height is half of it. */
  size?: number
  /** "none" leaves the figure empty. */
  fill?: string
  strokeColor?: string
  strokeWidthConfig?: { shading?: number; border?: number; inside?: number }
  style?: StyleProp<ViewStyle>
}

/** The logo. */
export function Trenvo(props: Props) {
  const { size = ScreenWidth * 0.6, fill = 'white', strokeColor, strokeWidthConfig, style } = props
  const { colors } = useTheme()
  const stroke = strokeColor || (colors.Mode === 'dark' ? colors.Background : 'black')
  // A width of 0 counts as not given.
  const widths = strokeWidthConfig ?? {}
  return (
    <Svg
      role="img"
      accessibilityLabel="Trenvo"
      viewBox={MARK_BOX}
      width={size}
      height={size / 2}
      fill={fill}
      style={style}
    >
      <G stroke={stroke} strokeWidth={widths.border || 2} strokeLinejoin="round">
        <MarkHalves shape={contour} />
      </G>
      <G stroke={stroke} strokeWidth={widths.inside || 3} strokeLinecap="round">
        <Path d={centerPiece} strokeLinejoin="round" />
        <Path d={centerLine} />
      </G>
      <G fill={stroke} stroke={stroke} strokeWidth={widths.shading || 1} strokeLinejoin="round">
        <MarkHalves shape={shade} />
      </G>
    </Svg>
  )
}
