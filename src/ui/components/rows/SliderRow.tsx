/*
 * Shows a slider and its value as text, which also serves as the spoken value. The title has two
 * homes: in the classic look it is drawn inside the row, in the new one it travels as
 * `headerTitle` through `RowFrame` to the caption above the card.
 */
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native'
import { ROW_ITEM_HEIGHT } from '../../layout/measures'
import { Spacing } from '../../layout/spacing'
import { Text } from '../../text/Text'
import { Slider } from '../pickers/Slider'
import type { SliderProps } from '../pickers/sliderProps'
import { RowFrame } from './RowFrame'
import { type RowGroupProps, useRowProps } from './rowPlace'

interface Props extends RowGroupProps, SliderProps {
  /** In the grouped look it stands above the card. */
  title?: string
  /**
   * May return undefined for a value without a text of its own; the plain number is then shown.
   */
  formatValue?: (value: number) => string | number | undefined
  valueStyle?: StyleProp<TextStyle>
}

/** A slider with its value beside it. */
export function SliderRow(props: Props) {
  // `variant` and `editable` are taken out so that the spread doesn't hand them on to `Slider`.
  const [place, { title, formatValue, valueStyle, variant, editable, ...slider }] =
    useRowProps(props)
  // In the new design the slider's own title replaces a header set by its place. A missing or
  // empty one lets that header through.
  const headerTitle = (place.isNewDesign && title) || place.headerTitle
  const text = String(formatValue?.(slider.value) ?? slider.value)
  return (
    <RowFrame place={{ ...place, headerTitle }}>
      {title && !place.isNewDesign ? (
        <Text variant="navigationSmall" style={styles.title}>
          {title}
        </Text>
      ) : null}
      <View style={styles.line}>
        <Slider aria-label={title ?? headerTitle} aria-valuetext={text} {...slider} />
        <Text variant="subhead" weight="600" tabular style={[styles.value, valueStyle]}>
          {text}
        </Text>
      </View>
    </RowFrame>
  )
}

SliderRow.displayName = 'Row.Slider'
// `layOutGroup` reads this from the element's type. A slider with a title thus ends the block of
// the row before it, whose bottom corners are then rounded; without a title it continues that
// block.
SliderRow.hasTitleAbove = true

const styles = StyleSheet.create({
  title: { marginHorizontal: Spacing.Large, marginTop: 10 },
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    minHeight: ROW_ITEM_HEIGHT,
    paddingStart: Spacing.Large,
    paddingEnd: Spacing.Horizontal,
  },
  value: { minWidth: 44, textAlign: 'end' },
})
