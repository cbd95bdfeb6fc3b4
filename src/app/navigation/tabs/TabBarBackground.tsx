import { StyleSheet } from 'react-native'
import { Navigation } from '#/navigation/navigationService'
import { BlurViewIos, useTheme } from '#/ui'

/** The blur behind a translucent tab bar, which also tells how tall the bar really is. */
export function TabBarBackground() {
  const { colors } = useTheme()
  if (!colors.TransparentHeader) return null
  return (
    <BlurViewIos
      blurType={colors.SheetBlurType}
      style={StyleSheet.absoluteFill}
      onLayout={({ nativeEvent }) => Navigation.setBottomTabHeight(nativeEvent.layout.height)}
    />
  )
}
