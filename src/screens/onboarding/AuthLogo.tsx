import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { ScreenHeight } from '#/platform/flags'
import { Colors, Text, Trenvo, useTheme } from '#/ui'

export function AuthLogo({ style }: { style?: StyleProp<ViewStyle> }) {
  const { colors } = useTheme()
  return (
    <View style={[authLogoStyles.logoContainer, style]}>
      <Text style={[authLogoStyles.logoTitle, colors.isDark && { color: Colors.WHITE }]}>
        Trenvo
      </Text>
      <Trenvo size={200} />
    </View>
  )
}

const authLogoStyles = StyleSheet.create({
  // Twice the height of what follows, so that the buttons stand at the bottom.
  logoContainer: { flex: 2, alignItems: 'center', marginTop: ScreenHeight / 4 },
  logoTitle: { fontSize: 30, fontWeight: 'bold', marginTop: 10, marginBottom: 40 },
})
