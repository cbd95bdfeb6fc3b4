/*
 * Shows a title at the start of a row and a subtitle with an arrow at its end, all of it one
 * touchable. The colours come from the theme, the resting one from the navigation's card colour.
 */
import { StyleSheet, View } from 'react-native'
import { NavigationArrowIcon } from '../icons/NavigationArrowIcon'
import { Text } from '../text/Text'
import { useTheme } from '../theme/ThemeContext'
import { ThemedTouchable } from './ThemedTouchable'

interface Props {
  title: string
  subtitle?: string
  onPress?: () => void
  disabled?: boolean
}

/** The header of a section that opens as a screen of its own. */
export function NavigationSectionHeader({ title, subtitle, onPress, disabled }: Props) {
  const { colors, NavigationTheme } = useTheme()
  const backgroundColor = NavigationTheme.colors.card
  // The background is given twice because the Android touchable drops the `backgroundColor` prop
  // and paints only what `style` says, while the iOS one lays `highlightColor` over it during a
  // press.
  return (
    <ThemedTouchable
      onPress={onPress}
      disabled={disabled}
      hitSlop={TOUCH_MARGIN}
      backgroundColor={backgroundColor}
      highlightColor={colors.Gray(5)}
      style={{ backgroundColor }}
    >
      <View style={styles.row}>
        <Text weight="500" style={styles.title}>
          {title}
        </Text>
        <View style={styles.end}>
          <Text size={13} weight="500" color="gray1">
            {subtitle}
          </Text>
          <NavigationArrowIcon size={20} style={{ color: colors.Gray(2) }} />
        </View>
      </View>
    </ThemedTouchable>
  )
}

const TOUCH_MARGIN = { top: 7, bottom: 7 }

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingStart: 10,
    paddingEnd: 5,
    paddingVertical: 4,
  },
  title: { flexShrink: 1 },
  end: { flexDirection: 'row', alignItems: 'center', gap: 4 },
})
