/*
 * Draws a plate from the front as concentric circles, with its weight above the hub and its unit
 * below. The drawing works in hundredths of the size, while the labels are ordinary text laid over
 * it and have to be converted to points.
 */
import { StyleSheet, View } from 'react-native'
import Svg, { Circle } from 'react-native-svg'
import { Colors, Text, useTheme } from '#/ui'
import { FULL_HEIGHT, type Plate } from './plates'

interface Props {
  plate: Plate
  /** Of the square that a full-size plate fills. */
  size: number
}

/** The share of its square that a plate fills. True to scale, the smallest would hold no label. */
export const shareOfSquare = ({ height }: Plate) => Math.sqrt(height / FULL_HEIGHT)

export function PlateFace({ plate, size }: Props) {
  const { weight, units, color, isSmall, fontColor = Colors.FONT_WHITE } = plate
  const { colors } = useTheme()
  // All in hundredths of the size.
  const radius = 49 * shareOfSquare(plate)
  // The hub grows slightly with the weight: 20 gives (2.5 + 40) / 2 = 21.25. Small plates have a
  // fixed one, to leave room for the labels.
  const hub = isSmall ? 7.5 : (weight / 8 + 40) / 2
  const rim = radius * 0.9
  const shade = Colors.scaleLightness(color, 0.78)

  // Centres the text halfway between hub and rim, upwards for -1. With a hub of 21.25, a rim of
  // 44.1 and a size of 200, the shift is 65.35 points. The system's font scaling is off because
  // the text must fit the drawn ring.
  const label = (text: string | number, side: -1 | 1, fontSize: number) => (
    <Text
      size={(fontSize * size) / 100}
      weight="700"
      allowFontScaling={false}
      style={[
        styles.label,
        { color: fontColor, transform: [{ translateY: (side * (hub + rim) * size) / 200 }] },
      ]}
    >
      {text}
    </Text>
  )

  return (
    <View
      accessible
      role="img"
      aria-label={`${weight} ${units}`}
      style={[styles.face, { width: size, height: size }]}
    >
      <Svg width={size} height={size} viewBox="-50 -50 100 100">
        <Circle r={radius} fill={color} stroke={shade} strokeWidth={1.2} />
        <Circle r={rim} fill="none" stroke={shade} strokeWidth={isSmall ? 0.5 : 1.2} />
        <Circle r={hub} fill={Colors.GRAY_LIGHT_3} stroke={shade} strokeWidth={0.8} />
        {!isSmall && <Circle r={10} fill={Colors.GRAY_LIGHT_1} />}
        <Circle r={5.5} fill={colors.Background} stroke={Colors.GRAY_DARK_2} strokeWidth={0.8} />
      </Svg>
      {label(weight, -1, isSmall ? radius / 2.1 : 18)}
      {label(units, 1, isSmall ? radius / 2.8 : 13)}
    </View>
  )
}

const styles = StyleSheet.create({
  face: { alignItems: 'center', justifyContent: 'center' },
  label: { position: 'absolute' },
})
