/*
 * Draws the app's name in heavy italics; a style passed in wins over these defaults.
 */
import { type StyleProp, StyleSheet, type TextStyle } from 'react-native'
import { Text } from '#/ui'

export const Logotype = ({ style }: { style?: StyleProp<TextStyle> }) => (
  <Text style={[styles.text, style]}>Trenvo</Text>
)

const styles = StyleSheet.create({
  text: { fontStyle: 'italic', fontWeight: '900', fontSize: 25, letterSpacing: -1 },
})
