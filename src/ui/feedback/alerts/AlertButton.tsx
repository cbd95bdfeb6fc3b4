import type { DialogButton } from '#/platform/dialogs/types'
import { ThemedTouchable } from '../../buttons/ThemedTouchable'
import { Text } from '../../text/Text'
import { createStyleSheet, useStyles } from '../../theme/styleSheets'

export interface Focusable {
  focus: () => void
}

interface Props {
  ref?: (element: Focusable | null) => void
  button: DialogButton
  /** Takes a line of its own, as any button does whose text needs more than half of one. */
  isStacked: boolean
  onPress: () => void
}

export function AlertButton({ ref, button, isStacked, onPress }: Props) {
  const styles = useStyles(sheet)
  return (
    <ThemedTouchable
      ref={ref}
      onPress={onPress}
      style={[styles.button, isStacked && styles.stacked]}
    >
      <Text
        variant="callout"
        color="primary"
        weight={button.style === 'cancel' ? '600' : '400'}
        style={styles.text}
      >
        {button.text}
      </Text>
    </ThemedTouchable>
  )
}

const sheet = createStyleSheet((colors) => ({
  button: {
    flexGrow: 1,
    minWidth: '50%',
    minHeight: 46,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 8,
    borderTopWidth: 1,
    borderStartWidth: 1,
    borderColor: colors.Gray(2),
  },
  stacked: { minWidth: '100%' },
  text: { textAlign: 'center' },
}))
