import { StyleSheet } from 'react-native'
import { Text } from '../../text/Text'
import { InputLine } from './InputLine'
import type { InputRowProps } from './InputRow'
import { RowFrame } from './RowFrame'
import { RowTouchable } from './RowTouchable'
import { type RowGroupProps, useRowProps } from './rowPlace'

export interface ChosenValueRowProps
  extends RowGroupProps,
    Pick<InputRowProps, 'title' | 'value' | 'placeholder' | 'style' | 'testID'> {
  onPress?: () => void
}

/**
 * Looks like an input row, but its value is chosen elsewhere. A real field would call up the keyboard,
 * and open its picker again whenever the focus came back from it.
 */
export function ChosenValueRow(props: ChosenValueRowProps) {
  const [place, { title, value, placeholder, style, testID, onPress, ...state }] =
    useRowProps(props)
  const disabled = state.disabled || state.editable === false
  return (
    <RowFrame place={place}>
      <RowTouchable {...{ place, disabled, testID, onPress }}>
        {({ ink }) => (
          <InputLine title={title}>
            <Text
              variant="callout"
              color={disabled || !value ? 'inactive' : undefined}
              numberOfLines={1}
              style={[styles.value, style, ink !== undefined && { color: ink }]}
            >
              {value || placeholder}
            </Text>
          </InputLine>
        )}
      </RowTouchable>
    </RowFrame>
  )
}

const styles = StyleSheet.create({ value: { flex: 1 } })
