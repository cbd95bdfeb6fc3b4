/*
 * Draws the themed text input as a tall, centred field with a border in the primary colour.
 */
import { Radius } from '../../layout/radius'
import { createStyleSheet, useStyles } from '../../theme/styleSheets'
import { ThemedTextInput, type ThemedTextInputProps } from '../rows/ThemedTextInput'

/** The one field of a screen that asks one question. */
export function ThemedLargeInput({ style, ...rest }: ThemedTextInputProps) {
  // The field's style comes last: a caller's style can add to it, but not change its height or
  // border.
  return <ThemedTextInput {...rest} style={[style, useStyles(themed).field]} />
}

const themed = createStyleSheet((colors) => ({
  field: {
    height: 50,
    borderRadius: Radius.Small,
    borderWidth: 1.5,
    borderColor: colors.Primary,
    textAlign: 'center',
    fontSize: 18,
    fontWeight: '500',
  },
}))
