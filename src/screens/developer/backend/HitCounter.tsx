/*
 * Draws a number as a row of rolling digit wheels behind a shaded glass. HitCounter splits the
 * number into digits and gives each one a wheel, which slides a column of 0 to 9 behind a window
 * one digit high. A changed digit reaches its wheel as a prop, waits, and then rolls.
 */
import { LinearGradient } from 'expo-linear-gradient'
import { useEffect } from 'react'
import { StyleSheet, View } from 'react-native'
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated'
import { LeftToRight } from '#/features/pickers/LeftToRight'
import { Colors, Text } from '#/ui'
import { range } from '#/utils/lists'

const { BLACK, WHITE, GRAY_LIGHT_3, setOpacity } = Colors
/**
 * Height of the window and of each digit in the column, so moving by one HEIGHT moves by exactly
 * one digit.
 */
const HEIGHT = 50
const ROLL_DELAY = 1000
const GLASS = [
  setOpacity(WHITE, 0.2),
  setOpacity(WHITE, 0.4),
  setOpacity(BLACK, 0.5),
  setOpacity(BLACK, 0.3),
  setOpacity(GRAY_LIGHT_3, 0.2),
] as const
const CLEAR = setOpacity(BLACK, 0)

/** An odometer of at least `length` digits. */
export function HitCounter({ counter, length }: { counter: number; length: number }) {
  // Each character becomes a wheel, so the counter has to be a whole number from zero up. 42 at
  // length 6 gives 000042; a longer number is not cut.
  const digits = [...String(counter).padStart(length, '0')]
  // Places count from the right, so the units are always 1. When 999 becomes 1000 at length 3,
  // wheels 3 to 1 keep their keys and roll on, and only place 4 is mounted anew.
  const wheels = digits.map((digit, index) => ({ place: digits.length - index, hit: +digit }))
  return (
    <LeftToRight accessible role="img" aria-label={String(counter)} style={styles.counter}>
      {wheels.map(({ place, hit }) => (
        <HitScrollNumber key={place} hit={hit} />
      ))}
    </LeftToRight>
  )
}

function HitScrollNumber({ hit }: { hit: number }) {
  // Starts at the first digit, so a newly mounted wheel shows it without rolling.
  const shown = useSharedValue(hit)
  // A digit of 7 moves the column up by 350. Values between digits occur while it rolls.
  const rolling = useAnimatedStyle(() => ({ transform: [{ translateY: -HEIGHT * shown.get() }] }))

  useEffect(() => {
    // A digit that changes again within the delay cancels this timer, so the wheel rolls only to
    // the newest one.
    const wait = setTimeout(() => shown.set(withTiming(hit, { duration: 500 })), ROLL_DELAY)
    return () => clearTimeout(wait)
  }, [hit, shown])

  return (
    <View aria-hidden style={styles.frame}>
      <View style={styles.window}>
        <Animated.View style={rolling}>
          {range(10).map((digit) => (
            <Text key={digit} size={40} weight="bold" allowFontScaling={false} style={styles.digit}>
              {digit}
            </Text>
          ))}
        </Animated.View>
        <LinearGradient colors={GLASS} style={StyleSheet.absoluteFill} />
        <LinearGradient colors={[BLACK, CLEAR]} style={[styles.band, { top: 0 }]} />
        <LinearGradient colors={[CLEAR, BLACK]} style={[styles.band, { bottom: 0 }]} />
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  counter: { flexDirection: 'row' },
  frame: { marginHorizontal: 3.5, borderWidth: 1, borderColor: Colors.GRAY_DARK_3 },
  window: {
    width: 34,
    height: HEIGHT,
    overflow: 'hidden',
    borderStartWidth: 1,
    borderEndWidth: 1,
    borderColor: BLACK,
  },
  digit: { height: HEIGHT, lineHeight: HEIGHT, textAlign: 'center', color: WHITE },
  band: { position: 'absolute', start: 0, end: 0, height: 10 },
})
