import { StyleSheet } from 'react-native'
import Animated from 'react-native-reanimated'
import { useLocalize } from '#/localization/LocalizationContext'
import { Radius, ThemedIcon, ThemedTouchable } from '#/ui'

/** Lights up when there is something to send. */
export function MessageSendButton({ onPress, disabled }: { onPress(): void; disabled: boolean }) {
  const { t } = useLocalize()
  return (
    <ThemedTouchable
      iosVariant="opacity"
      aria-label={t('common.button.send')}
      disabled={disabled}
      onPress={onPress}
      style={[styles.button, disabled && styles.disabled]}
    >
      <ThemedIcon inactive name="send" size={SEND_ICON_SIZE} />
      <Animated.View style={[styles.light, FADING, { opacity: disabled ? 0 : 1 }]}>
        <ThemedIcon name="send" size={SEND_ICON_SIZE} />
      </Animated.View>
    </ThemedTouchable>
  )
}

const SEND_ICON_SIZE = 24
const FADING = { transitionProperty: 'opacity', transitionDuration: 300 } as const

const styles = StyleSheet.create({
  button: {
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: Radius.Full,
  },
  // Browsers tell nobody of a click on a disabled button, only of one on what lies behind (Chromium 156).
  disabled: { pointerEvents: 'none' },
  light: { position: 'absolute' },
})
