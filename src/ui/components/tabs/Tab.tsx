/*
 * Draws one tab of a strip, or the button at its end that adds another, told apart by whether
 * `isActive` is given. The whole is wrapped in a context menu, and `onPress` decides how that menu
 * opens: with it a press selects, without it the press is left to the menu.
 */
import { StyleSheet } from 'react-native'
import { HapticFeedback } from '#/services/haptics'
import { ThemedTouchable } from '../../buttons/ThemedTouchable'
import type { ContextMenuAction } from '../../menus/chosenAction'
import { contextMenuLongPressFix, WrappedContextMenu } from '../../menus/WrappedContextMenu'
import { Text } from '../../text/Text'
import { SUBTITLE_SIZE, TITLE_SIZE, TOTAL_ITEM_WIDTH } from './measures'

export interface TabProps {
  title: string
  subtitle?: string
  /** Left out for the tab that adds another. */
  isActive?: boolean
  disabled?: boolean
  onPress?: () => void
  /** Without `onPress` a plain press opens them. */
  actions?: readonly ContextMenuAction[]
}

export function Tab({ title, subtitle, isActive, disabled, onPress, actions }: TabProps) {
  const adds = isActive === undefined
  // Undefined stands for an enabled tab that isn't selected: the title then takes the default
  // colour of `Text`, while the subtitle falls back to inactive.
  const accent = adds ? 'secondary' : isActive ? 'primary' : undefined
  const color = disabled ? 'inactive' : accent

  function press() {
    HapticFeedback.TriggerIos('keyboardTap')
    onPress?.()
  }

  // Being disabled takes the menu from the adding button alone; an ordinary tab that is disabled
  // keeps its menu, though a press does nothing.
  return (
    <WrappedContextMenu actions={actions} dropdownMenuMode={!onPress} disabled={disabled && adds}>
      <ThemedTouchable
        {...(onPress && actions?.length ? contextMenuLongPressFix : undefined)}
        iosVariant="opacity"
        role={adds ? 'button' : 'tab'}
        aria-selected={isActive}
        disabled={disabled}
        style={styles.tab}
        onPress={onPress && press}
      >
        <Text
          size={TITLE_SIZE}
          weight="500"
          color={color}
          numberOfLines={subtitle ? 1 : 2}
          allowFontScaling={false}
          style={styles.centered}
        >
          {title}
        </Text>
        {subtitle ? (
          <Text
            variant="subhead"
            size={SUBTITLE_SIZE}
            weight="400"
            color={color ?? 'inactive'}
            numberOfLines={1}
            allowFontScaling={false}
            style={styles.centered}
          >
            {subtitle}
          </Text>
        ) : null}
      </ThemedTouchable>
    </WrappedContextMenu>
  )
}

/**
 * The strip finds a tab by multiplying its index by TOTAL_ITEM_WIDTH, so a tab of another width
 * would put the underline and the centring off.
 */
const styles = StyleSheet.create({
  tab: { width: TOTAL_ITEM_WIDTH, height: 55, justifyContent: 'center', paddingHorizontal: 2 },
  centered: { textAlign: 'center' },
})
