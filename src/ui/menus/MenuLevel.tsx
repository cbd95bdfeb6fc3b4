/*
 * Draws one level of a menu as a scrolling column of groups. `menuSections` turns the actions and
 * their path into sections, whose entries carry the paths that serve as keys here and go back to
 * the caller with a press. Whether `onBack` is given tells a submenu from the top level: a submenu
 * starts with a row that leads back, the top level with a plain heading if it has a title.
 */
import { ScrollView, View } from 'react-native'
import { useLocalize } from '#/localization/LocalizationContext'
import type { MenuAction } from '#/platform/menu/types'
import { Touchable } from '../buttons/Touchable'
import { Icon } from '../icons/Icon'
import { Text } from '../text/Text'
import { createStyleSheet, useStyles } from '../theme/styleSheets'
import { useTheme } from '../theme/ThemeContext'
import { MenuItem } from './MenuItem'
import { type MenuEntry, menuSections } from './menuSections'
import { useMenuKeys } from './useMenuKeys'

interface Props {
  title?: string
  actions: readonly MenuAction[]
  /** Where these actions stand in the whole menu. */
  path: readonly number[]
  onPress: (entry: MenuEntry) => void
  /** Leaves a submenu. */
  onBack?: () => void
}

/** The entries of a menu or of one of its submenus. */
export function MenuLevel({ title, actions, path, onPress, onBack }: Props) {
  const styles = useStyles(themed)
  // Keys and the back row share one `onBack`, which is undefined at the top level.
  const keys = useMenuKeys(onBack)
  const sections = menuSections(actions, path)
  // Decided over all sections at once: a single icon in any group makes room for icons in every
  // group, so that titles stay in line across the headings.
  const hasIconColumn = sections.some(({ entries }) =>
    entries.some(({ action }) => action.systemIcon),
  )
  return (
    <ScrollView>
      <View {...keys} role="menu" aria-label={title} style={styles.menu}>
        {onBack && <BackItem title={title} onPress={onBack} />}
        {!onBack && title && <Heading title={title} />}
        {sections.map(({ title: heading, entries }, index) => (
          <View
            key={entries[0]?.path.join()}
            role="group"
            aria-label={heading}
            style={index > 0 && styles.section}
          >
            {heading && <Heading title={heading} />}
            {entries.map((entry) => (
              <MenuItem
                key={entry.path.join()}
                action={entry.action}
                hasIconColumn={hasIconColumn}
                onPress={() => onPress(entry)}
              />
            ))}
          </View>
        ))}
      </View>
    </ScrollView>
  )
}

function Heading({ title }: { title: string }) {
  const styles = useStyles(themed)
  return (
    <Text variant="footnote" weight="600" color="inactive" style={styles.heading}>
      {title}
    </Text>
  )
}

/**
 * A screen reader hears the word for back instead of the submenu's title, which the menu around
 * already has as its label.
 */
function BackItem({ title, onPress }: { title?: string; onPress: () => void }) {
  const styles = useStyles(themed)
  const { colors } = useTheme()
  const { t } = useLocalize()
  return (
    <Touchable
      role="menuitem"
      aria-label={t('common.button.back')}
      onPress={onPress}
      rippleColor={colors.Gray(2)}
      style={styles.back}
    >
      <Icon type="MaterialCommunityIcons" name="chevron-left" size={20} color={colors.Inactive} />
      <Text variant="subhead" weight="600" style={styles.backTitle}>
        {title}
      </Text>
    </Touchable>
  )
}

/**
 * The back row has the side padding, the gap and the 20 px icon of a `MenuItem`, so its title
 * lines up with those of entries that have an icon column. A change to one needs the same change
 * in the other.
 */
const themed = createStyleSheet((colors) => ({
  menu: { paddingVertical: 4, outlineWidth: 0 },
  heading: { paddingHorizontal: 16, paddingTop: 10, paddingBottom: 4 },
  section: { borderTopWidth: 1, borderTopColor: colors.Border },
  back: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 42,
    paddingHorizontal: 16,
    borderBottomWidth: 1,
    borderBottomColor: colors.Border,
    outlineOffset: -3,
  },
  backTitle: { flex: 1 },
}))
