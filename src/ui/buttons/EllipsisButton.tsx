/*
 * Draws three dots as a button with a translated label and leaves the action to `onPress`.
 */
import type { StyleProp, ViewStyle } from 'react-native'
import { useLocalize } from '#/localization/LocalizationContext'
import type { IconProps } from '../icons/Icon'
import { ThemedIcon } from '../icons/ThemedIcon'
import { Radius } from '../layout/radius'
import { FOCUS_RING_OUTSIDE, ThemedTouchable } from './ThemedTouchable'

/**
 * The glyph is not the caller's to choose. `onPress` and `disabled` are declared anew because they
 * go to the touchable, not to the icon.
 */
interface Props extends Partial<Omit<IconProps, 'type' | 'name' | 'onPress' | 'disabled'>> {
  onPress?: () => void
  disabled?: boolean
  circular?: boolean
  containerStyle?: StyleProp<ViewStyle>
}

/** Opens what more there is to do. */
export function EllipsisButton(props: Props) {
  // `icon` is spread last on either glyph: a `size` replaces the 25 on which the touch margin
  // counts (25 + 2 * 10 = 45), and a `style` replaces the small shift of the circular one instead
  // of adding to it.
  const { onPress, disabled, circular, containerStyle, ...icon } = props
  const { t } = useLocalize()
  return (
    <ThemedTouchable
      aria-label={t('common.more_options')}
      iosVariant="opacity"
      hitSlop={TOUCH_MARGIN}
      onPress={onPress}
      disabled={disabled}
      style={[FOCUS_RING_OUTSIDE, { borderRadius: Radius.Full }, containerStyle]}
    >
      {circular ? (
        <ThemedIcon
          name="ellipsis-horizontal-circle"
          size={25}
          style={{ end: -1, top: -1 }}
          {...icon}
        />
      ) : (
        <ThemedIcon type="MaterialCommunityIcons" name="dots-horizontal" size={25} {...icon} />
      )}
    </ThemedTouchable>
  )
}

/** Brings the icon to 44 points. */
const TOUCH_MARGIN = 10
