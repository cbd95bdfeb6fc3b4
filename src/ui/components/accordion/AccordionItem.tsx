import type { PropsWithChildren } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import Animated, {
  type DerivedValue,
  useAnimatedStyle,
  useDerivedValue,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated'
import { isWeb } from '#/platform/flags'
import { CLIPPED } from '../clipped'

interface Props {
  isExpanded: DerivedValue<boolean>
  duration?: number
  style?: StyleProp<ViewStyle>
}

/** Grows to the height of its content and folds away again. */
export function AccordionItem(props: PropsWithChildren<Props>) {
  const { isExpanded, duration = 400, style, children } = props
  const contentHeight = useSharedValue(0)
  const height = useDerivedValue(() =>
    withTiming(isExpanded.get() ? contentHeight.get() : 0, { duration }),
  )
  const folding = useAnimatedStyle(() => ({
    height: height.get(),
    // The Tab key must not find what is folded away.
    ...(isWeb && { visibility: height.get() > 0 ? 'inherit' : 'hidden' }),
  }))
  return (
    <Animated.View style={[styles.outer, folding, style]}>
      <View
        style={styles.content}
        onLayout={({ nativeEvent: { layout } }) => {
          // As another screen covers this one, a browser tells a size of 0 (Chromium 156).
          if (layout.width > 0) contentHeight.set(Math.round(layout.height))
        }}
      >
        {children}
      </View>
    </Animated.View>
  )
}

const styles = StyleSheet.create({
  outer: { width: '100%', ...CLIPPED },
  content: { position: 'absolute', width: '100%' },
})
