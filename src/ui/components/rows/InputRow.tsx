import type { ComponentType } from 'react'
import { StyleSheet } from 'react-native'
import { ROW_ITEM_HEIGHT } from '../../layout/measures'
import { useTheme } from '../../theme/ThemeContext'
import { FieldProblem } from './FieldProblem'
import { InputLine } from './InputLine'
import { RowFrame } from './RowFrame'
import { type RowGroupProps, useRowProps } from './rowPlace'
import { ThemedTextInput, type ThemedTextInputProps } from './ThemedTextInput'

export interface InputRowProps
  extends RowGroupProps,
    Omit<ThemedTextInputProps, 'variant' | 'editable'> {
  /** A caption at the end. */
  title?: string
  /** Never called: that it is given shows the system's button for clearing the field. */
  onRemovePress?: () => void
  /** Takes the place of the text field. */
  component?: ComponentType<ThemedTextInputProps>
}

/** A row to type into. Its `ref` is that of the field. */
export function InputRow(props: InputRowProps) {
  const [place, own] = useRowProps(props)
  const { title, onRemovePress, component: Field = ThemedTextInput, style, ...others } = own
  const { variant, disabled, editable = !disabled, placeholder, ...rest } = others
  const { colors } = useTheme()
  return (
    <RowFrame place={place}>
      <InputLine title={title}>
        <Field
          aria-label={
            rest.accessibilityLabel || title || placeholder || place.headerTitle || place.largeTitle
          }
          clearButtonMode={onRemovePress ? 'while-editing' : 'never'}
          placeholderTextColor={colors.Gray(2)}
          autoCorrect
          placeholder={placeholder || undefined}
          editable={editable}
          {...rest}
          style={[
            styles.field,
            rest.multiline ? styles.lines : styles.oneLine,
            { color: editable ? colors.Font : colors.Inactive },
            style,
          ]}
        />
      </InputLine>
      <FieldProblem problem={rest.problem} />
    </RowFrame>
  )
}

InputRow.displayName = 'Row.Input'

const LINE_HEIGHT = 22

const styles = StyleSheet.create({
  // A browser's field has a width of its own, below which it would not shrink (Chromium 156).
  field: { flex: 1, minWidth: 0, paddingHorizontal: 0, fontSize: 16 },
  oneLine: { height: ROW_ITEM_HEIGHT },
  lines: { lineHeight: LINE_HEIGHT, paddingVertical: (ROW_ITEM_HEIGHT - LINE_HEIGHT) / 2 },
})
