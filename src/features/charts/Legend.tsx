import { StyleSheet, View } from 'react-native'
import { Radius, Text } from '#/ui'
import { KEEPS_COLOR } from '#/ui/theme/keepsColor'
import type { Line } from './kit/types'

/** The colour is in a mark beside the name: as text, half of the lines' colours are too faint. */
export function Legend({ lines }: { lines: readonly Pick<Line, 'title' | 'color'>[] }) {
  return (
    <View style={styles.legend}>
      {lines.map(({ title, color }) => (
        <View key={color} style={styles.item}>
          <View style={[styles.mark, { backgroundColor: color }]} />
          <Text variant="footnote" weight="500">
            {title}
          </Text>
        </View>
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  legend: { flexDirection: 'row', flexWrap: 'wrap', flexShrink: 1, columnGap: 14 },
  item: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  mark: { ...KEEPS_COLOR, width: 9, height: 9, borderRadius: Radius.Full },
})
