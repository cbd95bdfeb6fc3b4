/*
 * Renders small, inactive text. The caller's props follow the defaults, and `style` comes after
 * both sets of margins, so any of them can be overridden.
 */
import { Spacing } from '../../layout/spacing'
import { Text, type ThemedTextProps } from '../../text/Text'
import { captionMargins } from './rowMeasures'

/** A footnote under rows, or anywhere else on a screen. */
export function FooterRow({
  isNewDesign,
  style,
  ...rest
}: ThemedTextProps & { isNewDesign?: boolean }) {
  const margins = { marginTop: Spacing.Base, marginBottom: Spacing.Base }
  return (
    <Text
      variant="footnote"
      color="inactive"
      {...rest}
      style={[margins, captionMargins(isNewDesign), style]}
    />
  )
}
