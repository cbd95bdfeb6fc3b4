/*
 * Draws a bordered text button that fades while pressed, in colours taken from the theme. A long
 * title cannot push it wider than its parent.
 */
import { Radius } from '../layout/radius'
import { Text } from '../text/Text'
import { createStyleSheet, useStyles } from '../theme/styleSheets'
import { OpacityTouchable } from './OpacityTouchable'

interface Props {
  title: string
  onPress?: () => void
  disabled?: boolean
}

export function SmallButton({ title, onPress, disabled }: Props) {
  const styles = useStyles(themed)
  // `styles.disabled` comes second and replaces only the border colour; the text turns inactive by
  // its own prop, and the gray background stays.
  return (
    <OpacityTouchable
      onPress={onPress}
      disabled={disabled}
      hitSlop={TOUCH_MARGIN}
      style={[styles.button, disabled && styles.disabled]}
    >
      <Text weight="500" color={disabled ? 'inactive' : undefined}>
        {title}
      </Text>
    </OpacityTouchable>
  )
}

const TOUCH_MARGIN = { top: 7, bottom: 7 }

const themed = createStyleSheet((colors) => ({
  button: {
    maxWidth: '100%',
    padding: 5,
    marginVertical: 4,
    borderRadius: Radius.Small,
    borderWidth: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.Gray(5),
    borderColor: colors.Primary,
  },
  disabled: { borderColor: colors.Inactive },
}))
