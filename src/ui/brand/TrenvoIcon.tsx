import { G, Path, Svg, type SvgProps } from 'react-native-svg'
import { ScreenWidth } from '#/platform/flags'
import { MarkHalves } from './MarkHalves'
import { centerPiece, contour, MARK_BOX } from './markShapes'

interface Props extends Pick<SvgProps, 'role' | 'accessibilityLabel' | 'testID' | 'style'> {
  /** The width; the height is half of it. */
  size?: number
  color?: string
  /** Fills the weights, as the icons beside it fill when they are chosen. */
  focused?: boolean
}

/** As thick as the lines of the icon fonts, in an icon 24 points high. */
const LINE = 9

/** The logo as the icon of a tab. */
export function TrenvoIcon({ size, color = 'gray', focused, ...others }: Props) {
  const width = size || ScreenWidth * 0.6
  return (
    <Svg {...others} color={color} viewBox={MARK_BOX} width={width} height={width / 2}>
      <Path d={centerPiece} fill="currentColor" />
      <G
        fill={focused ? 'currentColor' : 'none'}
        stroke="currentColor"
        strokeWidth={LINE}
        strokeLinejoin="round"
      >
        <MarkHalves shape={contour} />
      </G>
    </Svg>
  )
}
