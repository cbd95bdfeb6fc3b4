/*
 * Draws the short bar that `SheetPanel` puts inside its pressable grabber; the bar itself handles
 * no press and holds no state.
 */
import { View } from 'react-native'
import { createStyleSheet, useStyles } from '../../theme/styleSheets'

/** The grabber at the top of a sheet. */
export function BottomSheetHandleComponent() {
  return <View testID="sheet-handle" style={useStyles(themed).bar} />
}

const themed = createStyleSheet((colors) => ({
  bar: {
    alignSelf: 'center',
    width: 64,
    height: 4,
    marginVertical: 8,
    borderRadius: 5,
    backgroundColor: colors.Gray(1),
  },
}))
