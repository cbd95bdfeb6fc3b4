/*
 * Offers what can be done to a single set: change its type or rest time, add another above it, or
 * remove it. The row comes from the surrounding exercise provider and the set from its index, and
 * each change is sent with the same pair of indices. Choosing a type, adding and removing close
 * the sheet, while the rest time goes through the wheel of `OptionsSheet`.
 */
import { setTypeChoices } from '#/features/sets/SetSequenceContextMenu'
import { useLocalize } from '#/localization/LocalizationContext'
import { HapticFeedback } from '#/services/haptics'
import { icons, Spacer, useWorkoutExercise } from '#/ui'
import { Row } from '#/ui/components/rows/Row'
import { getExerciseName } from '#/workout/exercises/names'
import { getSequenceForDetails } from '#/workout/validation/setLabels'
import { useWorkoutContext } from '#/workout/WorkoutStoreContext'
import { usePanelActions } from '../usePanelActions'
import { type ExerciseSheetProps, OptionsSheet } from './OptionsSheet'
import { sheetIcons } from './sheetIcons'

export function WorkoutSetSheet(props: ExerciseSheetProps & { setIndex: number }) {
  const { setIndex, exerciseDto, onClose } = props
  const { t } = useLocalize()
  const { dispatch } = useWorkoutContext()
  const { removeSet } = usePanelActions()
  const row = useWorkoutExercise()
  // Precondition: `setIndex` names a set of this row in each render, as `set` is read below
  // without a check.
  const set = row.sets[setIndex]!
  // `sequence` counts from 1 and the index from 0, so the exercise with sequence 3 is at index 2.
  const at = { exerciseIndex: row.sequence - 1, setIndex }
  // A member of a superset can't be made a DROPSET; the other types stay on offer.
  const types = setTypeChoices.filter(({ type }) => type !== 'DROPSET' || !row.isSuperset)

  function addAbove() {
    HapticFeedback.TriggerIos('keyboardTap')
    dispatch({ type: '@workout/ADD_SET_ABOVE', ...at })
  }

  return (
    <OptionsSheet
      title={getExerciseName(exerciseDto)}
      subtitle={getSequenceForDetails(set, row)}
      onClose={onClose}
      rest={{
        value: set.timer,
        // Carries the index of one set, where `allRests` of `useExerciseOptions` names the
        // exercise alone.
        onChange: (restTimeMs) => dispatch({ type: '@workout/SET_GOAL_TIMER', ...at, restTimeMs }),
      }}
    >
      {({ closing, chooseRest }) => (
        <>
          <Spacer />
          {types.map(({ type, title, id }) => (
            <Row.Checkbox
              key={type}
              testID={id}
              title={t(title)}
              checked={set.type === type}
              onPress={closing(() =>
                dispatch({ type: '@workout/SET_WORKOUT_SET_TYPE', ...at, setType: type }),
              )}
            />
          ))}
          <Spacer />
          <Row.Button
            title={t('workout.set_rest_time')}
            variant="primary"
            icon={sheetIcons.rest}
            onPress={chooseRest}
          />
          {!row.isSuperset && (
            <Row.Button
              title={t('workout_set.add_set_above')}
              variant="primary"
              icon={sheetIcons.above}
              onPress={closing(addAbove)}
            />
          )}
          <Row.Button
            title={t('workout_set.remove_set')}
            variant="danger"
            icon={icons.trash}
            onPress={closing(() => removeSet(at))}
          />
        </>
      )}
    </OptionsSheet>
  )
}
