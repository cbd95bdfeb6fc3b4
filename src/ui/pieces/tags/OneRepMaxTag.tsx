/*
 * Shows a value in a small filled box whose colours come from the active palette.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native'
import { Radius } from '../../layout/radius'
import { Text } from '../../text/Text'
import { createStyleSheet, useStyles } from '../../theme/styleSheets'

interface Props {
  value: string | number
  style?: StyleProp<ViewStyle>
}

export function OneRepMaxTag({ value, style }: Props) {
  const styles = useStyles(themed)
  return (
    <View style={[styles.row, style]}>
      <View style={styles.box}>
        <Text variant="caption1" weight="700" color="appearance">
          {value}
        </Text>
      </View>
    </View>
  )
}

/**
 * The row keeps the box as wide as its text; as a direct child of a column it would be stretched
 * to the full width by default.
 */
const themed = createStyleSheet((colors) => ({
  row: { flexDirection: 'row' },
  box: {
    paddingVertical: 1,
    paddingHorizontal: 2,
    borderRadius: Radius.Tiny,
    backgroundColor: colors.Secondary,
  },
}))
