/*
 * Draws a row of a reorderable list and starts its drag. Both ways of lifting it, the long press
 * and the browser's handle, end in `begin`, which calls the list's `drag`. The list answers
 * through `isActive`, and from that the row takes its lifted look. The move buttons get the same
 * props, as a way to reorder without dragging.
 */
import { StyleSheet, View } from 'react-native'
import Animated from 'react-native-reanimated'
import { isWeb } from '#/platform/flags'
import { HapticFeedback } from '#/services/haptics'
import { Touchable } from '../../buttons/Touchable'
import { Icon } from '../../icons/Icon'
import { Spacing } from '../../layout/spacing'
import { besideBackSwipe } from '../../lists/besideBackSwipe'
import type { DraggableRowInfo } from '../../lists/DraggableRow'
import { MoveButtons } from '../../lists/MoveButtons'
import { placeSlider } from '../../lists/placeSlider'
import { useLift } from '../../lists/useLift'
import { Text } from '../../text/Text'
import { setOpacity } from '../../theme/colorMath'
import { useTheme } from '../../theme/ThemeContext'

/** A named row that a long press lifts. In a browser its handle lifts it at once. */
export function AnimatableDraggableItem(props: DraggableRowInfo<{ name: string }>) {
  const { item, drag, isActive } = props
  const { colors } = useTheme()
  const lift = useLift(isActive, 5)

  function begin() {
    // In a browser the handle lies inside the touchable, so a press held there can arrive twice:
    // at once from the pointer, and after 200 ms as a long press. Once the row is active, the
    // second call neither vibrates nor starts another drag.
    if (isActive) return
    HapticFeedback.TriggerIos('impactMedium')
    drag()
  }

  return (
    <Animated.View
      style={[styles.row, { backgroundColor: setOpacity(colors.BackgroundSecondary, 0.9) }, lift]}
    >
      <Touchable
        {...placeSlider(item.name, props)}
        hitSlop={besideBackSwipe()}
        delayLongPress={200}
        onLongPress={begin}
        style={styles.touchable}
      >
        <Text variant="navigationSmall" style={styles.name}>
          {item.name}
        </Text>
        <View testID="drag-handle" onPointerDown={isWeb ? begin : undefined} style={styles.handle}>
          <Icon name="reorder-three-outline" size={30} color={colors.Gray(2)} />
        </View>
      </Touchable>
      <MoveButtons name={item.name} {...props} />
    </Animated.View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingEnd: Spacing.Base },
  touchable: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    paddingStart: Spacing.Horizontal,
    outlineOffset: -2,
  },
  name: { flex: 1, paddingVertical: 8, lineHeight: 30 },
  handle: { paddingVertical: 8, paddingHorizontal: Spacing.Base },
})
