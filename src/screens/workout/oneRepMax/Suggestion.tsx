/*
 * Offers a logged set as the result of the test, with its date, its reps and weight, the one-rep
 * max it stands for and a button to accept it. The set first goes through resultFrom, and that
 * result, not the set as logged, is what gets estimated and handed to onAccept. So 5 x 88 kg at
 * RPE 8.5 is shown as logged, but accepted as 1 x 107 kg.
 */
import { StyleSheet, View } from 'react-native'
import { useLocalize } from '#/localization/LocalizationContext'
import { labelled } from '#/localization/labelled'
import { useIntensityScale } from '#/state/preferences/workoutFlags'
import { Button, Divider, Spacing, Text } from '#/ui'
import { intensityScaleUtils } from '#/workout/arithmetic/intensityScales'
import { useCalculator } from '#/workout/arithmetic/useCalculator'
import { useUnits } from '#/workout/arithmetic/useUnits'
import { type Result, resultFrom, type SuggestedSet } from './suggestions'

interface Props extends SuggestedSet {
  exerciseId: string
  onAccept: (result: Result) => void
}

/** A set from the history that can stand in for the test. */
export function Suggestion({ set, startedAt, exerciseId, onAccept }: Props) {
  const { t, moment } = useLocalize()
  const { unit, printUnits, printRepMax } = useUnits()
  const calculator = useCalculator()
  const scale = useIntensityScale()
  const { reps, weight, rpe } = set
  // Sets store their effort as RPE, so it is converted just for display when the lifter prefers
  // RIR.
  const effort = scale === 'RIR' ? intensityScaleUtils.getRIRFromRPE(rpe) : rpe
  const result = resultFrom(set, exerciseId, calculator, unit)
  // resultFrom returns the very same object when it takes a set as it stands, so identity tells
  // the two cases apart. If it returned a copy, unrated sets would be labelled as estimated by
  // effort too.
  const isByEffort = result !== set
  const oneRepMax = calculator.calculateRepMax(result, exerciseId)
  // A time lets expect none.
  if (!oneRepMax) return null
  return (
    <>
      <Divider />
      <View style={styles.row}>
        <View style={styles.texts}>
          <Text variant="caption1" color="inactive">
            {moment(startedAt).format('LL')}
          </Text>
          <Text tabular variant="subhead" color="inactive">
            {`${reps} x ${printUnits(weight)}${rpe ? ` ${labelled(scale, effort ?? '')}` : ''}`}
          </Text>
          <Text tabular variant="subhead" weight="600" color={isByEffort ? 'secondary' : undefined}>
            {labelled(isByEffort ? '@1RM' : '1RM', printRepMax(oneRepMax, true))}
          </Text>
        </View>
        <Button
          size="medium"
          variant="outline"
          title={t('common.button.accept')}
          onPress={() => onAccept(result)}
        />
      </View>
    </>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.Base },
  texts: { flex: 1, gap: 2, alignItems: 'flex-start' },
})
