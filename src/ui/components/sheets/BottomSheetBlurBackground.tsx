/*
 * Paints the ground of a sheet: a blur stretched over its parent, turned off where the theme has
 * no `TransparentHeader`. It has to be the panel's first child, so that the content is drawn over
 * it.
 */
import { StyleSheet } from 'react-native'
import { BlurViewIos } from '../../images/BlurViewIos'
import { Radius } from '../../layout/radius'
import { createStyleSheet, useStyles } from '../../theme/styleSheets'
import { useTheme } from '../../theme/ThemeContext'

/** Fills the panel it stands in. */
export function BottomSheetBlurBackground() {
  const { colors } = useTheme()
  const styles = useStyles(themed)
  return (
    <BlurViewIos
      blurType={colors.SheetBlurType}
      disabled={!colors.TransparentHeader}
      style={[StyleSheet.absoluteFill, styles.shape]}
      viewStyle={styles.solid}
    />
  )
}

/**
 * The lower edge gets neither rounding nor border, because the panel stands on the bottom of its
 * room.
 */
const themed = createStyleSheet((colors) => ({
  shape: {
    borderTopLeftRadius: Radius.XLarge,
    borderTopRightRadius: Radius.XLarge,
    borderCurve: 'continuous',
    overflow: 'hidden',
  },
  solid: {
    backgroundColor: colors.Keyboard.Background,
    borderColor: colors.Border,
    borderWidth: StyleSheet.hairlineWidth,
    borderBottomWidth: 0,
  },
}))
