import type { StyleProp, ViewStyle } from 'react-native'

export interface WheelItem<Value> {
  value: Value
  label: string
  /** What is typed for it, if not its label: the number of a month. */
  digits?: string
}

/** What each platform's wheel understands. It takes its share of the width of a row. */
export interface WheelProps<Value extends string | number> {
  items: readonly WheelItem<Value>[]
  /** What can be typed, if that is more than the items. The owner makes the best of it. */
  typable?: readonly WheelItem<Value>[]
  value?: Value
  /** When an item was chosen, also the one on which the wheel rests. */
  onChange: (value: Value) => void
  'aria-label': string
  style?: StyleProp<ViewStyle>
  testID?: string
}
