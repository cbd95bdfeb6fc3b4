import { type StyleProp, View, type ViewStyle } from 'react-native'
import { Radius } from '../layout/radius'
import { createStyleSheet, useStyles } from '../theme/styleSheets'

/** The strip at the top of a modal page by which it can be pulled down. */
export function HeaderBackdrop({ style }: { style?: StyleProp<ViewStyle> }) {
  const styles = useStyles(themed)
  return (
    <View style={[styles.strip, style]}>
      <View style={styles.grabber} />
    </View>
  )
}

const themed = createStyleSheet((colors) => ({
  strip: {
    height: 26,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.Gray(6),
  },
  grabber: { width: 35, height: 4, borderRadius: Radius.Full, backgroundColor: colors.Gray(2) },
}))
