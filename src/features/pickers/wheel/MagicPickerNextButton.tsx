/*
 * Draws a round button whose arrow gives way to a spinner while isLoading is set. Loading also
 * sets aria-busy, but onPress is passed on in either state, so the caller decides what a press
 * does in the meantime.
 */
import { StyleSheet } from 'react-native'
import { useLocalize } from '#/localization/LocalizationContext'
import { Icon, icons, Radius, Spinner, useTheme } from '#/ui'
import { Touchable } from '#/ui/buttons/Touchable'

interface Props {
  onPress: () => void
  /**
   * The diameter in points. The arrow takes three quarters of it, 30 of the default 40.
   */
  size?: number
  isLoading?: boolean
}

/** The accessory of a wheel that answers a question. */
export function MagicPickerNextButton({ onPress, size = 40, isLoading }: Props) {
  const { t } = useLocalize()
  const { colors } = useTheme()
  return (
    <Touchable
      aria-label={t('common.button.next')}
      aria-busy={isLoading}
      onPress={onPress}
      hitSlop={2}
      style={[styles.button, { width: size, height: size, backgroundColor: colors.Font }]}
      pressedStyle={styles.pressed}
    >
      {isLoading ? (
        <Spinner size="small" color={colors.FontReverse} />
      ) : (
        <Icon {...icons.arrowRight} size={0.75 * size} color={colors.FontReverse} />
      )}
    </Touchable>
  )
}

const styles = StyleSheet.create({
  button: { borderRadius: Radius.Full, alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.6 },
})
