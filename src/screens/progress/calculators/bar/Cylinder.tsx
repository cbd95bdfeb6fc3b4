/*
 * Paints a rounded rectangle with a vertical gradient, dark at both edges and lightest just above
 * the middle, so that a flat shape looks round.
 */
import { useId } from 'react'
import Svg, { Defs, LinearGradient, Rect, Stop } from 'react-native-svg'
import { Colors } from '#/ui'

interface Props {
  color: string
  width: number
  height: number
}

/** Something round that lies along the bar, seen from the side. */
export function Cylinder({ color, width, height }: Props) {
  // The fill finds its gradient by id, so each cylinder needs its own or it could take another's
  // colours.
  const shading = useId()
  const edge = Colors.scaleLightness(color, 0.62)
  // The inset of 0.25 is half the stroke, which keeps the outline inside the drawing. At 10 by 40
  // the corner radius is the least of 3, 2.5 and 5, so 2.5.
  return (
    <Svg width={width} height={height}>
      <Defs>
        <LinearGradient id={shading} x1="0" y1="0" x2="0" y2="1">
          <Stop offset="0" stopColor={edge} />
          <Stop offset="0.25" stopColor={color} />
          <Stop offset="0.45" stopColor={Colors.scaleLightness(color, 1.2)} />
          <Stop offset="0.7" stopColor={color} />
          <Stop offset="1" stopColor={edge} />
        </LinearGradient>
      </Defs>
      <Rect
        x={0.25}
        y={0.25}
        width={width - 0.5}
        height={height - 0.5}
        rx={Math.min(3, width / 4, height / 8)}
        fill={`url(#${shading})`}
        stroke={edge}
        strokeWidth={0.5}
      />
    </Svg>
  )
}
