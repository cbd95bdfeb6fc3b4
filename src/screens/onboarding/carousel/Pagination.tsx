/*
 * Draws one pressable bar per slide, filled according to the shared scroll position. A press
 * reports the index and changes nothing here; the bar fills as the list actually scrolls.
 */
import { Pressable, StyleSheet, View } from 'react-native'
import Animated, { type SharedValue } from 'react-native-reanimated'
import { Radius, Spacing, useTheme } from '#/ui'
import { KEEPS_COLOR } from '#/ui/theme/keepsColor'
import { type SlidePosition, useFill } from './motion'

interface Props {
  /** The slides' titles. */
  keys: string[]
  scrollX: SharedValue<number>
  width: number
  onPress: (index: number) => void
}

/**
 * Each title serves as React key and as spoken label, so two slides must not share one.
 */
export function Pagination({ keys, onPress, ...position }: Props) {
  return (
    <View style={styles.row}>
      {keys.map((key, index) => (
        <PaginationItem
          key={key}
          {...position}
          index={index}
          label={key}
          onPress={() => onPress(index)}
        />
      ))}
    </View>
  )
}

function PaginationItem(props: SlidePosition & { label: string; onPress: () => void }) {
  const { label, onPress, ...position } = props
  const { colors } = useTheme()
  // For index 1 and a width of 390 the fill runs from offset 10 to 380, so 195 gives 50%. The
  // first bar is full from the start, as its range ends below 0.
  const fill = useFill(position)
  return (
    <Pressable role="button" aria-label={label} onPress={onPress} style={styles.touchArea}>
      <View style={[styles.bar, { backgroundColor: colors.Gray(5) }]}>
        <Animated.View style={[styles.fill, { backgroundColor: colors.Primary }, fill]} />
      </View>
    </Pressable>
  )
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingHorizontal: Spacing.Base,
  },
  touchArea: { flex: 1, paddingVertical: 18, paddingHorizontal: Spacing.Base },
  bar: { ...KEEPS_COLOR, height: 6, borderRadius: Radius.Full, overflow: 'hidden' },
  fill: { height: 6, borderRadius: Radius.Full },
})
