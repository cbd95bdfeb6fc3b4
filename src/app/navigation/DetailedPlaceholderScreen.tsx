import { StyleSheet, View } from 'react-native'
import { Trenvo, useTheme } from '#/ui'

export default function DetailedPlaceholderScreen() {
  const { colors } = useTheme()
  const look = colors.isDark
    ? { fill: colors.Gray(2) }
    : { fill: colors.Background, strokeColor: colors.Gray(1) }
  return (
    <View style={styles.pane}>
      <Trenvo size={200} {...look} />
    </View>
  )
}

const styles = StyleSheet.create({
  pane: { flex: 1, alignItems: 'center', justifyContent: 'center' },
})
