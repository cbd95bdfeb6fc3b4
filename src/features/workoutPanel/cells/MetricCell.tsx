/*
 * Works out one figure for a set while rendering and prints it in a size that fits the column. The
 * preferences and the calculator come from hooks, the arithmetic from metricOf, and nothing is
 * written back. The one rep max has a component of its own, so that only this metric has to look
 * through the records in the store. A metric without a value leaves the box empty.
 */
import { memo } from 'react'
import { View } from 'react-native'
import type { ExerciseDto, ExerciseMetric } from '#/api'
import { cellStyles } from '#/features/sets/cellStyles'
import { useWeighedCalculator } from '#/features/workoutLog/routePupil'
import { useLocalize } from '#/localization/LocalizationContext'
import { useWorkoutFlag } from '#/state/preferences/workoutFlags'
import { useTheme } from '#/ui'
import { useUnits } from '#/workout/arithmetic/useUnits'
import { useWorkoutContext } from '#/workout/WorkoutStoreContext'
import { FittedText } from './FittedText'
import { type MetricValue, metricOf, type SetEntries } from './results'

interface Props {
  metric: ExerciseMetric
  set: SetEntries
  exerciseDto: ExerciseDto
}

/**
 * Of the content width. At 400 points the text may take 48; "102.5" counts as 4.5 digits, would
 * fit at size 18 and is held at the largest, 15.
 */
const SHARE = 0.12

export const MetricCell = memo(function MetricCell({ metric, set, exerciseDto: exercise }: Props) {
  const { unit } = useUnits()
  const calculator = useWeighedCalculator()
  // Either of the two may be missing. Differences then come out as 0 in the inactive tone, not as
  // a gain over nothing.
  const reference = useWorkoutFlag('metricDiffFromPrevious') ? set.prevResult : set.goal
  const value = metricOf(metric, { set, reference, exercise, unit, calculator })
  return (
    <View testID="metric-cell" style={cellStyles.metricCell}>
      {value && metric === 'ONE_REP_MAX' && <OneRepMaxCell setId={set.key} {...value} />}
      {value && metric !== 'ONE_REP_MAX' && (
        <FittedText share={SHARE} weight="500" color={value.tone}>
          {value.text}
        </FittedText>
      )}
    </View>
  )
})

/** Lights up on the set that holds a new personal record. */
function OneRepMaxCell({ setId, text, tone }: MetricValue & { setId: string }) {
  const { t } = useLocalize()
  const { colors } = useTheme()
  // The key of the set is compared with the ids in the list of progresses. Only a boolean leaves
  // the selector, so the cell doesn't depend on the list itself.
  const isRecord = useWorkoutContext()(({ progresses }) =>
    progresses.some(({ set }) => set.id === setId),
  )
  // Spreading false adds no props. Without a record the figure stays ordinary text; with one, the
  // label has to repeat the figure, since it speaks for the whole view.
  return (
    <View
      {...(isRecord && {
        accessible: true,
        role: 'img',
        'aria-label': `${t('workout.new_record')}: ${text}`,
      })}
      style={[cellStyles.repMaxView, isRecord && { backgroundColor: colors.Secondary }]}
    >
      <FittedText
        share={SHARE}
        weight={isRecord ? '700' : '500'}
        color={isRecord ? 'appearance' : tone}
      >
        {text}
      </FittedText>
    </View>
  )
}
