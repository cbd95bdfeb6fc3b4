import { useEffect, useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import Animated, {
  interpolate,
  useAnimatedStyle,
  useSharedValue,
  withSpring,
} from 'react-native-reanimated'
import { useLocalize } from '#/localization/LocalizationContext'
import { isWeb } from '#/platform/flags'
import { BackgroundTimer } from '#/services/backgroundTimer'
import { HapticFeedback } from '#/services/haptics'
import { Touchable } from '../buttons/Touchable'
import type { TouchableProps } from '../buttons/touchableProps'
import { Icon } from '../icons/Icon'
import { Radius } from '../layout/radius'
import { Text } from '../text/Text'
import { createStyleSheet, useStyles } from '../theme/styleSheets'
import { useTheme } from '../theme/ThemeContext'

interface Props extends Omit<TouchableProps, 'onPress' | 'children'> {
  isChecked: boolean
  /** Gets the new value; the box follows once `isChecked` says so. */
  onPress?: (isChecked: boolean) => void
  /** What the badge says: the number or the letter of the set. */
  sequence?: string | number
}

const SPRING = { damping: 10, stiffness: 100, mass: 0.1 }
const CHECK_SIZE = 18
const SECOND_TAP = 200
// The view library holds back the pressed look in a browser, in case the finger scrolls.
const AT_ONCE = { delayPressIn: 0 }

/**
 * Marks a set as done. Only transforms are animated, so that even a long workout answers a tap in
 * the next frame.
 */
export function MagicCheckbox(props: Props) {
  const { isChecked, onPress, sequence, disabled, style, ...rest } = props
  const { t } = useLocalize()
  const { colors } = useTheme()
  const styles = useStyles(sheet)
  const pressScale = useSharedValue(1)
  const progress = useSharedValue(isChecked ? 1 : 0)
  const wasChecked = useRef(isChecked)
  const color = disabled ? colors.Gray(3) : colors.SecondaryFill

  // A box that appears has nothing to animate, and a long workout shows a hundred at once.
  useEffect(() => {
    if (wasChecked.current === isChecked) return
    wasChecked.current = isChecked
    progress.set(withSpring(isChecked ? 1 : 0, SPRING))
  }, [isChecked, progress])

  function press() {
    if (!onPress) return
    onPress(!isChecked)
    HapticFeedback.TriggerIos('impactHeavy')
    BackgroundTimer.setTimeout(() => HapticFeedback.TriggerIos('impactHeavy'), SECOND_TAP)
  }

  const pressed = useAnimatedStyle(() => ({ transform: [{ scale: pressScale.get() }] }))
  // The colour closes in from the edges as the hole in its middle shrinks.
  const closing = useAnimatedStyle(() => ({ transform: [{ scale: 1 - progress.get() }] }))
  const appearing = useAnimatedStyle(() => {
    const size = interpolate(progress.get(), [0, 0.9, 1], [0, 1, CHECK_SIZE])
    return { transform: [{ scale: size / CHECK_SIZE }] }
  })

  return (
    <Touchable
      role="checkbox"
      aria-checked={isChecked}
      aria-label={`${t('common.button.done')} ${sequence ?? ''}`.trim()}
      {...(isWeb && AT_ONCE)}
      {...rest}
      style={[styles.target, style]}
      disabled={disabled}
      onPress={press}
      onPressIn={() => pressScale.set(withSpring(0.9, SPRING))}
      onPressOut={() => pressScale.set(withSpring(1, SPRING))}
    >
      <Animated.View style={[styles.box, { borderColor: color, backgroundColor: color }, pressed]}>
        <View style={styles.inside}>
          <Animated.View style={[styles.hole, closing]} />
        </View>
        <Animated.View style={[styles.check, appearing]}>
          <Icon
            type="Foundation"
            name="check"
            size={CHECK_SIZE}
            color={disabled ? colors.Gray(1) : colors.Appearance}
            style={styles.unmirrored}
          />
        </Animated.View>
        {sequence !== undefined && (
          <View style={styles.badge}>
            <Text size={10} weight="600" color="secondary" tabular style={styles.label}>
              {sequence}
            </Text>
          </View>
        )}
      </Animated.View>
    </Touchable>
  )
}

const sheet = createStyleSheet((colors) => ({
  // Room of its own: margins for the touch would overlap those of the sets above and below.
  target: { minWidth: 44, minHeight: 44, alignItems: 'center', justifyContent: 'center' },
  box: {
    width: 28,
    height: 26,
    borderRadius: Radius.Small,
    borderWidth: 1,
    justifyContent: 'center',
  },
  inside: {
    ...StyleSheet.absoluteFill,
    borderRadius: Radius.Small - 1,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
  },
  hole: { width: 40, height: 40, borderRadius: Radius.Full, backgroundColor: colors.Gray(5) },
  check: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  // A check mark reads the same in every direction.
  unmirrored: { transform: [] },
  badge: {
    alignSelf: 'flex-start',
    top: -10,
    end: 5,
    minWidth: 13,
    minHeight: 12,
    paddingHorizontal: 2,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: Radius.Full,
    borderColor: colors.SecondaryFill,
    backgroundColor: colors.Gray(5),
  },
  label: { marginVertical: -2 },
}))
