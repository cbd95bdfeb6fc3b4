/*
 * Passes the value, the mode and the bounds on to the system's spinner, in the language and the
 * colour mode of the app. Of what the spinner reports, only the date reaches `onChange`.
 */
import SystemPicker from '@react-native-community/datetimepicker'
import { useLocalize } from '#/localization/LocalizationContext'
import { useTheme } from '../../theme/ThemeContext'
import type { DateTimePickerProps } from './dateColumns'

export function DateTimePicker({ onChange, ...rest }: DateTimePickerProps) {
  const { moment } = useLocalize()
  const { colors } = useTheme()
  return (
    <SystemPicker
      {...rest}
      display="spinner"
      locale={moment.locale()}
      themeVariant={colors.Mode}
      onValueChange={(_, date) => onChange(date)}
      style={{ alignSelf: 'center' }}
    />
  )
}
