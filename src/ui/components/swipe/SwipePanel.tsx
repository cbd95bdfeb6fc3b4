import { StyleSheet, View } from 'react-native'
import { isWeb } from '#/platform/flags'
import { isByKeyboard } from '../../buttons/isByKeyboard'
import { PASSED_BY_TAB } from '../../buttons/passedByTab'
import { ThemedTouchable } from '../../buttons/ThemedTouchable'
import { Icon, type IconSpec } from '../../icons/Icon'
import { HEADER_ICON_SIZE } from '../../layout/measures'
import { UNLAYERED } from '../../layout/unlayered'
import { useTheme } from '../../theme/ThemeContext'
import { PANEL_WIDTH, type Side } from './swipeRules'

export interface SwipeAction {
  icon: IconSpec
  label: string
  color: string
  onPress: () => void
}

interface Props extends SwipeAction {
  side: Side
  isOpen: boolean
  isPassedByTab: boolean
  onReached: () => void
  onLeft: () => void
}

/** Hangs beside the row and is as wide as the row, so that a long pull shows no gap. */
export function SwipePanel({ side, isOpen, isPassedByTab, ...action }: Props) {
  const { icon, label, color, onPress, onReached, onLeft } = action
  const { colors } = useTheme()
  return (
    <View
      // A press by a screen reader falls on the place of the button, which is cut off until then.
      aria-hidden={isWeb && !isPassedByTab ? undefined : !isOpen}
      // Or the button would change its native parent whenever `aria-hidden` changes (React Native 0.88).
      collapsable={false}
      style={[styles.strip, styles[side], { backgroundColor: color }]}
    >
      <ThemedTouchable
        iosVariant="opacity"
        androidComponentType="gesture"
        aria-label={label}
        {...(isPassedByTab && PASSED_BY_TAB)}
        style={styles.button}
        onPress={onPress}
        onFocus={(event) => isByKeyboard(event) && onReached()}
        onBlur={onLeft}
      >
        <Icon size={HEADER_ICON_SIZE} color={colors.Appearance} style={UNLAYERED} {...icon} />
      </ThemedTouchable>
    </View>
  )
}

const styles = StyleSheet.create({
  strip: { position: 'absolute', top: 0, bottom: 0, width: '100%', flexDirection: 'row' },
  left: { end: '100%', justifyContent: 'flex-end' },
  right: { start: '100%' },
  button: { width: PANEL_WIDTH, alignItems: 'center', justifyContent: 'center' },
})
