/*
 * Draws the shaft, the collar and the sleeve of a bar from left to right, with the plates laid
 * over the sleeve. All measures are in drawing units and pass through one scale, so the
 * proportions hold on every width. The component keeps no state: the plates come from the caller,
 * and a press only reports an index.
 */
import { PixelRatio, StyleSheet, View } from 'react-native'
import { LeftToRight } from '#/features/pickers/LeftToRight'
import { useLocalize } from '#/localization/LocalizationContext'
import { Colors, useTheme } from '#/ui'
import { OpacityTouchable } from '#/ui/buttons/OpacityTouchable'
import { Cylinder } from './Cylinder'
import { FULL_HEIGHT, type Plate, SLEEVE_LENGTH } from './plates'
import { useDrawingWidth } from './useDrawingWidth'

interface Props {
  /** From the collar outwards. */
  value?: readonly Plate[]
  /**
   * Gets the place in value, counted from the collar. Without it the plates are plain views and
   * can't be pressed.
   */
  onRemove?: (index: number) => void
  /** In drawing units. */
  height?: number
}

/** One end of a bar, with its plates. */
export function Barbell({ value = [], onRemove, height = FULL_HEIGHT }: Props) {
  const { t } = useLocalize()
  const { isDark } = useTheme().colors
  // A drawing width of 393 gives a scale of 1.5, so a plate 10 units thick is drawn 15 points
  // wide.
  const scale = (1.5 * useDrawingWidth()) / 393
  const steel = isDark ? Colors.GRAY_DARK_2 : Colors.GRAY_LIGHT_2
  // Lengths are rounded to whole device pixels so that neighbouring pieces meet on a pixel edge.
  // Diameters have no neighbour to meet and stay exact.
  const piece = (color: string, length: number, diameter: number) => (
    <Cylinder
      color={color}
      width={PixelRatio.roundToNearestPixel(length * scale)}
      height={diameter * scale}
    />
  )

  return (
    <LeftToRight style={[styles.line, { height: height * scale }]}>
      {piece(steel, 40, 6.5)}
      {piece(steel, 7, 17)}
      <View style={styles.line}>
        {piece(steel, SLEEVE_LENGTH, 11)}
        <View style={[styles.line, styles.plates]}>
          {value.map((plate, index) => {
            // The same weight may be on the bar several times, so the index is needed to keep the
            // keys unique.
            const key = `${index}: ${plate.weight}`
            const side = piece(plate.color, plate.thickness, plate.height)
            return onRemove ? (
              <OpacityTouchable
                key={key}
                aria-label={`${t('common.button.delete')} ${plate.weight} ${plate.units}`}
                onPress={() => onRemove(index)}
                style={[styles.line, { height: height * scale }]}
              >
                {side}
              </OpacityTouchable>
            ) : (
              <View key={key}>{side}</View>
            )
          })}
        </View>
      </View>
    </LeftToRight>
  )
}

/**
 * Being absolute, the plates start at the collar and add nothing to the width of the drawing.
 */
const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', alignSelf: 'center' },
  plates: { position: 'absolute', left: 0 },
})
