/*
 * Lays out four fixed figures in a two-column grid, each with its current value and its change
 * from the previous one. The sign of the change picks the arrow and its colour, while the text
 * beside it gives the amount and the percentage without a sign.
 */
import { StyleSheet, View } from 'react-native'
import { Radius, Spacing, Text, ThemedIcon, useTheme } from '#/ui'
import { ContainerTitleWithIcon } from '#/ui/components/cards/ContainerTitleWithIcon'
import { ThemedContainer } from '#/ui/components/cards/ThemedContainer'

/**
 * "as const" keeps each strip a literal, so that it can index the theme's colours. Titles serve as
 * React keys and must differ; a previous value must not be 0, as the percentage divides by it.
 */
const FIGURES = [
  { title: 'Sets', current: 13, previous: 10, strip: 'Red' },
  { title: 'Repetitions', current: 154, previous: 200, strip: 'Success' },
  { title: 'Volume (kg)', current: 5302, previous: 6200, strip: 'Teal' },
  { title: 'kg/rep', current: 35, previous: 34, strip: 'Orange' },
] as const

/** A study with sample figures, which only the gallery shows. */
export function SetComparisonCard() {
  const { colors } = useTheme()

  // Returns the props that are spread onto the icon. A rise is green and a fall red, whatever the
  // figure measures; no change gets a grey dash.
  function arrowOf(change: number) {
    if (change === 0) return { name: 'remove', color: colors.Gray(5) } as const
    return change > 0
      ? ({ name: 'caret-up', color: colors.Success } as const)
      : ({ name: 'caret-down', color: colors.Red } as const)
  }

  return (
    <ThemedContainer>
      <ContainerTitleWithIcon icon={{ name: 'swap-horizontal' }} title="COMPARED TO PREVIOUS" />
      <View style={styles.grid}>
        {FIGURES.map(({ title, current, previous, strip }) => {
          // The arrow already tells the direction. The percentage below is relative to the
          // previous value and rounded down: 154 after 200 is 46 less, or 23%, and 35 after 34 is
          // 2.94, shown as 2%.
          const distance = Math.abs(current - previous)
          return (
            <View key={title} style={styles.item}>
              <View style={[styles.strip, { backgroundColor: colors[strip] }]} />
              <View>
                <Text variant="footnote">{title}</Text>
                <Text weight="bold">{current}</Text>
                <Text variant="footnote" color="inactive">
                  <ThemedIcon {...arrowOf(current - previous)} size={13} /> {distance} (
                  {Math.floor((distance * 100) / previous)}%)
                </Text>
              </View>
            </View>
          )
        })}
      </View>
    </ThemedContainer>
  )
}

/**
 * Items take half the width each, so the four wrap into two rows.
 */
const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap' },
  item: { width: '50%', flexDirection: 'row', gap: Spacing.Base, marginTop: Spacing.Base },
  strip: { width: 8, height: 60, borderRadius: Radius.Full },
})
