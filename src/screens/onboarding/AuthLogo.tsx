import { type StyleProp, StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native'
import { Colors, Text, Trenvo, useTheme } from '#/ui'

/** What the logo needs with the buttons below it. */
const LEAST_HEIGHT = 360

export function AuthLogo({ style }: { style?: StyleProp<ViewStyle> }) {
  const { colors } = useTheme()
  const { height } = useWindowDimensions()
  const marginTop = Math.max(0, Math.min(height / 4, height - LEAST_HEIGHT))
  return (
    <View style={[authLogoStyles.logoContainer, { marginTop }, style]}>
      <Text style={[authLogoStyles.logoTitle, colors.isDark && { color: Colors.WHITE }]}>
        Trenvo
      </Text>
      <Trenvo size={200} />
    </View>
  )
}

const authLogoStyles = StyleSheet.create({
  // Twice the height of what follows, so that the buttons stand at the bottom.
  logoContainer: { flex: 2, alignItems: 'center' },
  logoTitle: { fontSize: 30, fontWeight: 'bold', marginTop: 10, marginBottom: 40 },
})
