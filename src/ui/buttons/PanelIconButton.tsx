/*
 * Wraps an icon in a touchable that gives haptic feedback before it runs the caller's action.
 * Disabling it also greys the icon.
 */
import { StyleSheet } from 'react-native'
import { HapticFeedback } from '#/services/haptics'
import type { IconSpec } from '../icons/Icon'
import { ThemedIcon } from '../icons/ThemedIcon'
import { Radius } from '../layout/radius'
import { ThemedTouchable } from './ThemedTouchable'

interface Props {
  icon: IconSpec
  'aria-label': string
  onPress?: () => void
  disabled?: boolean
  testID?: string
}

export function PanelIconButton({ icon, onPress, ...rest }: Props) {
  function press() {
    HapticFeedback.TriggerIos('keyboardTap')
    onPress?.()
  }
  return (
    <ThemedTouchable
      {...rest}
      iosVariant="opacity"
      hitSlop={TOUCH_MARGIN}
      onPress={press}
      style={styles.touchable}
    >
      <ThemedIcon secondary size={24} {...icon} inactive={rest.disabled} />
    </ThemedTouchable>
  )
}

/**
 * Adds up to a target of 44 by 44 around an icon of 24: 24 + 2 × 5 + 2 × 5 across, 24 + 2 × 8 + 2
 * × 2 down.
 */
const TOUCH_MARGIN = { top: 2, bottom: 2, left: 5, right: 5 }

const styles = StyleSheet.create({
  touchable: {
    paddingVertical: 8,
    paddingHorizontal: 5,
    marginEnd: 10,
    borderRadius: Radius.Small,
  },
})
