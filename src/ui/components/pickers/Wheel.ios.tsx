import { Picker } from '@react-native-picker/picker'
import { useTheme } from '../../theme/ThemeContext'
import type { WheelProps } from './wheelProps'

export function Wheel<Value extends string | number>(props: WheelProps<Value>) {
  const { items, value, onChange, style, testID } = props
  const { colors } = useTheme()
  return (
    <Picker
      selectedValue={value}
      onValueChange={(_, index) => onChange(items[index]!.value)}
      accessibilityLabel={props['aria-label']}
      testID={testID}
      style={[{ flex: 1 }, style]}
    >
      {items.map((item) => (
        <Picker.Item key={item.value} {...item} color={colors.Font} />
      ))}
    </Picker>
  )
}
