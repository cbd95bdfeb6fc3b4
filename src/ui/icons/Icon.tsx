import { type ComponentProps, useSyncExternalStore } from 'react'
import { Text } from 'react-native'
import { app } from '#/platform/app'
import { useTheme } from '../theme/ThemeContext'
import { families, type Glyph } from './families'
import { fontOf, onFontLoaded } from './fonts'

export type IconProps = Glyph &
  Omit<ComponentProps<typeof Text>, 'children'> & {
    size?: number
    /** That of ordinary text, unless it is given. */
    color?: string
  }

/** A glyph for a button, a row or a menu, with whatever the icon there is to get besides. */
export type IconSpec = IconProps

const DEFAULT_SIZE = 12
// A check mark, a clock, a letter or a logo reads the same everywhere, and all charts run to the right.
const UNMIRRORED =
  /chart|check|clock|function|graph|^(at-|done|facebook|google-play|instagram|language|logo-|math-|percent|reddit|translate|twitter|weight-(kilogram|pound))/
const MIRROR = { transform: [{ scaleX: -1 }] }

/** A glyph of one of the icon fonts. It says nothing to a screen reader unless it has a label. */
export function Icon({ type, name, size = DEFAULT_SIZE, color, style, ...rest }: IconProps) {
  const { colors } = useTheme()
  const family = type && Object.hasOwn(families, type) ? type : 'Ionicons'
  const font = useSyncExternalStore(onFontLoaded, () => fontOf(family, name))
  const isMirrored = app.isRTL() && !UNMIRRORED.test(name)
  return (
    <Text
      aria-hidden={!rest.onPress && !rest['aria-label'] && !rest.accessibilityLabel}
      role={rest.onPress && 'button'}
      selectable={false}
      // Its box does not grow with the phone's text size.
      allowFontScaling={false}
      {...rest}
      style={[
        { fontSize: size, color: color ?? colors.Font },
        !font && { width: size, height: size },
        isMirrored && MIRROR,
        style,
        font && { fontFamily: font.getFontFamily(), fontWeight: 'normal', fontStyle: 'normal' },
      ]}
    >
      {font && character(font.glyphMap[name])}
    </Text>
  )
}

function character(code: number | string | undefined) {
  return typeof code === 'number' ? String.fromCodePoint(code) : code
}
