/*
 * Draws the button that adds a set, in the secondary accent for a superset. What a press does is
 * left to the caller.
 */
import { StyleSheet } from 'react-native'
import { keyboardCommands } from '#/features/keyboard/bus'
import { useLocalize } from '#/localization/LocalizationContext'
import { icons, Text, ThemedIcon } from '#/ui'
import { OpacityTouchable } from '#/ui/buttons/OpacityTouchable'
import { PANEL_MARGIN, weRowStyles } from './cellStyles'

interface Props {
  isSuperset?: boolean
  disabled?: boolean
  /** Without it the button opens the menu around it. */
  onPress?: () => void
}

export function AddSetButton({ isSuperset, disabled, onPress }: Props) {
  const { t } = useLocalize()
  // Counts only while the button is enabled; a disabled one is 'inactive' in either case.
  const accent = isSuperset ? 'secondary' : 'primary'
  // A given `onPress` goes through `keyboardCommands.follow` instead of being called directly.
  // Without one the prop stays undefined, as a wrapper made regardless would be a handler of its
  // own.
  return (
    <OpacityTouchable
      testID="add-set-button"
      aria-label={t('workout_set.add_set')}
      disabled={disabled}
      yieldsToGestures
      onPress={onPress && (() => keyboardCommands.follow(onPress))}
      style={styles.button}
    >
      <ThemedIcon {...icons.plus} size={20} secondary={isSuperset} inactive={disabled} />
      <Text color={disabled ? 'inactive' : accent} style={weRowStyles.addSetButton}>
        {t('workout_set.add_set')}
      </Text>
    </OpacityTouchable>
  )
}

/**
 * The negative `outlineOffset` draws the focus outline inside the button's edge.
 */
const styles = StyleSheet.create({
  // It takes the whole bar, so that the thumb of either hand finds it.
  button: {
    flexGrow: 1,
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: PANEL_MARGIN,
    outlineOffset: -2,
  },
})
