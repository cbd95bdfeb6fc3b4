/*
 * Shows the last result of a set or, by the mode stored for its exercise, the rep max or volume
 * calculated from it. Only the plain result is a button that copies the values; the calculated
 * figures stand in a view that can't be pressed. One function words both the visible text and the
 * spoken label, so the two can't drift apart.
 */
import { memo, use } from 'react'
import { View } from 'react-native'
import type { ExerciseDto } from '#/api'
import { SetName, spokenWith } from '#/features/keyboard/cells/setName'
import { cellStyles, GOAL_SHARE } from '#/features/sets/cellStyles'
import { useWeighedCalculator } from '#/features/workoutLog/routePupil'
import { useLocalize } from '#/localization/LocalizationContext'
import { OpacityTouchable } from '#/ui/buttons/OpacityTouchable'
import { PASSED_BY_TAB } from '#/ui/buttons/passedByTab'
import { getUnitValues } from '#/workout/arithmetic/unitTexts'
import { useUnits } from '#/workout/arithmetic/useUnits'
import type { ExerciseSetPosition } from '#/workout/rows/workOrder'
import type { PreviousResult } from '#/workout/state/types'
import { inCellOrder } from '../inCellOrder'
import { usePanelActions } from '../usePanelActions'
import { WHOLE_ROW } from './cellProps'
import { FittedText } from './FittedText'
import { hasResult } from './results'
import { useEffortText } from './useEffortText'
import { usePreviousMetric } from './usePreviousMetric'

interface Props extends ExerciseSetPosition {
  prevResult: PreviousResult | undefined
  exerciseDto: ExerciseDto
}

/** The same set last time. A tap does it again. */
export const PreviousResultCell = memo(function PreviousResultCell(props: Props) {
  const { prevResult, exerciseDto, ...at } = props
  const { t } = useLocalize()
  const { printRepMax } = useUnits()
  const { calculateRepMax, calculateVolume } = useWeighedCalculator()
  const { copyPrevious } = usePanelActions()
  const [mode] = usePreviousMetric(exerciseDto.id)
  const setName = use(SetName)
  // Effort is shown only for exercises counted in repetitions. The condition sits in the argument
  // because a hook has to run on every render.
  const effort = useEffortText(prevResult?.units.includes('REPS') ? prevResult.rpe : null)

  // The unit is asked for by the spoken label alone, as the column has no room to spare. It plays
  // no part in the calculated modes, which return a bare number.
  function describe(result: PreviousResult, withUnit = false) {
    if (mode === 'previous') {
      return `${getUnitValues(result.units, result, withUnit)}${effort ?? ''}`
    }
    const calculate = mode === 'e1rm' ? calculateRepMax : calculateVolume
    return String(printRepMax(calculate(result, exerciseDto), true))
  }

  // A result with neither repetitions nor weight is treated like none at all: both read "-", and
  // describe is not called.
  const known = hasResult(prevResult) ? prevResult : undefined
  const text = known ? describe(known) : '-'
  // One hundredth less than the share of the goal column leaves a small gap: 4 points where the
  // content is 400 wide.
  const content = (
    <FittedText share={GOAL_SHARE - 0.01} color="inactive">
      {inCellOrder(text)}
    </FittedText>
  )
  // This return must stay below all the hooks, or changing the mode would change how many of them
  // run.
  if (mode !== 'previous') return <View style={cellStyles.goalCell}>{content}</View>
  return (
    <OpacityTouchable
      aria-label={spokenWith(
        setName,
        `${t('tooltip.workout.previous_results_title')}: ${known ? describe(known, true) : text}`,
      )}
      {...(!known && PASSED_BY_TAB)}
      hitSlop={WHOLE_ROW}
      yieldsToGestures
      onPress={() => copyPrevious(at)}
      style={cellStyles.goalCell}
    >
      {content}
    </OpacityTouchable>
  )
})
