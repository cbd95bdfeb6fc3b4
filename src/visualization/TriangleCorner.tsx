import { useId } from 'react'
import { StyleSheet, View } from 'react-native'
import { Defs, FeDropShadow, Filter, Polygon, Svg } from 'react-native-svg'
import { Colors } from '#/ui'

/** Room below the wedge for its shadow. */
const MARGIN = 20

interface Props {
  edge: 'top' | 'bottom'
  size: number
  /** How far its right end lies beyond the card. */
  overhang?: number
}

/** A flat wedge along an edge of the share card. A view's shadow would fall from its whole box. */
export function TriangleCorner({ edge, size, overhang = 0 }: Props) {
  const shadowId = useId()
  const [width, height] = [400 * size, 50 * size]
  return (
    <View
      style={[
        styles[edge],
        // On a wide card it grows, or it would begin in the middle of the edge.
        { width, minWidth: `${size * 100}%`, height: height + MARGIN, right: -overhang },
      ]}
    >
      <Svg
        width="100%"
        height="100%"
        viewBox={`0 0 ${width} ${height + MARGIN}`}
        preserveAspectRatio="none"
      >
        <Defs>
          <Filter id={shadowId} height="150%">
            <FeDropShadow dx={0} dy={2.5} stdDeviation={4} floodOpacity={0.1} />
          </Filter>
        </Defs>
        <Polygon
          points={`0,0 ${width},0 0,${height}`}
          fill={Colors.GRAY_LIGHT_5}
          filter={`url(#${shadowId})`}
        />
      </Svg>
    </View>
  )
}

const styles = StyleSheet.create({
  top: { position: 'absolute', top: 0 },
  bottom: { position: 'absolute', bottom: 0, transform: [{ rotate: '180deg' }] },
})
