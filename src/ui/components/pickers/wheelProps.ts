import type { StyleProp, ViewStyle } from 'react-native'

export interface WheelItem<Value> {
  value: Value
  label: string
}

/** What each platform's wheel understands. It takes its share of the width of a row. */
export interface WheelProps<Value extends string | number> {
  items: readonly WheelItem<Value>[]
  value?: Value
  /** When the wheel has come to rest on another item. */
  onChange: (value: Value) => void
  'aria-label': string
  style?: StyleProp<ViewStyle>
  testID?: string
}
