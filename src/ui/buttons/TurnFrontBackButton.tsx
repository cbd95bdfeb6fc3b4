/*
 * Draws a round icon button that gives haptic feedback and then calls `onPress`, if there is one.
 * The caller's `style` comes last and wins.
 */
import type { StyleProp, ViewStyle } from 'react-native'
import { useLocalize } from '#/localization/LocalizationContext'
import { HapticFeedback } from '#/services/haptics'
import { ThemedIcon } from '../icons/ThemedIcon'
import { Radius } from '../layout/radius'
import { useTheme } from '../theme/ThemeContext'
import { OpacityTouchable } from './OpacityTouchable'

interface Props {
  onPress?: () => void
  style?: StyleProp<ViewStyle>
  size?: number
}

/** Turns a muscle figure round. */
export function TurnFrontBackButton({ onPress, style, size = 30 }: Props) {
  const { t } = useLocalize()
  const { colors } = useTheme()
  function press() {
    HapticFeedback.Trigger('impactMedium')
    onPress?.()
  }
  // `hitSlop` fills the button up to 44: a size of 30 gives 30 + 2 × 6 + 2 × 1, a size of 20 gives
  // 20 + 2 × 6 + 2 × 6. From 32 on it is 0.
  return (
    <OpacityTouchable
      testID="turn-visualization"
      aria-label={t('visualization.turn')}
      onPress={press}
      hitSlop={Math.max(0, 16 - size / 2)}
      style={[{ backgroundColor: colors.Gray(5), padding: 6, borderRadius: Radius.Full }, style]}
    >
      <ThemedIcon type="MaterialCommunityIcons" name="rotate-360" size={size} color={colors.Font} />
    </OpacityTouchable>
  )
}
