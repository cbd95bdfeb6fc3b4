import { getDefaultHeaderHeight } from '@react-navigation/elements'
import { useEffect, useRef } from 'react'
import { AccessibilityInfo, Pressable, StyleSheet, useWindowDimensions, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { isIOS, isWeb } from '#/platform/flags'
import type { ToastOptions } from '#/services/feedback/toast'
import { TopWindow } from '../../components/portal/TopWindow'
import { Radius } from '../../layout/radius'
import { AnimatedContainer } from './AnimatedContainer'
import { ToastContent } from './ToastContent'

interface Props {
  isVisible: boolean
  /** None while there is nothing to draw. */
  options: ToastOptions | undefined
  onHidePress: () => void
}

/** The toast's card. */
export function ToastWrapper({ isVisible, options, onHidePress }: Props) {
  const { top } = useSafeAreaInsets()
  const header = getDefaultHeaderHeight(useWindowDimensions(), false, top)
  const isDragged = useRef(false)

  useEffect(() => {
    // In a browser the live region speaks for itself.
    if (isWeb || !options) return
    const texts = [options.text, options.description].filter(Boolean)
    AccessibilityInfo.announceForAccessibility(texts.join('. '))
  }, [options])

  // A browser ends a drag with a click on what is dragged, before the next timer (Chromium 156).
  const trackDrag = (isOn: boolean) => {
    setTimeout(() => {
      isDragged.current = isOn
    })
  }
  const press = (action?: () => void) => {
    if (!isDragged.current) action?.()
  }
  // One that stays would otherwise cover the header until somebody thinks of throwing it out.
  const onPress = options?.onPress ?? (options?.autoHide === false ? onHidePress : undefined)
  // VoiceOver goes to what it finds in a new window, and loses its place (test: "a toast leaves VoiceOver").
  const isOnlySaid = isIOS && !onPress && !options?.primaryAction

  return (
    <View aria-live={isWeb ? 'polite' : undefined} style={styles.region}>
      {options && (
        <TopWindow>
          <AnimatedContainer
            isVisible={isVisible}
            topOffset={options.topOffset ?? (options.isBelowHeader ? header : top)}
            onHide={onHidePress}
            onDrag={trackDrag}
          >
            <Pressable
              testID="toastTouchableContainer"
              // VoiceOver would not reach the link in it.
              accessible={!options.primaryAction && !isOnlySaid}
              aria-hidden={isOnlySaid}
              role={options.onPress && 'button'}
              onPress={() => press(onPress)}
              style={styles.card}
            >
              <ToastContent
                {...options}
                onAction={() =>
                  press(() => {
                    options.primaryAction?.onPress()
                    onHidePress()
                  })
                }
              />
            </Pressable>
          </AnimatedContainer>
        </TopWindow>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  // Always there, or screen readers would miss what enters it.
  region: { position: 'absolute', inset: 0, pointerEvents: 'box-none' },
  card: {
    marginTop: 6,
    marginHorizontal: 10,
    borderRadius: Radius.Large,
    boxShadow: '0 0 40px rgba(0, 0, 0, 0.35)',
  },
})
