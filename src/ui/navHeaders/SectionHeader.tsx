/*
 * Puts a title above a section of a screen, with a divider over it and at most one control at its
 * end. The outer component lays out the row and hands all that concerns the end to `End`, which
 * picks a menu, a custom element or a button, in this order. The title goes along, because the
 * button's label for screen readers contains it.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { useLocalize } from '#/localization/LocalizationContext'
import { isIOS } from '#/platform/flags'
import { LinkButton } from '../buttons/LinkButton'
import { ThemedTouchable } from '../buttons/ThemedTouchable'
import { Icon, type IconSpec } from '../icons/Icon'
import { icons } from '../icons/icons'
import { Radius } from '../layout/radius'
import { Spacing } from '../layout/spacing'
import type { ContextMenuAction } from '../menus/chosenAction'
import { WrappedContextMenu } from '../menus/WrappedContextMenu'
import { Divider } from '../pieces/Divider'
import { Text } from '../text/Text'
import { HeaderIcon } from './HeaderIcon'

interface RightButton {
  /** "See All", unless it is given. */
  title?: string
  onPress?: () => void
  /** Takes the place of the title on Android. */
  icon?: IconSpec
}

export interface SectionHeaderProps {
  title?: string
  /** Stand in a menu at the end; otherwise there is room for `rightHeader` or `rightButton`. */
  actions?: readonly ContextMenuAction[]
  rightHeader?: ReactNode
  rightButton?: RightButton
  hideDivider?: boolean
}

/**
 * `end` gathers whatever `End` chooses from, so a new option for it needs no change here.
 */
export function SectionHeader({ title, hideDivider, ...end }: SectionHeaderProps) {
  return (
    <>
      {!hideDivider && <Divider withHorizontalSpacing />}
      <View style={styles.row}>
        <Text
          variant={isIOS ? 'title2' : 'title3'}
          weight={isIOS ? 'bold' : '600'}
          role="heading"
          aria-level={2}
          aria-label={title}
          style={styles.title}
        >
          {title}
        </Text>
        <End title={title} {...end} />
      </View>
    </>
  )
}

/**
 * The first match wins: `actions` hide `rightHeader`, and this hides `rightButton`. An empty list
 * of actions still counts as given.
 */
function End({
  title,
  actions,
  rightHeader,
  rightButton,
}: Omit<SectionHeaderProps, 'hideDivider'>) {
  const { t } = useLocalize()
  if (actions) {
    return (
      <WrappedContextMenu dropdownMenuMode actions={actions} style={styles.menu}>
        <HeaderIcon
          {...icons.optionsOutline}
          aria-label={t('common.more_options')}
          containerStyle={styles.options}
        />
      </WrappedContextMenu>
    )
  }
  if (rightHeader) return rightHeader
  // A title or an icon alone doesn't make a button; without something to press the end stays
  // empty.
  if (!rightButton?.onPress) return null

  const { icon, onPress } = rightButton
  // `||` rather than `??`, so that an empty title falls back too.
  const label = rightButton.title || t('common.button.see_all')
  // The icon shows no text, so the label is left to screen readers. On iOS the icon is ignored and
  // the label becomes the visible link.
  if (icon && !isIOS) {
    return (
      <ThemedTouchable aria-label={label} onPress={onPress} hitSlop={20} style={styles.iconButton}>
        <Icon size={28} {...icon} />
      </ThemedTouchable>
    )
  }
  return (
    <LinkButton
      title={label}
      // Several sections of a screen may have one.
      aria-label={`${label}, ${title}`}
      testID="see-all-button"
      onPress={onPress}
    />
  )
}

/**
 * The negative margins of `menu` match the padding of `HeaderIcon`: 12 at the sides on iOS, 8
 * elsewhere, and 8 above and below. The icon thus ends where the row's content does. `options`
 * takes back the offset that `HeaderIcon` has for navigation headers; it resets both `end` and
 * `marginEnd`, since `outward` uses the one in apps and the other in browsers.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingTop: Spacing.Base,
    paddingBottom: 10,
    paddingHorizontal: Spacing.Horizontal,
  },
  title: { flexShrink: 1 },
  // Only the touch area reaches into the margins, so that all sections have headers of one height.
  menu: { marginEnd: isIOS ? -12 : -8, marginVertical: -8 },
  options: { end: 0, marginEnd: 0 },
  iconButton: { borderRadius: Radius.Full, marginVertical: -2 },
})
