/*
 * Wraps the system's picker in a view that is one slider to the screen reader. Turning the picker
 * and stepping with the reader both end in onChange, and what is shown follows the value that the
 * owner passes back.
 */
import { Picker } from '@react-native-picker/picker'
import { View } from 'react-native'
import { useTheme } from '../../theme/ThemeContext'
import { readerSteps } from '../gestures/readerSteps'
import type { WheelProps } from './wheelProps'

export function Wheel<Value extends string | number>(props: WheelProps<Value>) {
  const { items, value, onChange, style, testID } = props
  const { colors } = useTheme()
  // A value that no item has gives -1, which becomes 0, so the reader starts at the first item.
  const index = Math.max(
    items.findIndex((item) => item.value === value),
    0,
  )

  function moveBy(by: 1 | -1) {
    // Beyond either end there is no item, and the step does nothing.
    const item = items[index + by]
    if (item) onChange(item.value)
  }

  return (
    // VoiceOver would turn the system's wheel, but not name it (@react-native-picker/picker 2.11).
    <View
      accessible
      role="slider"
      aria-label={props['aria-label']}
      aria-valuetext={items[index]?.label}
      {...readerSteps(moveBy)}
      style={[{ flex: 1 }, style]}
    >
      <Picker
        selectedValue={value}
        onValueChange={(_, place) => onChange(items[place]!.value)}
        testID={testID}
      >
        {items.map((item) => (
          <Picker.Item key={item.value} {...item} color={colors.Font} />
        ))}
      </Picker>
    </View>
  )
}
