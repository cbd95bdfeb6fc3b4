import { useLocalize } from '#/localization/LocalizationContext'
import { icons } from '../../icons/icons'
import { useTheme } from '../../theme/ThemeContext'
import type { SwipeableRowProps } from './Swipeable'

/** The two panels of a row; the right one deletes and the left one offers more, unless it says so. */
export function useSwipeActions(row: SwipeableRowProps, leftColor: 'Secondary' | 'Success') {
  const { t } = useLocalize()
  const { colors } = useTheme()
  return {
    left: row.onLeftSwipe && {
      icon: row.leftIcon ?? icons.ellipsis,
      label: row.leftLabel ?? t('common.more_options'),
      color: colors[leftColor],
      onPress: row.onLeftSwipe,
    },
    right: row.onRightSwipe && {
      icon: row.rightIcon ?? icons.trashCan,
      label: row.rightLabel ?? t('common.button.delete'),
      color: colors.Red,
      onPress: row.onRightSwipe,
    },
  }
}
