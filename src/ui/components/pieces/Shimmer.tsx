import NativeMaskedView from '@react-native-masked-view/masked-view'
import { LinearGradient } from 'expo-linear-gradient'
import { type ComponentType, type ReactElement, useEffect } from 'react'
import { StyleSheet, View, type ViewProps } from 'react-native'
import Animated, {
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withRepeat,
  withSequence,
  withTiming,
} from 'react-native-reanimated'
import { ScreenWidth } from '#/platform/flags'
import { setOpacity } from '../../theme/colorMath'

// The types of @react-native-masked-view/masked-view 0.3 need a class that React Native no longer has.
const MaskedView = NativeMaskedView as unknown as ComponentType<
  ViewProps & { maskElement: ReactElement }
>

export interface ShimmerProps {
  color: string
  shinyColor: string
  children: ReactElement
}

export function Shimmer({ color, shinyColor, children }: ShimmerProps) {
  const shift = useSharedValue(-ScreenWidth)
  const clear = setOpacity(shinyColor, 0)

  useEffect(() => {
    const sweep = withTiming(ScreenWidth, { duration: 2000 })
    const rest = withDelay(2000, withTiming(-ScreenWidth, { duration: 0 }))
    shift.set(withRepeat(withSequence(sweep, rest), -1))
  }, [shift])

  const sweeping = useAnimatedStyle(() => ({ transform: [{ translateX: shift.get() }] }))

  return (
    <MaskedView maskElement={children} style={styles.view}>
      <View style={{ flexGrow: 1, backgroundColor: color }}>
        {/* A mask has no size of its own and says nothing to a screen reader. */}
        <View style={styles.unseen}>{children}</View>
      </View>
      <Animated.View style={[StyleSheet.absoluteFill, styles.band, sweeping]}>
        <LinearGradient
          colors={[clear, shinyColor, clear]}
          start={{ x: 0, y: 0.5 }}
          end={{ x: 1, y: 0.5 }}
          style={StyleSheet.absoluteFill}
        />
      </Animated.View>
    </MaskedView>
  )
}

const styles = StyleSheet.create({
  view: { flexGrow: 1 },
  // iOS gives no touch to what is fainter than 0.01, and rounds 0.01 down (React Native 0.88).
  unseen: { opacity: 0.02 },
  band: { pointerEvents: 'none' },
})
