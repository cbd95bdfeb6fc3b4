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
  const styles = useStyles(themed)
  return (
    <ThemedTouchable
      ref={ref}
      onPress={onPress}
      style={[styles.button, isStacked && styles.stacked]}
    >
      <Text variant="callout" {...looks[button.style ?? 'default']} style={styles.text}>
        {button.text}
      </Text>
    </ThemedTouchable>
  )
}

const looks = {
  default: { color: 'primary', weight: '400' },
  cancel: { weight: '600' },
  destructive: { color: 'error', weight: '600' },
} as const

const themed = createStyleSheet((colors) => ({
  button: {
    flexGrow: 1,
    minWidth: '50%',
    // A long text wraps: the card clips what is wider than itself.
    maxWidth: '100%',
    minHeight: 46,
    alignItems: 'center',
    justifyContent: 'center',
    padding: 8,
    borderTopWidth: 1,
    borderStartWidth: 1,
    borderColor: colors.Gray(3),
  },
  stacked: { minWidth: '100%' },
  text: { textAlign: 'center' },
}))
