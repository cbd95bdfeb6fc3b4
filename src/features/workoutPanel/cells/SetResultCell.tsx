/*
 * Lays out the inputs for the values of one set, in the order of the exercise's units. For each
 * unit it gathers the shared props in one object and lets the component from valueInputs add the
 * value, the keyboard and the change action. Leaving and submitting go to the panel actions, which
 * are told the set and where in it the user was or is heading.
 */
import { Fragment, memo } from 'react'
import { View } from 'react-native'
import type { InputPosition } from '#/features/keyboard/types'
import { cellStyles } from '#/features/sets/cellStyles'
import { toHeading } from '#/localization/heading'
import { useLocalize } from '#/localization/LocalizationContext'
import type { ExerciseSetPosition } from '#/workout/rows/workOrder'
import { useWorkoutContext } from '#/workout/WorkoutStoreContext'
import type { Columns, StoreModes } from '../columns'
import { isWithoutWeight } from '../typingOrder'
import { usePanelActions } from '../usePanelActions'
import { inputStyles } from './cellProps'
import { hasGoal, isWeight, type SetEntries } from './results'
import { valueInputs } from './valueInputs'

interface Props extends ExerciseSetPosition {
  set: SetEntries
  exerciseId: string
  columns: Columns
  modes: StoreModes
  isSuperset: boolean
}

/** What was achieved: one cell for each unit of the exercise. */
export const SetResultCell = memo(function SetResultCell(props: Props) {
  const { set, exerciseId, columns, modes, isSuperset, ...at } = props
  const { t } = useLocalize()
  const useWorkout = useWorkoutContext()
  const { leaveCell, submitCell } = usePanelActions()
  const firstInput = columns.inputIndex.values

  // Input indexes count along the whole row, places only among the values. If the values begin at
  // 1, input 2 is place 1. Without a next input, undefined is passed on as it is.
  const leave = (next?: InputPosition) =>
    leaveCell(at, next && { ...next, place: next.inputIndex - firstInput })

  return (
    <View style={[cellStyles.achievedCell, columns.isWide && cellStyles.twoWideValues]}>
      {columns.units.map((unit, index) => {
        const Input = valueInputs[unit]
        const name = toHeading(t(`enums.set_units.${unit}`))
        // Bands are stored as weight and times as reps, so two properties serve all the units. The
        // values are text: an entered "0" is truthy and counts as entered, while null and "" do
        // not.
        const isEntered = Boolean(set[isWeight(unit) ? 'weight' : 'reps'])
        // Sighted users tell a suggestion by its lighter font. The label has to say it too, or a
        // goal would be heard as a result.
        const isSuggested = !isEntered && hasGoal(set.goal, unit)
        const cell = {
          ...at,
          inputIndex: firstInput + index,
          label: isSuggested ? `${name}, ${t('common.goal')}` : name,
          testID: `${unit.toLowerCase()}-input-e${at.exerciseIndex}-s${at.setIndex}`,
          isSecondary: isSuperset,
          showErrorIfEmpty: modes.showErrors,
          style: inputStyles.box,
          fontStyle: isEntered ? inputStyles.entered : inputStyles.suggested,
          onBlur: leave,
          onSubmit: () => submitCell(at, unit),
          // The state is read when the input asks, not while rendering, so the answer is current
          // and this cell needs no subscription for it.
          isUnused: () => isWeight(unit) && isWithoutWeight(useWorkout.getState(), at),
          onCopyUp: () => useWorkout.dispatch({ type: '@workout/SET_PREV_SET_RESULT', ...at }),
        }
        // A unit without an entry in the table draws no input instead of breaking the row.
        return (
          <Fragment key={unit}>
            {index > 0 && <View style={cellStyles.x} />}
            {Input && <Input {...{ set, exerciseId, at, modes, cell }} />}
          </Fragment>
        )
      })}
    </View>
  )
})
