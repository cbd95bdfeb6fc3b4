/*
 * Places a fixed "NEW" strip, 100 wide, at the end side of its parent and turns it across the
 * corner.
 */
import { View } from 'react-native'
import { app } from '#/platform/app'
import { Text } from '../../text/Text'
import { createStyleSheet, useStyles } from '../../theme/styleSheets'

/** A ribbon across the top corner of a card that clips its content. */
export function NewTag() {
  const styles = useStyles(themed)
  // In right-to-left layouts "end" is the left side, so the slope has to be mirrored as well.
  const rotate = app.isRTL() ? '-40deg' : '40deg'
  return (
    <View style={[styles.ribbon, { transform: [{ rotate }] }]}>
      <Text variant="caption1" weight="900" color="appearance">
        NEW
      </Text>
    </View>
  )
}

const themed = createStyleSheet((colors) => ({
  ribbon: {
    position: 'absolute',
    top: 9,
    end: -30,
    width: 100,
    zIndex: 100,
    alignItems: 'center',
    backgroundColor: colors.Primary,
  },
}))
