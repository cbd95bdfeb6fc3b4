/*
 * Draws one large `Trenvo` in a gray of the theme, centred on a screen that is otherwise empty.
 */
import { StyleSheet, View } from 'react-native'
import { Trenvo, useTheme } from '#/ui'

export default function DetailedPlaceholderScreen() {
  const { colors } = useTheme()
  return (
    <View style={styles.pane}>
      <Trenvo size={200} color={colors.Gray(2)} />
    </View>
  )
}

const styles = StyleSheet.create({
  pane: { flex: 1, alignItems: 'center', justifyContent: 'center' },
})
