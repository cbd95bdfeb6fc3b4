/*
 * Prints the size of a change in weight beside a coloured chevron.
 */
import { StyleSheet, View } from 'react-native'
import { Icon, Text, useTheme } from '#/ui'
import { useUnits } from '#/workout/arithmetic/useUnits'

interface Props {
  /** Kilograms. */
  value?: number
  weight?: '400' | '600'
}

/** A gain in green or a loss in red; nothing where nothing has changed. */
export function UpDownValueWithArrow({ value = 0, weight = '400' }: Props) {
  const { colors } = useTheme()
  const { printUnits } = useUnits()
  // The default of 0 brings a missing value here too, so callers need no check of their own.
  if (value === 0) return null
  // The printed amount carries no sign, so the chevron and the colour show the direction. The
  // spoken label puts the sign back: for -2.5 it is "−" followed by the printed 2.5.
  const isGain = value > 0
  const color = isGain ? colors.Success : colors.Red
  const amount = printUnits(Math.abs(value))
  return (
    <View accessible role="img" aria-label={`${isGain ? '+' : '−'}${amount}`} style={styles.row}>
      <Icon type="Ionicons" name={isGain ? 'chevron-up' : 'chevron-down'} size={15} color={color} />
      <Text variant="footnote" weight={weight} tabular style={[styles.amount, { color }]}>
        {amount}
      </Text>
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  amount: { flexShrink: 1 },
})
