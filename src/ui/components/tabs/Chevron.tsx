import { Pressable, StyleSheet } from 'react-native'
import Animated, { clamp, type SharedValue, useAnimatedStyle } from 'react-native-reanimated'
import { Icon } from '../../icons/Icon'
import { icons } from '../../icons/icons'
import { BlurViewIos } from '../../images/BlurViewIos'
import { useTheme } from '../../theme/ThemeContext'
import { CHEVRON_BEGIN_OFFSET, CHEVRON_WEIGHT } from './measures'

interface Props {
  edge: 'start' | 'end'
  scrollAmount: SharedValue<number>
  maxScrollX: number
  onPress: () => void
}

/**
 * Scrolls a strip to one of its ends, and slides away as that end comes near. Keyboards and screen
 * readers have no use for it: they go from tab to tab.
 */
export function Chevron({ edge, scrollAmount, maxScrollX, onPress }: Props) {
  const { colors } = useTheme()
  // A strip that scrolls only a little would never show it whole.
  const slideLength = Math.min(CHEVRON_BEGIN_OFFSET, maxScrollX)
  const sliding = useAnimatedStyle(() => {
    const left = edge === 'start' ? scrollAmount.get() : maxScrollX - scrollAmount.get()
    const inset = CHEVRON_WEIGHT * (clamp(left / slideLength, 0, 1) - 1)
    return { width: CHEVRON_WEIGHT + inset }
  })
  return (
    <Animated.View style={[styles.chevron, styles[edge], sliding]}>
      <Pressable
        aria-hidden
        tabIndex={-1}
        testID={`tabs-${edge}`}
        style={styles.button}
        onPress={onPress}
      >
        <BlurViewIos
          blurType={colors.isDark ? 'chromeMaterialDark' : 'chromeMaterialLight'}
          style={styles.content}
          viewStyle={{ backgroundColor: colors.BackgroundSecondary }}
        >
          <Icon
            {...(edge === 'start' ? icons.arrowLeft : icons.arrowRight)}
            size={26}
            color={colors.Primary}
          />
        </BlurViewIos>
      </Pressable>
    </Animated.View>
  )
}

const styles = StyleSheet.create({
  chevron: { position: 'absolute', top: 0, bottom: 0 },
  start: { start: 0, alignItems: 'flex-end' },
  end: { end: 0, alignItems: 'flex-start' },
  button: { flex: 1, width: CHEVRON_WEIGHT },
  content: { flex: 1, alignItems: 'center', justifyContent: 'center', elevation: 10 },
})
