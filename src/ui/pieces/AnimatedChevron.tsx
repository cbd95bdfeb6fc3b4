/*
 * Draws a chevron that follows `expanded` with a half turn.
 */
import { useEffect } from 'react'
import { StyleSheet } from 'react-native'
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated'
import { Icon } from '../icons/Icon'
import * as Colors from '../theme/colors'

/** Turns upwards when its section opens. */
export function AnimatedChevron({ expanded }: { expanded: boolean }) {
  // Begins closed even if `expanded` is true at first, so such a chevron turns once after
  // mounting.
  const progress = useSharedValue(0)
  // A change midway starts from the angle reached by then, without a jump.
  useEffect(() => progress.set(withTiming(expanded ? 1 : 0)), [expanded, progress])
  // Halfway, at 0.5, it stands at 90 degrees.
  const turned = useAnimatedStyle(() => ({ transform: [{ rotate: `${progress.get() * 180}deg` }] }))
  return (
    <Animated.View style={[styles.chevron, turned]}>
      <Icon
        type="MaterialCommunityIcons"
        name="chevron-down"
        size={22}
        color={Colors.GRAY_LIGHT_5}
      />
    </Animated.View>
  )
}

const styles = StyleSheet.create({
  chevron: { alignSelf: 'flex-start' },
})
