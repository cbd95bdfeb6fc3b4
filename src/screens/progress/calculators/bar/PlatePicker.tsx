/*
 * Offers the plates as buttons and marks those in use with their number. It keeps no state and
 * doesn't check for room: a press passes the plate to the caller, who decides whether it goes on.
 */
import { StyleSheet, View } from 'react-native'
import { Spacing, Text } from '#/ui'
import { OpacityTouchable } from '#/ui/buttons/OpacityTouchable'
import { PlateFace, shareOfSquare } from './PlateFace'
import type { Plate } from './plates'
import { useDrawingWidth } from './useDrawingWidth'

interface Props {
  plates: readonly Plate[]
  /** What is on one side of the bar. */
  values: readonly Plate[]
  onSelect: (plate: Plate) => void
}

export function PlatePicker({ plates, values, onSelect }: Props) {
  const size = 0.22 * useDrawingWidth()
  return (
    <View style={styles.plates}>
      {plates.map((plate) => {
        // Doubled because the values are those of one side: two plates of 10 there show as 4.
        const onBar = 2 * values.filter(({ weight }) => weight === plate.weight).length
        // Moves the number in to the corner of the plate's own square, less 4. At a share of 0.5
        // and a size of 88 that is 22 - 4 = 18, and a full-size plate gets -4.
        const corner = ((1 - shareOfSquare(plate)) * size) / 2 - 4
        return (
          <OpacityTouchable
            key={plate.weight}
            testID={`plate-${plate.weight}`}
            onPress={() => onSelect(plate)}
          >
            <PlateFace plate={plate} size={size} />
            {onBar > 0 && (
              <Text
                variant="footnote"
                weight="700"
                color="primary"
                tabular
                style={{ position: 'absolute', top: corner, start: corner }}
              >
                {onBar}
              </Text>
            )}
          </OpacityTouchable>
        )
      })}
    </View>
  )
}

const styles = StyleSheet.create({
  plates: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-evenly',
    gap: Spacing.Large,
  },
})
