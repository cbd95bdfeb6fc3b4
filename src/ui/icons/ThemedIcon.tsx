/*
 * Colours icons from the palette and offers three ready-made ones for headers, which pass through
 * the same colouring.
 */
import { HEADER_ICON_SIZE } from '../layout/measures'
import { useTheme } from '../theme/ThemeContext'
import { Icon, type IconProps } from './Icon'

type Themed<Props> = Props & {
  secondary?: boolean
  inactive?: boolean
}

type ThemedIconProps = Themed<IconProps>

/** An icon in the palette's accent colour, unless it says otherwise. */
function ColoredIcon({ secondary, inactive, color, ...rest }: ThemedIconProps) {
  const { colors } = useTheme()
  // Inactive beats everything, even a given colour, and a given colour beats secondary. An empty
  // colour counts as none.
  const accent = color || (secondary ? colors.Secondary : colors.Primary)
  return <Icon {...rest} color={inactive ? colors.Inactive : accent} />
}

/** An icon of the headers, which decide its look and size. */
type HeaderIconProps = Themed<Omit<IconProps, 'type' | 'name'>>

/**
 * The glyph and size come after the spread, so a size from the caller has no effect here.
 */
function Plus(props: HeaderIconProps) {
  const size = HEADER_ICON_SIZE - 2
  return <ColoredIcon {...props} type="AntDesign" name="plus-circle" size={size} />
}

function Minus(props: HeaderIconProps) {
  const size = HEADER_ICON_SIZE - 2
  return <ColoredIcon {...props} type="AntDesign" name="minus-circle" size={size} />
}

function Wrench(props: HeaderIconProps) {
  const size = HEADER_ICON_SIZE
  return <ColoredIcon {...props} type="MaterialCommunityIcons" name="progress-wrench" size={size} />
}

/**
 * The variants are attached to the component itself, so it works both alone and as
 * ThemedIcon.Plus.
 */
export const ThemedIcon = Object.assign(ColoredIcon, { Plus, Minus, Wrench })

export { ThemedIcon as ThemedIconComponent }
