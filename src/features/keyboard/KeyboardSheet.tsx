import {
  type ComponentRef,
  type PropsWithChildren,
  type ReactNode,
  type Ref,
  useEffect,
  useState,
} from 'react'
import { StyleSheet, useWindowDimensions, View, type ViewProps } from 'react-native'
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated'
import { isIOS } from '#/platform/flags'
import { BlurViewIos, Colors, curve, Mixins, readableWidth, useTheme } from '#/ui'
import { CLIPPED } from '#/ui/components/clipped'
import {
  REST_TIMER_GAP,
  useHeaderAndSet,
  useKeyboardClearance,
  useKeyboardMeasures,
} from './measures'

interface Props {
  isOpen: boolean
  /** Darkens the screen behind the keyboard and keeps taps from it. */
  isDimming: boolean
  /** Rides on the sheet in a strip of its own, and stays in sight when that is closed. */
  handle?: ReactNode
  /** These two are about the area that the sheet moves in. */
  ref: Ref<ComponentRef<typeof View>>
  onLayout: () => void
}

const CHANGE = { duration: 220, easing: curve }
/** A few points only: a quick thumb that knows its key presses it while the keyboard appears. */
const RISE = 16

export function KeyboardSheet(props: PropsWithChildren<Props>) {
  const { isOpen, isDimming, handle, ref, onLayout, children } = props
  const { colors } = useTheme()
  const { height, inset, scale } = useKeyboardMeasures()
  // On a phone that lies on its side, the handle would cover the one set above the keys.
  const rides = useWindowDimensions().height >= useKeyboardClearance() + useHeaderAndSet()
  const progress = useSharedValue(0)
  const [hasLeft, setHasLeft] = useState(true)
  if (isOpen && hasLeft) setHasLeft(false)

  useEffect(() => {
    progress.set(withTiming(isOpen ? 1 : 0, CHANGE))
    if (isOpen) return
    const timeout = setTimeout(() => setHasLeft(true), CHANGE.duration)
    return () => clearTimeout(timeout)
  }, [isOpen, progress])

  const appearing = useAnimatedStyle(() => ({
    opacity: progress.get(),
    transform: [{ translateY: (1 - progress.get()) * RISE }],
  }))
  const riding = useAnimatedStyle(() => ({
    transform: [{ translateY: rides ? -progress.get() * (height - inset) : 0 }],
  }))
  const dimming = useAnimatedStyle(() => ({
    opacity: withTiming(isDimming ? 1 : 0, { duration: isDimming ? 400 : 200 }),
  }))

  const edge = [styles.edge, { borderColor: colors.Border }]
  return (
    <View ref={ref} style={styles.area} onLayout={onLayout}>
      {handle && (
        <Animated.View style={[styles.strip, { paddingBottom: inset + REST_TIMER_GAP }, riding]}>
          <KeyboardSheetBackground style={edge} />
          {handle}
        </Animated.View>
      )}
      <Animated.View
        testID="workout-keyboard-dimming"
        style={[styles.dim, isDimming ? styles.blocking : styles.passing, dimming]}
      />
      <Animated.View
        testID="workout-keyboard"
        style={[
          styles.sheet,
          { height },
          isOpen ? styles.blocking : styles.passing,
          hasLeft && styles.gone,
          appearing,
        ]}
      >
        <KeyboardSheetBackground style={!(handle && rides) && edge} />
        <View style={readableWidth}>
          <View style={[styles.keys, { width: `${100 / scale}%`, transform: [{ scale }] }]}>
            {children}
          </View>
        </View>
      </Animated.View>
    </View>
  )
}

/** Fills its parent. */
export function KeyboardSheetBackground({ style }: Pick<ViewProps, 'style'>) {
  const { colors } = useTheme()
  return (
    <BlurViewIos
      blurType={colors.SheetBlurType}
      disabled={!isIOS || !colors.TransparentHeader}
      style={[StyleSheet.absoluteFill, style]}
      viewStyle={{ backgroundColor: colors.Keyboard.Background }}
    />
  )
}

const styles = StyleSheet.create({
  area: {
    position: 'absolute',
    inset: 0,
    zIndex: 100,
    pointerEvents: 'box-none',
    ...CLIPPED,
  },
  strip: {
    position: 'absolute',
    start: 0,
    end: 0,
    bottom: 0,
    alignItems: 'center',
    paddingTop: REST_TIMER_GAP,
  },
  dim: { position: 'absolute', inset: 0, backgroundColor: Colors.setOpacity(Colors.BLACK, 0.4) },
  blocking: { pointerEvents: 'auto' },
  passing: { pointerEvents: 'none' },
  sheet: { position: 'absolute', start: 0, end: 0, bottom: 0 },
  keys: { alignSelf: 'center', transformOrigin: 'top' },
  // Out of reach of Tab and screen readers, but ready: the first tap has nothing to build.
  gone: { display: 'none' },
  edge: { borderTopWidth: Mixins.BORDER_WIDTH },
})
