/*
 * Draws a faint pattern of triangles in the upper end corner, hidden from screen readers and
 * letting touches through.
 */
import { StyleSheet, View } from 'react-native'
import { Path, Svg } from 'react-native-svg'
import { useTheme } from '#/ui'
import { range } from '#/utils/lists'

const TILE = 44
const COLUMNS = 3
const ROWS = 6

/** Four triangles that point away from the middle of a tile. */
const tileAt = (x: number, y: number) =>
  `M${x} ${y - 16}l5 7h-10z M${x + 16} ${y}l-7 5v-10z M${x} ${y + 16}l-5 -7h10z M${x - 16} ${y}l7 -5v10z`

/**
 * Built once for the module as a single path. Column centres lie at 22, 66 and 110, so 3 by 6
 * tiles fill 132 by 264.
 */
const pattern = range(ROWS)
  .flatMap((row) =>
    range(COLUMNS).map((column) => tileAt((column + 0.5) * TILE, (row + 0.5) * TILE)),
  )
  .join(' ')

export function OnboardingBackground() {
  const { colors } = useTheme()
  return (
    <View aria-hidden style={styles.corner}>
      <Svg width={COLUMNS * TILE} height={ROWS * TILE}>
        <Path d={pattern} fill={colors.Gray(colors.isDark ? 5 : 4)} opacity={0.5} />
      </Svg>
    </View>
  )
}

const styles = StyleSheet.create({
  corner: { position: 'absolute', top: TILE, end: 0, pointerEvents: 'none' },
})
