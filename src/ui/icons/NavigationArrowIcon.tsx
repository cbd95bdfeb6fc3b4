/*
 * Draws an arrow to the right or downwards, in a colour that depends on the design, the press and
 * the background it stands on.
 */
import type { StyleProp, TextStyle } from 'react-native'
import { isIOS } from '#/platform/flags'
import { useNavigationThemeType } from '../contexts/navigationThemeType'
import { useTheme } from '../theme/ThemeContext'
import { Icon } from './Icon'
import { icons } from './icons'

interface Props {
  isNewDesign?: boolean
  /** In the classic style the arrow shows that its row is pressed. */
  pressed?: boolean
  size?: number
  style?: StyleProp<TextStyle>
  navigationArrowPosition?: 'right' | 'bottom'
}

/**
 * The width of the box, not of the glyph: it stays the same when another size is given, unless the
 * style sets its own width.
 */
const RIGHT_ARROW_WIDTH = isIOS ? 16 : 20

/** The arrow at the end of a row that leads somewhere. */
export function NavigationArrowIcon(props: Props) {
  const { isNewDesign, pressed, size = 22, style, navigationArrowPosition = 'right' } = props
  const { colors } = useTheme()
  const background = useNavigationThemeType()
  const isRight = navigationArrowPosition === 'right'
  const classicColor = pressed ? colors.Background : colors.ButtonNavigation
  // The new design goes by the background alone and ignores a press: shade 2 on a secondary
  // background, shade 3 on others.
  const newColor = colors.Gray(background === 'secondary' ? 2 : 3)
  return (
    <Icon
      {...(isRight ? icons.arrowRight : icons.arrowDown)}
      testID="navigation-arrow"
      size={size}
      color={isNewDesign ? newColor : classicColor}
      style={[{ width: isRight ? RIGHT_ARROW_WIDTH : 22 }, style]}
    />
  )
}
