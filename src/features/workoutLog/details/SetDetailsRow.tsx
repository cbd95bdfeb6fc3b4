import type { StyleProp, TextStyle } from 'react-native'
import type { SetUnit, WorkoutSetDto } from '#/api'
import { Text, useTheme } from '#/ui'
import { getUnitValue } from '#/workout/arithmetic/unitTexts'
import { useUnits } from '#/workout/arithmetic/useUnits'

interface Props {
  set: WorkoutSetDto
  units: readonly SetUnit[]
  /** Its colour wins over that of a record. */
  fontStyle?: StyleProp<TextStyle>
}

/** "80 x 8", with the values that were records standing out. */
export function SetDetailsRow({ set, units: [first, second], fontStyle }: Props) {
  const { colors } = useTheme()
  // The values are written in the user's unit.
  useUnits()
  const record = { color: colors.Secondary, fontWeight: '600' } as const
  const weightless = set.weight === 0 && { color: colors.Inactive }
  return (
    <Text variant="subhead" size={14} tabular style={fontStyle}>
      <Text.Native style={[set.isWeightBest && record, weightless, fontStyle]}>
        {first && getUnitValue(first, set, false)}
      </Text.Native>
      {second && ' x '}
      <Text.Native style={[set.isRepsBest && record, fontStyle]}>
        {second && getUnitValue(second, set, false)}
      </Text.Native>
    </Text>
  )
}
