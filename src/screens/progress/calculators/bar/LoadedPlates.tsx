/*
 * Shows the plates of one side as overlapping stacks, one for each kind, and below them the sum
 * that leads to the total. Both come from the same grouping, so each stack matches one summand. An
 * empty side keeps the height of the row but shows no sum.
 */
import { StyleSheet, View } from 'react-native'
import { useLocalize } from '#/localization/LocalizationContext'
import { inBrackets, toPhrase } from '#/localization/sentence'
import { Spacing, Text } from '#/ui'
import { arrGroupBy, range } from '#/utils/lists'
import { totalWeight } from './loading'
import { PlateFace, shareOfSquare } from './PlateFace'
import type { Plate } from './plates'
import { useDrawingWidth } from './useDrawingWidth'

/** How much of each further plate of a stack shows. */
const OVERHANG = 10

/** The plates of one side in stacks, and how they add up. */
export function LoadedPlates({ side, barWeight }: { side: readonly Plate[]; barWeight: number }) {
  const { t } = useLocalize()
  const size = 0.18 * useDrawingWidth()
  const stacks = arrGroupBy(side, (plate) => plate)
  // Each summand counts both sides. For 20, 20 and 5 on a bar of 20 the terms are 20, 80 and 10,
  // and the total is 110.
  const summands = [
    toPhrase(`${barWeight}`, inBrackets(t('bar_calculator.barbell'))),
    ...stacks.map(({ value }) => totalWeight(value)),
  ]

  // A small plate leaves a blank border in its square, which the negative margins take back: at a
  // share of 0.5 and a size of 80 they are -20 on each side. Within a stack, each further face
  // starts 10 after the one before, so three faces of 80 take up 100.
  return (
    <>
      <View style={styles.section}>
        <Text role="heading" aria-level={2} variant="headline">
          {t('bar_calculator.plates_per_side')}
        </Text>
        <View testID="plates-per-side" style={[styles.stacks, { minHeight: size }]}>
          {stacks.map(({ key: plate, value }) => (
            <View
              key={plate.weight}
              style={[styles.stack, { marginHorizontal: ((shareOfSquare(plate) - 1) * size) / 2 }]}
            >
              {range(value.length).map((place) => (
                <View key={place} style={place > 0 && { marginStart: OVERHANG - size }}>
                  <PlateFace plate={plate} size={size} />
                </View>
              ))}
            </View>
          ))}
        </View>
      </View>
      {side.length > 0 && (
        <View style={styles.section}>
          <Text role="heading" aria-level={2} variant="headline">
            {t('bar_calculator.calculation')}
          </Text>
          <Text testID="bar-calculation" tabular>
            {summands.join(' + ')} = {totalWeight(side, barWeight)}
          </Text>
        </View>
      )}
    </>
  )
}

const styles = StyleSheet.create({
  section: { gap: Spacing.Base },
  stacks: { flexDirection: 'row', flexWrap: 'wrap', gap: Spacing.Base },
  stack: { flexDirection: 'row' },
})
