/*
 * Draws the round cross that closes a modal, with one variant for iOS and one for the rest. The
 * base component settles the label, touch margin and press action, then hands everything to the
 * variant of the platform. On iOS that is a blurred circle whose look comes from a table,
 * elsewhere a plain icon with a ripple. A wrapper pins the same button to the top end corner.
 */
import { StyleSheet, View } from 'react-native'
import { useLocalize } from '#/localization/LocalizationContext'
import { isIOS } from '#/platform/flags'
import { Icon } from '../icons/Icon'
import { icons } from '../icons/icons'
import { BlurViewIos } from '../images/BlurViewIos'
import { Radius } from '../layout/radius'
import { useTheme } from '../theme/ThemeContext'
import { OpacityTouchable } from './OpacityTouchable'
import { ThemedTouchableAndroid } from './ThemedTouchable'
import type { TouchableProps } from './touchableProps'
import { useNearestNavigation } from './useNearestNavigation'

type Appearance = 'light' | 'dark'

interface Props extends Omit<TouchableProps, 'children'> {
  /** iOS: which of the two looks of an appearance the circle has. */
  color?: Appearance
  /** iOS: the appearance of what the button lies on; that of the palette, unless it is given. */
  mode?: Appearance
  /**
   * Drops the 10 around the iOS circle, for places that bring their own spacing.
   */
  noPadding?: boolean
  backgroundColor?: string
  iconColor?: string
}

/** Closes a modal screen or a sheet. Without `onPress` it goes back. */
export function ModalCloseButtonBase({ onPress, ...rest }: Props) {
  const { t } = useLocalize()
  const navigation = useNearestNavigation()
  // `isIOS` never changes while the app runs, so the component type stays the same between renders
  // and nothing is remounted.
  const Cross = isIOS ? IosCross : AndroidCross
  return (
    <Cross
      testID="modal_close_button"
      aria-label={t('common.button.back')}
      hitSlop={5}
      {...rest}
      onPress={onPress ?? (() => navigation?.goBack())}
    />
  )
}

function IosCross(props: Props) {
  const { color = 'light', mode, noPadding, backgroundColor, iconColor, style, ...rest } = props
  const { colors } = useTheme()
  // With no `mode`, a dark palette and the default `color`, this reads `looks.dark.light`: the
  // light material with a dark cross.
  const look = looks[mode ?? colors.Mode][color]
  const lightGray = colors.Gray(mode === 'dark' ? 5 : 4)
  const circleColor = backgroundColor ?? (color === 'light' ? lightGray : colors.Gray(6))
  return (
    <OpacityTouchable {...rest} style={[!noPadding && styles.padded, style]}>
      <BlurViewIos
        blurType={look.blurType}
        style={[styles.circle, { backgroundColor: circleColor }]}
      >
        <Icon {...icons.close} size={23} color={iconColor ?? look.cross} />
      </BlurViewIos>
    </OpacityTouchable>
  )
}

function AndroidCross(props: Props) {
  const { color, mode, noPadding, backgroundColor, iconColor, style, ...rest } = props
  return (
    <ThemedTouchableAndroid {...rest} style={[styles.padded, styles.round, style]}>
      <Icon {...icons.close} size={30} />
    </ThemedTouchableAndroid>
  )
}

/** The close button in the corner of what it closes. */
export function ModalCloseButton(props: Props) {
  return (
    <View style={styles.corner}>
      <ModalCloseButtonBase {...props} />
    </View>
  )
}

/**
 * The outer key is the appearance beneath, the inner one the `color`. On light ground the
 * materials swap, so `light` there means a dark material with a white cross.
 */
const looks = {
  dark: {
    light: { blurType: 'chromeMaterialLight', cross: 'rgba(0,0,0,0.6)' },
    dark: { blurType: 'chromeMaterialDark', cross: 'rgba(255,255,255,0.3)' },
  },
  light: {
    light: { blurType: 'chromeMaterialDark', cross: 'rgba(255,255,255,0.6)' },
    dark: { blurType: 'chromeMaterialLight', cross: 'rgba(0,0,0,0.6)' },
  },
} as const

/**
 * The negative `marginEnd` of `round` cancels the padding of 10, which lines the cross itself up
 * with the edge.
 */
const styles = StyleSheet.create({
  padded: { padding: 10 },
  circle: {
    width: 28,
    height: 28,
    borderRadius: Radius.Full,
    overflow: 'hidden',
    justifyContent: 'center',
    alignItems: 'center',
  },
  round: { borderRadius: Radius.Full, marginEnd: -10 },
  corner: { position: 'absolute', top: 10, end: 10, zIndex: 999 },
})
