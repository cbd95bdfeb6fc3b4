import { G, Path, Svg, type SvgProps } from 'react-native-svg'
import { ScreenWidth } from '#/platform/flags'

interface Props extends Pick<SvgProps, 'role' | 'accessibilityLabel' | 'testID' | 'style'> {
  /** The width; the height is half of it. */
  size?: number
  color?: string
  /** Fills the weights, as the icons beside it fill when they are chosen. */
  focused?: boolean
}

/** As thick as the lines of the icon fonts, in an icon 24 points high. */
const LINE = 9

/** The logo as the icon of a tab: a T that carries its weights like a bar. */
export function TrenvoIcon({ size, color = 'gray', focused, ...others }: Props) {
  const width = size || ScreenWidth * 0.6
  const weights = <Path d="M50 5V75H27L5 53V27L27 5Z" />
  return (
    <Svg {...others} color={color} viewBox="0 0 200 100" width={width} height={width / 2}>
      <Path d="M61 27H139V52H114V90L108 96H92L86 90V52H61Z" fill="currentColor" />
      <G
        fill={focused ? 'currentColor' : 'none'}
        stroke="currentColor"
        strokeWidth={LINE}
        strokeLinejoin="round"
      >
        {weights}
        <G transform="translate(200 0) scale(-1 1)">{weights}</G>
      </G>
    </Svg>
  )
}
