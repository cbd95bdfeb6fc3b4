/*
 * Draws one equally wide segment for each text and reports presses, keeping no state. A press goes
 * through `choose` to both callbacks, and the highlight moves only when the caller passes a new
 * `selectedIndex`.
 */
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native'
import { OpacityTouchable } from '../../buttons/OpacityTouchable'
import { Radius } from '../../layout/radius'
import { Text } from '../../text/Text'
import { useTheme } from '../../theme/ThemeContext'

interface Props<Value extends string> {
  /**
   * They serve as React keys too, so no text may occur twice.
   */
  values: readonly Value[]
  selectedIndex?: number
  /**
   * Has the shape of a native event, with index and text under `nativeEvent`. It is called before
   * `onValueChange`, which gets the text alone.
   */
  onChange?: (event: { nativeEvent: { selectedSegmentIndex: number; value: Value } }) => void
  onValueChange?: (value: Value) => void
  /** Of the selected segment. */
  tintColor?: string
  fontStyle?: StyleProp<TextStyle>
  style?: StyleProp<ViewStyle>
  disabled?: boolean
  'aria-label'?: string
}

/** A few texts side by side, of which one is chosen. The caller keeps the choice. */
export function SegmentedControl<Value extends string>(props: Props<Value>) {
  // The default of 0 covers only a missing index. With -1 no segment matches, and none is
  // highlighted.
  const { values, selectedIndex = 0, onChange, onValueChange, fontStyle, disabled, style } = props
  const { colors } = useTheme()
  const selected = { backgroundColor: props.tintColor ?? colors.Gray(4) }

  // Runs for the selected segment as well, so callers may get the value they already have.
  function choose(value: Value, selectedSegmentIndex: number) {
    onChange?.({ nativeEvent: { selectedSegmentIndex, value } })
    onValueChange?.(value)
  }

  return (
    <View
      role="radiogroup"
      aria-label={props['aria-label']}
      style={[styles.track, { backgroundColor: colors.Gray(5) }, style]}
    >
      {values.map((value, index) => (
        <OpacityTouchable
          key={value}
          role="radio"
          aria-checked={index === selectedIndex}
          disabled={disabled}
          hitSlop={TOUCH_MARGIN}
          onPress={() => choose(value, index)}
          style={[styles.segment, index === selectedIndex && selected]}
        >
          <Text
            size={14}
            weight={index === selectedIndex ? '600' : '400'}
            style={[styles.text, fontStyle, { color: disabled ? colors.Inactive : colors.Font }]}
          >
            {value}
          </Text>
        </OpacityTouchable>
      ))}
    </View>
  )
}

/**
 * Only upwards and downwards: sideways the margins of adjoining segments would overlap.
 */
const TOUCH_MARGIN = { top: 5, bottom: 5 }

const styles = StyleSheet.create({
  track: { flexDirection: 'row', borderRadius: Radius.Small },
  segment: { flex: 1, justifyContent: 'center', paddingVertical: 8, borderRadius: Radius.Small },
  text: { textAlign: 'center' },
})
