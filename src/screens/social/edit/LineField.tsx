import { StyleSheet } from 'react-native'
import { Divider, Spacing, Text } from '#/ui'
import { ThemedTextInput, type ThemedTextInputProps } from '#/ui/components/rows/ThemedTextInput'

interface Props extends ThemedTextInputProps {
  value: string
  maxLength: number
  /** In place of the count of characters left. */
  footer?: string
}

/** The one field of a screen, on a line. */
export function LineField({ footer, ...field }: Props) {
  const { value, maxLength, problem } = field
  return (
    <>
      <ThemedTextInput autoFocus {...field} style={styles.field} />
      <Divider />
      <Text
        variant="footnote"
        color={problem ? 'error' : 'inactive'}
        tabular
        style={footer ? styles.footer : styles.count}
      >
        {problem?.text ?? footer ?? `${maxLength - value.length} / ${maxLength}`}
      </Text>
    </>
  )
}

const styles = StyleSheet.create({
  // The caret shows where the focus is.
  field: {
    paddingVertical: 11,
    fontSize: 17,
    lineHeight: 22,
    outlineWidth: 0,
    outlineStyle: 'solid',
  },
  footer: { marginTop: Spacing.Base * 2 },
  count: { marginTop: Spacing.Base, alignSelf: 'flex-end' },
})
