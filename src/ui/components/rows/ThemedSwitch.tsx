/*
 * Colours the native switch from the palette. The colours follow the spread, so callers can't
 * replace them; iOS keeps its own thumb.
 */
import { Switch, type SwitchProps } from 'react-native'
import { isIOS } from '#/platform/flags'
import { useTheme } from '../../theme/ThemeContext'

export function ThemedSwitch(props: SwitchProps) {
  const { colors } = useTheme()
  return (
    <Switch
      {...props}
      trackColor={{ true: colors.Primary, false: colors.Gray(1) }}
      thumbColor={isIOS ? undefined : colors.Gray(4)}
    />
  )
}
