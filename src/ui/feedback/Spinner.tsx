/*
 * Draws the platform's activity indicator with a localized label for screen readers.
 */
import { ActivityIndicator, type ActivityIndicatorProps } from 'react-native'
import { useLocalize } from '#/localization/LocalizationContext'
import { useTheme } from '../theme/ThemeContext'

type Props = Pick<ActivityIndicatorProps, 'color' | 'style'> & { size?: 'large' | 'small' }

export function Spinner({ color, size = 'large', style }: Props) {
  const { colors } = useTheme()
  const { t } = useLocalize()
  // An undefined `color`, which `ModalSpinner` passes on iOS, falls back to the theme's font
  // colour.
  return (
    <ActivityIndicator
      accessibilityLabel={t('common.loading')}
      color={color ?? colors.Font}
      size={size}
      style={style}
    />
  )
}
