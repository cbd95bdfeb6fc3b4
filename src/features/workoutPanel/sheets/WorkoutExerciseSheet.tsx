/*
 * Offers what can be done to an exercise as a whole, from its details and rest times to replacing
 * and deleting it. Most rows wrap their action in `closing`, so that the sheet goes away with it.
 * Two keep the sheet mounted instead: the rest times, whose wheel takes its place, and the
 * alternatives, whose list is drawn among its children. Replacing has two ways in, the picker and
 * that list, and both end in `replaceWith`.
 */
import { useState } from 'react'
import type { ExerciseDto } from '#/api'
import { useLocalize } from '#/localization/LocalizationContext'
import { icons, SectionSpacer } from '#/ui'
import { Row } from '#/ui/components/rows/Row'
import { getExerciseName } from '#/workout/exercises/names'
import { useWorkoutContext } from '#/workout/WorkoutStoreContext'
import { reorderExercises, reorderMembers } from '../reorderExercises'
import { useExercisePicker } from '../useExercisePicker'
import { useOpenOver } from '../useOpenOver'
import { usePanelActions } from '../usePanelActions'
import { usePickExercises } from '../usePickExercises'
import { AlternativesSheet } from './AlternativesSheet'
import { type ExerciseSheetProps, OptionsSheet } from './OptionsSheet'
import { sheetIcons } from './sheetIcons'
import { useExerciseOptions } from './useExerciseOptions'

export function WorkoutExerciseSheet({ exerciseDto, onClose }: ExerciseSheetProps) {
  const { t } = useLocalize()
  const openOver = useOpenOver()
  // Kept whole, as the two reorder functions take the store itself and not just its `dispatch`.
  const store = useWorkoutContext()
  const { changeExercise, removeExercise } = usePanelActions()
  const { row, exerciseIndex, pupilId, dispatch, loadGoal, allRests } = useExerciseOptions()
  const picker = useExercisePicker()
  const pickExercises = usePickExercises()
  const [showsAlternatives, setShowsAlternatives] = useState(false)
  // For exercise a with the alternatives a, b and c, the list below becomes b and c. A missing
  // list, or one that names only a, ends up empty, and the button for it is not drawn.
  const { id, alternativeExerciseIds } = exerciseDto
  // Each member of a group names all of it, itself too.
  const alternatives = alternativeExerciseIds?.filter((other) => other !== id) ?? []

  // Names the row by its key, where the additions and the removal go by its index.
  const replaceWith = (exercise: ExerciseDto) => changeExercise(row.key, exercise, pupilId)
  const showDetails = () => openOver({ screen: 'ExerciseDetails', params: { id, pupilId } })

  // Offered only outside a superset. `isSuperset` stands after the spread, so it wins over a value
  // of that name in `picked`.
  const addAbove = () =>
    pickExercises((picked) =>
      dispatch({ type: '@workout/ADD_EXERCISES', ...picked, isSuperset: false, exerciseIndex }),
    )
  const addToSuperset = () =>
    pickExercises((picked) =>
      dispatch({ type: '@workout/ADD_EXERCISES_TO_SUPERSET', ...picked, exerciseIndex }),
    )

  return (
    <OptionsSheet title={getExerciseName(exerciseDto)} rest={allRests} onClose={onClose}>
      {({ closing, chooseRest, lower, raise }) => (
        <>
          <Row.Button
            title={t('workout.exercise_details')}
            icon={icons.info}
            onPress={closing(showDetails)}
          />
          <Row.Button
            title={t('workout.set_all_rest_timers')}
            icon={sheetIcons.rest}
            onPress={chooseRest}
          />
          <Row.Button
            title={t('workout.set_target')}
            icon={sheetIcons.target}
            onPress={closing(loadGoal)}
          />
          <Row.Button
            title={t('order.reorder')}
            icon={sheetIcons.reorder}
            onPress={closing(() => reorderExercises(store))}
          />
          {alternatives.length > 0 && (
            <Row.Button
              testID="replace_with_an_alternative_exercise"
              title={t('workout.replace_with_an_alternative_exercise')}
              icon={sheetIcons.alternative}
              onPress={() => {
                // Lowered and not closed: the list of alternatives belongs to this sheet's content
                // and needs it to stay mounted.
                lower()
                setShowsAlternatives(true)
              }}
            />
          )}
          <Row.Button
            title={t('workout.replace_exercise')}
            icon={sheetIcons.replace}
            onPress={closing(() => picker.replace(exerciseDto, replaceWith))}
          />
          {row.isSuperset ? (
            <>
              <Row.Button
                title={t('workout.add_exercise_to_superset')}
                variant="secondary"
                icon={icons.plus}
                onPress={closing(addToSuperset)}
              />
              <Row.Button
                title={t('order.change_superset_order')}
                variant="secondary"
                icon={sheetIcons.reorder}
                onPress={closing(() => reorderMembers(store, exerciseIndex))}
              />
            </>
          ) : (
            <Row.Button
              title={t('workout.add_exercise_above')}
              icon={sheetIcons.above}
              onPress={closing(addAbove)}
            />
          )}
          <SectionSpacer />
          <Row.Button
            title={t('exercise.delete_exercise')}
            variant="danger"
            icon={icons.trash}
            onPress={closing(() => removeExercise(exerciseIndex))}
          />
          {showsAlternatives && (
            <AlternativesSheet
              ids={alternatives}
              onSelect={(exercise) => closing(() => replaceWith(exercise))()}
              onCancel={() => {
                // Only a cancelled list brings the lowered sheet up again. A choice runs the
                // handler made by `closing` at once, hence the second pair of brackets in
                // `onSelect`, and so closes this sheet as well.
                setShowsAlternatives(false)
                raise()
              }}
            />
          )}
        </>
      )}
    </OptionsSheet>
  )
}
