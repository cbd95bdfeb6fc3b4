import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import Animated from 'react-native-reanimated'
import { useLocalize } from '#/localization/LocalizationContext'
import { isWeb } from '#/platform/flags'
import { BackgroundTimer } from '#/services/backgroundTimer'
import { HapticFeedback } from '#/services/haptics'
import { Icon } from '../icons/Icon'
import { Radius } from '../layout/radius'
import { CAP_HEIGHT, UNLAYERED } from '../layout/unlayered'
import { Text } from '../text/Text'
import { createStyleSheet, useStyles } from '../theme/styleSheets'
import { useTheme } from '../theme/ThemeContext'
import { CheckboxTarget } from './CheckboxTarget'
import type { TargetProps } from './targetProps'

interface Props extends Pick<TargetProps, 'disabled' | 'style'> {
  isChecked: boolean
  /** Gets the new value; the box follows once `isChecked` says so. */
  onPress?: (isChecked: boolean) => void
  /** What the badge says: the number or the letter of the set. */
  sequence?: string | number
  /** What a screen reader calls the set. */
  name?: string
}

const CHECK_SIZE = 18
const SECOND_TAP = 200
// A browser runs the transitions of a plain view.
const Scaling = isWeb ? View : Animated.View

/**
 * Marks a set as done. Only transforms are animated, and as transitions: a browser runs those
 * without going over the whole workout in every frame.
 */
export function MagicCheckbox(props: Props) {
  const { isChecked, onPress, sequence, name = sequence, disabled, style } = props
  const { t } = useLocalize()
  const { colors } = useTheme()
  const styles = useStyles(themed)
  const color = disabled ? colors.Gray(3) : colors.SecondaryFill

  function press() {
    if (!onPress) return
    onPress(!isChecked)
    HapticFeedback.TriggerIos('impactHeavy')
    BackgroundTimer.setTimeout(() => HapticFeedback.TriggerIos('impactHeavy'), SECOND_TAP)
  }

  return (
    <CheckboxTarget
      aria-checked={isChecked}
      aria-label={`${t('common.button.done')} ${name ?? ''}`.trim()}
      style={[styles.target, style]}
      disabled={disabled}
      onPress={press}
    >
      <View style={[styles.box, { borderColor: color, backgroundColor: color }]}>
        {/* The colour closes in from the edges as the hole in its middle shrinks. */}
        <Scaling style={[styles.hole, motion.scaling, isChecked && motion.gone]} />
        <Scaling style={[styles.check, motion.scaling, !isChecked && motion.gone]}>
          <Check color={disabled ? colors.Gray(1) : colors.Appearance} />
        </Scaling>
        {sequence !== undefined && <Badge sequence={sequence} />}
      </View>
    </CheckboxTarget>
  )
}

// A tick draws neither of them anew.
const Check = memo(function Check({ color }: { color: string }) {
  const { unmirrored } = useStyles(themed)
  return <Icon type="Foundation" name="check" size={CHECK_SIZE} color={color} style={unmirrored} />
})

const Badge = memo(function Badge({ sequence }: Required<Pick<Props, 'sequence'>>) {
  const styles = useStyles(themed)
  return (
    <View style={styles.badge}>
      <Text
        size={10}
        weight="600"
        color="secondary"
        tabular
        allowFontScaling={false}
        style={styles.label}
      >
        {sequence}
      </Text>
    </View>
  )
})

const scaling: object = {
  transitionProperty: 'transform',
  transitionDuration: '160ms',
  transitionTimingFunction: 'ease-out',
}

const motion = StyleSheet.create({
  scaling,
  gone: { transform: [{ scale: 0 }] },
})

const themed = createStyleSheet((colors) => ({
  // Room of its own: margins for the touch would overlap those of the sets above and below.
  target: {
    ...UNLAYERED,
    minWidth: 44,
    minHeight: 44,
    alignItems: 'center',
    justifyContent: 'center',
  },
  box: {
    // Without a transform at rest, the pressed look would have the row laid out anew (Chromium 156).
    transform: [{ scale: 1 }],
    width: 28,
    height: 26,
    borderRadius: Radius.Small,
    borderWidth: 1,
    justifyContent: 'center',
  },
  hole: {
    ...StyleSheet.absoluteFill,
    borderRadius: Radius.Small - 1,
    backgroundColor: colors.Gray(5),
  },
  check: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  // A check mark reads the same in every direction.
  unmirrored: { ...UNLAYERED, transform: [] },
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
  label: { ...UNLAYERED, ...CAP_HEIGHT, marginVertical: -2 },
}))
