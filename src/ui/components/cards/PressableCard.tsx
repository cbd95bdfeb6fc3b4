/*
 * Puts a `ThemedTouchable` into a raised, clipped box. The outer view has the colour and the place
 * in the layout, and the touchable fills it and takes the remaining props.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native'
import { ThemedTouchable, type ThemedTouchableProps } from '../../buttons/ThemedTouchable'
import { THEMED_BORDER_RADIUS } from '../../layout/measures'
import { contextMenuLongPressFix } from '../../menus/WrappedContextMenu'
import { createStyleSheet, useStyles } from '../../theme/styleSheets'

interface Props extends ThemedTouchableProps {
  rootStyle?: StyleProp<ViewStyle>
}

/** The grey card. One that holds buttons of its own needs `role="group"`. */
export function PressableCard({ rootStyle, style, ...rest }: Props) {
  const styles = useStyles(themed)
  // `background` follows `rootStyle`, so a caller can change margins or size but not this colour.
  // `rest` follows the long-press props and can replace them.
  return (
    <View style={[styles.card, rootStyle, styles.background]}>
      <ThemedTouchable {...contextMenuLongPressFix} {...rest} style={[styles.surface, style]} />
    </View>
  )
}

const themed = createStyleSheet((colors) => ({
  card: {
    flexGrow: 1,
    flexShrink: 1,
    borderRadius: THEMED_BORDER_RADIUS,
    borderCurve: 'continuous',
    overflow: 'hidden',
    elevation: 3,
  },
  background: { backgroundColor: colors.Gray(6) },
  surface: { flexGrow: 1, padding: 16, borderRadius: THEMED_BORDER_RADIUS },
}))
