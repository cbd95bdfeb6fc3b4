import { StyleSheet, View } from 'react-native'
import { GestureDetector, useTapGesture } from 'react-native-gesture-handler'
import Animated, { useAnimatedStyle, useSharedValue } from 'react-native-reanimated'
import { scheduleOnRN } from 'react-native-worklets'
import { isAndroid } from '#/platform/flags'
import { Radius } from '#/ui'
import { isSecondHalf } from '../secondPress'
import { type KeyProps, keyboardStyles, useKeyFace } from './keyStyles'

/** A tired thumb may rest on a key for a while. */
const LONGEST_TAP = 10_000

/** A key. It lights up under the finger without waiting for the logic thread. */
export function KeyGesture(props: KeyProps) {
  const { label, onPress, disabled, isSelected, testID, children } = props
  const { face, pressedColor } = useKeyFace(props)
  const isPressed = useSharedValue(false)
  const lit = useAnimatedStyle(() => ({ opacity: isPressed.get() ? 1 : 0 }))

  function press(pageX: number, pageY: number) {
    if (!isSecondHalf({ pageX, pageY })) onPress()
  }

  const tap = useTapGesture({
    testID,
    enabled: !disabled,
    maxDuration: LONGEST_TAP,
    onBegin: () => {
      'worklet'
      isPressed.set(true)
    },
    onActivate: ({ absoluteX, absoluteY }) => {
      'worklet'
      scheduleOnRN(press, absoluteX, absoluteY)
    },
    onFinalize: () => {
      'worklet'
      isPressed.set(false)
    },
  })

  return (
    <GestureDetector gesture={tap}>
      <View
        accessible
        accessibilityRole="keyboardkey"
        aria-label={label}
        aria-disabled={disabled}
        aria-selected={isSelected}
        onAccessibilityTap={disabled ? undefined : onPress}
        // Android's way for screen readers and switch devices. No touch makes a click there (React Native 0.88).
        {...(isAndroid && !disabled && { focusable: true, onClick: () => onPress() })}
        testID={testID}
        style={keyboardStyles.slot}
      >
        <View style={face}>
          <Animated.View style={[styles.light, { backgroundColor: pressedColor }, lit]} />
          {children}
        </View>
      </View>
    </GestureDetector>
  )
}

const styles = StyleSheet.create({
  light: { position: 'absolute', inset: 0, borderRadius: Radius.Small },
})
