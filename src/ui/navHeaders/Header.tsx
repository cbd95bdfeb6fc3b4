import type { ComponentProps } from 'react'
import { StyleSheet, View } from 'react-native'
import { useLocalize } from '#/localization/LocalizationContext'
import type { TextKey } from '#/localization/translate'
import { isIOS } from '#/platform/flags'
import { HapticFeedback } from '#/services/haptics'
import { useNearestNavigation } from '../buttons/useNearestNavigation'
import type { Glyph } from '../icons/families'
import { icons } from '../icons/icons'
import { HEADER_ICON_SIZE } from '../layout/measures'
import type { ContextMenuAction } from '../menus/chosenAction'
import { WrappedContextMenu } from '../menus/WrappedContextMenu'
import { HeaderButton } from './HeaderButton'
import { HeaderIcon, type HeaderIconProps, ICON_OFFSET } from './HeaderIcon'
import { type Direction, outward } from './outward'

type FixedIconProps = Omit<HeaderIconProps, keyof Glyph | 'size'>

interface CloseProps extends Pick<FixedIconProps, 'onPress' | 'disabled' | 'style'> {
  /** On iOS, where it is a text. */
  title?: string
}

/** Leaves a modal screen. Without `onPress` it goes back. */
export function HeaderCloseIcon({ title, onPress, ...rest }: CloseProps) {
  const { t } = useLocalize()
  const navigation = useNearestNavigation()
  const label = title ?? t('common.button.cancel')
  const close = onPress ?? (() => navigation?.goBack())
  if (isIOS) return <HeaderButton {...rest} title={label} direction="left" onPress={close} />
  return (
    <HeaderIcon
      {...icons.close}
      size={26}
      aria-label={label}
      {...rest}
      direction="left"
      onPress={close}
    />
  )
}

function SaveButton(props: ComponentProps<typeof HeaderButton>) {
  const { t } = useLocalize()
  return <HeaderButton isPreferred title={t('common.button.save')} {...props} />
}

function NamedIcon({ label, ...rest }: HeaderIconProps & { label: TextKey }) {
  const { t } = useLocalize()
  return <HeaderIcon aria-label={t(label)} {...rest} />
}

interface OptionProps extends FixedIconProps {
  /** Of the menu that it opens, unless there is one around it. */
  actions?: readonly ContextMenuAction[]
}

/** Opens what more there is to do on a screen. */
export const HeaderOptionButton = ({ actions, ...rest }: OptionProps) => (
  <WrappedContextMenu {...menu(rest.direction)} actions={actions}>
    <NamedIcon {...icons.optionsCircle} label="common.more_options" {...rest} />
  </WrappedContextMenu>
)

export const HeaderAddIcon = (props: FixedIconProps) => (
  <NamedIcon
    {...icons.addCircleOutline}
    size={HEADER_ICON_SIZE}
    label="common.button.add"
    {...props}
  />
)

const type = isIOS ? 'SimpleLineIcons' : 'MaterialCommunityIcons'

export const UpIcon = (props: FixedIconProps) => (
  <NamedIcon type={type} name="arrow-up" size={26} label="common.button.previous" {...props} />
)

export const DownIcon = (props: FixedIconProps) => (
  <NamedIcon type={type} name="arrow-down" size={26} label="common.button.next" {...props} />
)

interface UpDownProps {
  onUpPress?: () => void
  onDownPress?: () => void
  upDisabled?: boolean
  downDisabled?: boolean
}

/** Steps to the previous or the next item. */
export function UpDownHeader({ onUpPress, onDownPress, upDisabled, downDisabled }: UpDownProps) {
  return (
    <View style={styles.row}>
      <UpIcon disabled={upDisabled} onPress={stepping(onUpPress)} />
      <DownIcon disabled={downDisabled} onPress={stepping(onDownPress)} />
    </View>
  )
}

function stepping(step?: () => void) {
  return () => {
    if (!step) return
    HapticFeedback.TriggerIos('selection')
    step()
  }
}

/**
 * For the menu that an icon opens. iOS lays out what a menu holds without its offset, so the menu has to
 * have it (@expo/ui 58).
 */
const menu = (direction: Direction = 'right') => ({
  dropdownMenuMode: true,
  style: isIOS && outward(direction, ICON_OFFSET),
})

/** What screens put into their navigation header. */
export const Header = {
  Button: HeaderButton,
  Save: SaveButton,
  Icon: HeaderIcon,
  Close: HeaderCloseIcon,
  Options: HeaderOptionButton,
  UpDown: UpDownHeader,
  AddIcon: HeaderAddIcon,
  menu,
}

const styles = StyleSheet.create({ row: { flexDirection: 'row' } })
