import { useState } from 'react'
import { type GestureResponderEvent, Pressable, StyleSheet, View } from 'react-native'
import { createStyleSheet, Radius, useStyles } from '#/ui'
import { min, orderBy } from '#/utils/lists'
import type { ChartPoint } from './types'

const REACH = 30
const RING = 14
const STEPS: Record<string, number> = { ArrowLeft: -1, ArrowRight: 1 }

interface Props {
  /** Where the dots are drawn. */
  points: readonly ChartPoint[]
  nameOf: (index: number) => string
  onPick: (index: number) => void
}

/**
 * Dots lie too close together for a button each. A press takes the nearest one; on a keyboard the
 * arrows choose one and Enter takes it.
 */
export function DotPicker({ points, nameOf, onPick }: Props) {
  const styles = useStyles(themed)
  const [chosen, setChosen] = useState<number>()
  const inOrder = orderBy(
    points.map((point, index) => ({ ...point, index })),
    ({ x }) => x,
  )
  const marked = inOrder.find(({ index }) => index === chosen)
  const current = marked ?? inOrder.at(-1)
  if (!current) return null

  function pick(index: number) {
    setChosen(index)
    onPick(index)
  }

  const press = ({ nativeEvent }: GestureResponderEvent) => {
    // In a browser this is the click itself. One that no finger made has no `detail` there, and no
    // place on Android (React Native 0.88).
    const click = nativeEvent as unknown as Partial<
      MouseEvent & { locationX: number; locationY: number }
    >
    const { offsetX: left = click.locationX, offsetY: top = click.locationY } = click
    if (click.detail === 0 || left === undefined || top === undefined) return pick(current.index)
    const distance = ({ x, y }: ChartPoint) => Math.hypot(x - left, y - top)
    const nearest = min(inOrder, distance)
    if (nearest && distance(nearest) <= REACH) pick(nearest.index)
  }

  return (
    <Pressable
      role="button"
      aria-label={nameOf(current.index)}
      onPress={press}
      onAccessibilityTap={() => pick(current.index)}
      onKeyDownCapture={({ nativeEvent: { key } }) => {
        const step = STEPS[key]
        if (step) setChosen((inOrder[inOrder.indexOf(current) + step] ?? current).index)
      }}
      style={StyleSheet.absoluteFill}
    >
      {marked && (
        <View style={[styles.ring, { left: marked.x - RING / 2, top: marked.y - RING / 2 }]} />
      )}
    </Pressable>
  )
}

const themed = createStyleSheet((colors) => ({
  ring: {
    position: 'absolute',
    width: RING,
    height: RING,
    borderRadius: Radius.Full,
    borderWidth: 2,
    borderColor: colors.SecondaryFill,
    pointerEvents: 'none',
  },
}))
