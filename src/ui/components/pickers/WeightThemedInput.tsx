/*
 * Puts a decimal text field and the weight unit from the user store in one row. The caller's other
 * props go on to the field after its defaults, so they can replace its input mode, test id or
 * label.
 */
import { View } from 'react-native'
import { useUserStore } from '#/auth/userStore'
import { isIOS } from '#/platform/flags'
import { Radius } from '../../layout/radius'
import { Text } from '../../text/Text'
import { tabularDigits } from '../../text/typography'
import { createStyleSheet, useStyles } from '../../theme/styleSheets'
import { ThemedTextInput, type ThemedTextInputProps } from '../rows/ThemedTextInput'

/** A small field for a weight, with the user's unit after it. */
export function WeightThemedInput({
  width = 120,
  style,
  ...field
}: ThemedTextInputProps & { width?: number }) {
  const styles = useStyles(themed)
  const unit = useUserStore(({ user }) => user.weightUnit)
  // The caller's style stands after the width, so a width inside it wins over the prop. Without a
  // label from the caller the field is named by its unit.
  return (
    <View style={styles.line}>
      <ThemedTextInput
        inputMode="decimal"
        testID="load-the-bar-input"
        aria-label={unit}
        weight="500"
        {...field}
        style={[styles.field, { width }, style]}
      />
      <Text size={16} weight="500">
        {unit}
      </Text>
    </View>
  )
}

const themed = createStyleSheet((colors) => ({
  line: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  field: {
    ...tabularDigits,
    height: isIOS ? 32 : 44,
    fontSize: 16,
    textAlign: 'center',
    borderRadius: Radius.Small,
    backgroundColor: colors.Gray(colors.isDark ? 5 : 6),
  },
}))
