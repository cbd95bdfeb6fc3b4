/*
 * Draws a box to press with a title, icons or both, and adds haptics and a loading state to the
 * touchable below it. Size, variant, colour and `disabled` are first turned into a few values,
 * which the box, the title, the icons and the spinner share. While it loads, the content stays
 * laid out but unseen beneath the spinner, and the touchable gets no handler.
 */
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native'
import { HapticFeedback } from '#/services/haptics'
import { Spinner } from '../feedback/Spinner'
import { Icon, type IconSpec } from '../icons/Icon'
import { Radius } from '../layout/radius'
import { Text } from '../text/Text'
import { useTheme } from '../theme/ThemeContext'
import { type ColorName, useColor } from '../theme/useColor'
import { FOCUS_RING_OUTSIDE, ThemedTouchable, type ThemedTouchableProps } from './ThemedTouchable'

/**
 * The key of three tables below, `touchMargins`, `titles` and `boxes`; a new size needs an entry
 * in each.
 */
type Size = 'small' | 'medium' | 'large'

/** A button without a title needs a label for those who can't see its icon. */
type Named = { title: string } | { title?: undefined; 'aria-label': string }

export type ButtonProps = Named &
  Omit<ThemedTouchableProps, 'children' | 'iosVariant'> & {
    size?: Size
    variant?: 'default' | 'outline'
    /**
     * The name of a theme colour, not a colour value. A disabled button ignores it.
     */
    color?: ColorName
    /** Shows a spinner and takes no presses. */
    loading?: boolean
    /**
     * Spread last onto the icon, so what it sets itself wins over the button's colour, size and
     * margin.
     */
    leftIcon?: IconSpec
    rightIcon?: IconSpec
    textStyle?: StyleProp<TextStyle>
    disableHaptic?: boolean
  }

export function Button(props: ButtonProps) {
  const { title, size = 'large', variant = 'default', color = 'primary', style, ...others } = props
  // `disabled` stays in `rest`, as it is both read for the colours below and handed to the
  // touchable.
  const { leftIcon, rightIcon, textStyle, disableHaptic, loading, onPress, ...rest } = others
  const { colors } = useTheme()
  const named = useColor(color)
  const isOutlined = variant === 'outline'
  // An outlined button uses `accent` for border and content; a filled one uses `fill` for the box
  // and `onFill` for what stands on it.
  const accent = rest.disabled ? colors.Inactive : named
  const fill = rest.disabled ? colors.Gray(4) : named
  const onFill = rest.disabled ? colors.Gray(1) : colors.Appearance
  const contentColor = isOutlined ? accent : onFill
  // The font size is also that of the icons. The line height is the least height of the content,
  // so that a button with only an icon is as high as one with a title.
  const { fontSize, lineHeight } = titles[size]

  function press() {
    // Without a handler there is no haptic tick either, which would suggest that something
    // happened.
    if (!onPress) return
    // Comes before the handler, so that a slow one doesn't hold it back.
    if (!disableHaptic) HapticFeedback.TriggerIos('impactLight')
    onPress()
  }

  // The order of the props matters: the caller's may replace the touch margin and the ripple
  // colour, but not what follows them. In the list of styles, the caller's comes last and wins.
  return (
    <ThemedTouchable
      hitSlop={touchMargins[size]}
      rippleColor={isOutlined ? undefined : contentColor}
      {...rest}
      iosVariant="opacity"
      aria-busy={loading}
      // A button that is disabled while it loads would lose the focus (Chromium 156).
      onPress={loading ? undefined : press}
      style={[
        FOCUS_RING_OUTSIDE,
        styles.box,
        // Where the system forces its own colours, nothing but the border is left of a fill.
        isOutlined ? { borderColor: accent } : { borderColor: fill, backgroundColor: fill },
        boxes[size],
        style,
      ]}
    >
      <View style={[styles.content, { minHeight: lineHeight }, loading && styles.hidden]}>
        {leftIcon && (
          <Icon
            testID="leftIcon"
            color={contentColor}
            size={fontSize}
            style={{ marginEnd: title ? 4 : 0 }}
            {...leftIcon}
          />
        )}
        {title ? (
          <Text style={[styles.title, titles[size], { color: contentColor }, textStyle]}>
            {title}
          </Text>
        ) : null}
        {rightIcon && (
          <Icon
            testID="rightIcon"
            color={contentColor}
            size={fontSize}
            style={styles.rightIcon}
            {...rightIcon}
          />
        )}
      </View>
      {loading && <Spinner size="small" color={contentColor} style={StyleSheet.absoluteFill} />}
    </ThemedTouchable>
  )
}

/** Brings the height to 44 points, which a thumb hits without aiming. */
const touchMargins = {
  small: { top: 8, bottom: 8, left: 4, right: 4 },
  medium: { top: 7, bottom: 7 },
  large: undefined,
}

/**
 * The line heights count towards the touch height. Small has 17 + 10 of padding + 2 of border =
 * 29, and 16 of margin make 45; medium has 19 + 10 + 2 + 14 = 45; large has 21 + 22 + 2 = 45
 * without a margin.
 */
const titles = StyleSheet.create({
  small: { fontSize: 13, lineHeight: 17, fontWeight: '500', letterSpacing: -0.2 },
  medium: { fontSize: 15, lineHeight: 19, fontWeight: '600' },
  large: { fontSize: 16, lineHeight: 21, fontWeight: '600' },
})

/**
 * Applied after `styles.box`, so the radius of `large` replaces the small one. Filled buttons have
 * the border too, in the colour of the fill, which keeps both variants the same size.
 */
const boxes = StyleSheet.create({
  small: { paddingHorizontal: 10, paddingVertical: 5, borderWidth: 1 },
  medium: { paddingHorizontal: 11, paddingVertical: 5, borderWidth: 1 },
  large: { padding: 11, borderWidth: 1, borderRadius: Radius.Medium },
})

const styles = StyleSheet.create({
  box: {
    // A long title takes more lines instead of leaving the screen.
    maxWidth: '100%',
    justifyContent: 'center',
    alignItems: 'center',
    borderRadius: Radius.Small,
    borderCurve: 'continuous',
  },
  content: { flexDirection: 'row', justifyContent: 'center', alignItems: 'center' },
  // The button keeps its size while it loads.
  hidden: { opacity: 0 },
  title: { flexShrink: 1, textAlign: 'center' },
  rightIcon: { marginStart: 4 },
})
