import { InputRow, type InputRowProps } from '#/ui/components/rows/InputRow'

/** A row for a short number. Its keypad loses the decimal key once that has been used. */
export function DecimalRow(props: InputRowProps & { value: string }) {
  return (
    <InputRow
      inputMode={/[.,]/.test(props.value) ? 'numeric' : 'decimal'}
      maxLength={5}
      autoCorrect={false}
      {...props}
    />
  )
}
