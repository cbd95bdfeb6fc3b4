/*
 * Draws one entry of a menu as a touchable row, from the icon and the texts to a check mark for a
 * selected entry and a chevron for one that has actions of its own. It keeps no state and runs
 * nothing from the action: a press goes to `onPress`, where the caller decides whether to open a
 * submenu or report a choice.
 */
import { StyleSheet, View } from 'react-native'
import type { MenuAction } from '#/platform/menu/types'
import { Touchable } from '../buttons/Touchable'
import { Icon, type IconSpec } from '../icons/Icon'
import { Text } from '../text/Text'
import { useTheme } from '../theme/ThemeContext'
import { systemIcon } from './systemIcons'

interface Props {
  action: MenuAction
  /** Keeps the titles in line when only some of the entries have an icon. */
  hasIconColumn: boolean
  onPress: () => void
}

export function MenuItem({ action, hasIconColumn, onPress }: Props) {
  // `selected` has three states: left out, the entry is a plain item, while false makes it a
  // checkbox without its tick.
  const { title, subtitle, destructive, disabled, selected, actions } = action
  const { colors } = useTheme()
  const active = destructive ? colors.Red : colors.Font
  // Disabled wins over destructive, so an entry that is both is not red.
  const color = disabled ? colors.Inactive : active
  const icon = systemIcon(action.systemIcon)
  return (
    <Touchable
      // The types know only the plain entry.
      role={selected === undefined ? 'menuitem' : ('menuitemcheckbox' as 'menuitem')}
      aria-checked={selected}
      aria-haspopup={actions && 'menu'}
      disabled={disabled}
      onPress={onPress}
      rippleColor={colors.Gray(2)}
      pressedStyle={{ backgroundColor: colors.Highlight }}
      style={styles.item}
    >
      {hasIconColumn && (
        <View style={styles.icon}>{icon && <Icon {...icon} size={20} color={color} />}</View>
      )}
      <View style={styles.texts}>
        <Text variant="callout" style={{ color }}>
          {title}
        </Text>
        {subtitle && (
          <Text variant="footnote" color="inactive">
            {subtitle}
          </Text>
        )}
      </View>
      {selected && <Icon {...CHECK} size={20} color={colors.Primary} />}
      {actions && <Icon {...CHEVRON} size={20} color={colors.Gray(2)} />}
    </Touchable>
  )
}

/**
 * Both are read only when an entry is drawn. By then the module has run to its end, so they can
 * stand below the component.
 */
const CHECK: IconSpec = { name: 'checkmark' }
const CHEVRON: IconSpec = { type: 'MaterialCommunityIcons', name: 'chevron-right' }

const styles = StyleSheet.create({
  item: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 46,
    paddingVertical: 8,
    paddingHorizontal: 16,
    // Inside, as the menu's corners cut off what lies beyond.
    outlineOffset: -3,
  },
  icon: { width: 20, alignItems: 'center' },
  texts: { flex: 1 },
})
