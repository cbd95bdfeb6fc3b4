/*
 * Shows a list of numbers as a wheel and reports the one chosen. On iOS `Wheel` gets all its
 * labels made in advance; elsewhere `MagicPicker` takes the props as they came, with sizes and
 * fonts added.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { isIOS } from '#/platform/flags'
import { Wheel } from '#/ui/components/pickers/Wheel'
import { nearestRow } from './wheel/geometry'
import { MagicPicker } from './wheel/MagicPicker'

interface Props {
  label: string
  items: readonly number[]
  value: number
  /**
   * Without it the bare number is shown.
   */
  displayValue?: (item: number) => string
  onScrollComplete: (item: number) => void
  style?: StyleProp<ViewStyle>
}

/** A wheel of times: the system's own on iOS. */
export function MagicRestTimePicker(props: Props) {
  const { label, items, value, displayValue = String, onScrollComplete, style } = props
  if (!isIOS) {
    return (
      <MagicPicker
        {...props}
        itemHeight={40}
        height={200}
        itemStyle={styles.item}
        fontStyle={styles.font}
      />
    )
  }
  // The wheel selects one of its own items, so a `value` between two of them is shown as the
  // nearest. That correction is not reported: the caller keeps its number until a choice is made.
  return (
    <View style={[styles.ios, style]}>
      <Wheel
        aria-label={label}
        items={items.map((item) => ({ value: item, label: displayValue(item) }))}
        value={items[nearestRow(items, value)]}
        onChange={onScrollComplete}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  item: { alignItems: 'center' },
  font: { fontSize: 22 },
  ios: { height: 190, flexDirection: 'row', alignItems: 'center', overflow: 'hidden' },
})
