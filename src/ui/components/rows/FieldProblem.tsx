import { StyleSheet } from 'react-native'
import { Spacing } from '../../layout/spacing'
import { Text } from '../../text/Text'
import type { ThemedTextInputProps } from './ThemedTextInput'

/** Below a field. A screen reader has it with the name of the field. */
export function FieldProblem({ problem }: Pick<ThemedTextInputProps, 'problem'>) {
  if (!problem) return null
  return (
    <Text aria-hidden variant="footnote" color="error" style={styles.text}>
      {problem.text}
    </Text>
  )
}

const styles = StyleSheet.create({
  text: { marginHorizontal: Spacing.Large, marginBottom: Spacing.Base },
})
