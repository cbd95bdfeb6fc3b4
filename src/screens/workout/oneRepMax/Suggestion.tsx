import { StyleSheet, View } from 'react-native'
import { useLocalize } from '#/localization/LocalizationContext'
import { labelled } from '#/localization/labelled'
import { useIntensityScale } from '#/state/preferences/workoutFlags'
import { Button, Divider, Spacing, Text } from '#/ui'
import { intensityScaleUtils } from '#/workout/arithmetic/intensityScales'
import { repMaxByEffort } from '#/workout/arithmetic/rpeChart'
import { useCalculator } from '#/workout/arithmetic/useCalculator'
import { useUnits } from '#/workout/arithmetic/useUnits'
import type { SuggestedSet } from './suggestions'

interface Props extends SuggestedSet {
  exerciseId: string
  onAcceptPress: () => void
}

/** A set from the history that can stand in for the test. */
export function Suggestion({ set, startedAt, exerciseId, onAcceptPress }: Props) {
  const { t, moment } = useLocalize()
  const { unit, printUnits, printRepMax } = useUnits()
  const { addedWeight, calculateRepMax } = useCalculator()
  const scale = useIntensityScale()
  const { reps, weight, rpe } = set
  const effort = scale === 'RIR' ? intensityScaleUtils.getRIRFromRPE(rpe) : rpe
  // Undefined for a set without an effort, or with more repetitions than the chart knows.
  const byEffort = repMaxByEffort({ ...set, weight: addedWeight(set, exerciseId) }, unit)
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
          <Text tabular variant="subhead" weight="600" color={byEffort ? 'secondary' : undefined}>
            {byEffort
              ? labelled('@1RM', printRepMax(byEffort, true))
              : labelled('1RM', printRepMax(calculateRepMax(set, exerciseId), true))}
          </Text>
        </View>
        <Button
          size="medium"
          variant="outline"
          title={t('common.button.accept')}
          onPress={onAcceptPress}
        />
      </View>
    </>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.Base },
  texts: { flex: 1, gap: 2, alignItems: 'flex-start' },
})
