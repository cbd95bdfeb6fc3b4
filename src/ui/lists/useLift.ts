import { useAnimatedStyle, useDerivedValue, withTiming } from 'react-native-reanimated'

/** A dragged row grows a little, and throws a shadow as wide as `blur`. */
export function useLift(isActive: boolean, blur: number) {
  const lift = useDerivedValue(() => withTiming(isActive ? 1 : 0, { duration: 200 }))
  return useAnimatedStyle(() => ({
    boxShadow: `0 0 ${blur * lift.get()}px rgba(0, 0, 0, ${(lift.get() / 2).toFixed(2)})`,
    transform: [{ scale: 1 + 0.04 * lift.get() }],
  }))
}
