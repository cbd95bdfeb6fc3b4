/*
 * Rotates a chevron by a quarter turn when `isExpanded` flips. The animated style reads the shared
 * value itself, so the turn needs no new render of the component.
 */
import Animated, { type DerivedValue, useAnimatedStyle, withTiming } from 'react-native-reanimated'
import { Icon } from '../../icons/Icon'
import { useTheme } from '../../theme/ThemeContext'

interface Props {
  isExpanded: DerivedValue<boolean>
  duration: number
}

export function AccordionChevron({ isExpanded, duration }: Props) {
  const { colors } = useTheme()
  const turning = useAnimatedStyle(() => ({
    transform: [{ rotate: withTiming(isExpanded.get() ? '90deg' : '0deg', { duration }) }],
  }))
  return (
    <Animated.View style={turning}>
      <Icon name="chevron-down" size={20} color={colors.Gray(1)} />
    </Animated.View>
  )
}
