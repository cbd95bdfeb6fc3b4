/*
 * Holds the props and looks that the keys share. useKeyFace builds the face and the colour it
 * takes under a finger, and useKeyColor gives the colour of the icon or text on it. Both depend on
 * the theme and on whether the key is disabled, so a key should pass the same disabled value to
 * each.
 */
import type { ReactNode } from 'react'
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { Colors, createStyleSheet, Radius, useStyles, useTheme } from '#/ui'
import { EDGE } from '#/ui/theme/keepsColor'
import { KEY_HEIGHT, KEY_MARGIN } from '../measures'

export interface KeyProps {
  label: string
  /** Comes once, on release. */
  onPress: () => void
  variant?: 'primary' | 'secondary' | 'transparent'
  /**
   * Without the margins: the default of 45 makes a slot of 51.
   */
  height?: number
  /** Of the key's face. What can be hit is the whole slot, margins included. */
  style?: StyleProp<ViewStyle>
  disabled?: boolean
  isSelected?: boolean
  testID?: string
  children?: ReactNode
}

export const keyboardStyles = StyleSheet.create({
  slot: { flex: 1 },
  face: {
    margin: KEY_MARGIN,
    borderRadius: Radius.Small,
    alignItems: 'center',
    justifyContent: 'center',
  },
})

/**
 * Later styles win, so a caller's style can override the height, the fill and the border of a
 * selected key. A transparent key gets no fill, and shows that it is disabled by its icon or text
 * alone.
 */
export function useKeyFace(props: KeyProps) {
  const { variant = 'primary', height = KEY_HEIGHT, disabled, isSelected, style } = props
  const fills = useStyles(disabled ? disabledFills : enabledFills)
  const { colors } = useTheme()
  return {
    face: [
      keyboardStyles.face,
      { height },
      variant !== 'transparent' && [EDGE, fills[variant]],
      isSelected && { borderWidth: 2, borderColor: colors.Secondary },
      style,
    ],
    pressedColor: colors.isDark ? Colors.GRAY_DARK_2 : Colors.GRAY_LIGHT_3,
  }
}

export function useKeyColor(disabled?: boolean) {
  const { colors } = useTheme()
  if (!disabled) return colors.Font
  return colors.isDark ? Colors.GRAY_DARK_2 : Colors.GRAY_DARK_1
}

const enabledFills = createStyleSheet(({ isDark }) => {
  const boxShadow = `0 1px 0.5px ${isDark ? Colors.BLACK : Colors.GRAY_LIGHT_1}`
  return {
    primary: { backgroundColor: isDark ? Colors.GRAY_DARK_3 : Colors.WHITE, boxShadow },
    secondary: { backgroundColor: isDark ? Colors.GRAY_DARK_4 : Colors.GRAY_LIGHT_4, boxShadow },
  }
})

/**
 * Without the shadow of the enabled fills, a disabled key lies flat; a primary one keeps its
 * background colour.
 */
const disabledFills = createStyleSheet(({ isDark }) => ({
  primary: { backgroundColor: isDark ? Colors.GRAY_DARK_3 : Colors.WHITE },
  secondary: { backgroundColor: isDark ? Colors.GRAY_DARK_5 : Colors.GRAY_LIGHT_5 },
}))
