/*
 * Puts a `SegmentedControl` at the end of a titled row. `useRowProps` gives the place, which goes
 * to `RowFrame` for card and titles, and the row's variant and disabled state, which colour the
 * icon and block the control. The choice stays with the caller: `value` becomes an index on the
 * way in, and a press comes back as the text.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import type { IconSpec } from '../../icons/Icon'
import { useTheme } from '../../theme/ThemeContext'
import { RowContent } from './RowContent'
import { RowFrame } from './RowFrame'
import { type RowGroupProps, useRowProps, variantColor } from './rowPlace'
import { SegmentedControl } from './SegmentedControl'

interface Props<Value extends string> extends RowGroupProps {
  title?: string
  values: readonly Value[]
  /** Without one the first is highlighted. */
  value?: string
  /**
   * Gets the text of the pressed segment, not its index.
   */
  onPress?: (value: Value) => void
  /**
   * Its own colour wins over that of the variant.
   */
  icon?: IconSpec
  segmentStyle?: StyleProp<ViewStyle>
  backgroundColorBase?: string
}

/** A choice among a few short texts. */
export function SegmentedRow<Value extends string>(props: Props<Value>) {
  const [place, { variant = 'primary', disabled }] = useRowProps<RowGroupProps>(props)
  const { title, values, value, onPress, icon, segmentStyle, backgroundColorBase } = props
  const { colors } = useTheme()
  // On a secondary background the row has the usual grey of the control, which then needs another.
  const isOnGray = place.isNewDesign && place.background === 'secondary'
  // With the values 'a', 'b', 'c', a `value` of 'c' gives index 2. One that isn't among them gives
  // -1, so nothing is highlighted, while an empty one is treated like none and gives 0.
  return (
    <RowFrame place={place} backgroundColorBase={backgroundColorBase}>
      <RowContent
        {...{ icon, title, disabled }}
        iconColor={icon?.color ?? variantColor(colors, variant)}
      >
        <SegmentedControl
          aria-label={title}
          values={values}
          selectedIndex={value ? values.indexOf(value as Value) : 0}
          onValueChange={onPress}
          disabled={disabled}
          style={[styles.control, isOnGray && { backgroundColor: colors.Gray(6) }, segmentStyle]}
        />
      </RowContent>
    </RowFrame>
  )
}

SegmentedRow.displayName = 'Row.Segmented'

/**
 * `segmentStyle` is applied after this, so longer texts can be given more than 100. The maximum
 * keeps the control within a narrow row.
 */
const styles = StyleSheet.create({ control: { width: 100, maxWidth: '100%' } })
