import { StyleSheet } from 'react-native'
import { BlurViewIos, Colors, useTheme } from '#/ui'

/** Veils what scrolls under a transparent header; plain where the palette has none. */
export function HeaderBackground() {
  const { colors } = useTheme()
  const tint = Colors.setOpacity(colors.Background, colors.TransparentHeader ? 0.7 : 1)
  return (
    <BlurViewIos
      blurType={colors.Mode}
      disabled={!colors.TransparentHeader}
      style={[StyleSheet.absoluteFill, { backgroundColor: tint }]}
    />
  )
}
