/*
 * Edits one exercise of a single plan unit: a linked header, column titles, one row per set, and
 * the links that add sets. The form holds no state of its own; each edit goes to an action of
 * singlePlanUnit together with the exercise's position, and the result comes back through the
 * exercise prop. The display record is looked up separately in the exercise store by exerciseId.
 * Handlers are built once per position and spread into each row.
 */
import { memo, useMemo } from 'react'
import { StyleSheet, View } from 'react-native'
import type { SetType } from '#/api'
import { keyboardCommands } from '#/features/keyboard/bus'
import { PANEL_MARGIN, weRowStyles } from '#/features/sets/cellStyles'
import { ErrorMaxValueText } from '#/features/sets/ErrorMaxValueText'
import { ExerciseHeaderLinks } from '#/features/sets/ExerciseHeaderLinks'
import { ExerciseStyledContainer } from '#/features/sets/ExerciseStyledContainer'
import { SetTemplateRow } from '#/features/sets/SetTemplateRow'
import { SetTemplateTitles } from '#/features/sets/SetTemplateTitles'
import { useOpenOver } from '#/features/workoutPanel/useOpenOver'
import { useLocalize } from '#/localization/LocalizationContext'
import { singlePlanUnit } from '#/state/generator/singlePlanUnitStore'
import { LinkButton, Spacer } from '#/ui'
import { SwipeToRemove } from '#/ui/components/swipe/SwipeToRemove'
import { useExerciseStore } from '#/workout/exercises/exerciseStore'
import { getExerciseName } from '#/workout/exercises/names'
import type { WorkoutPlanDraftExercise } from '#/workout/plans/draft'
import { getSetName, getSetSequence, shouldShowAddSet } from '#/workout/validation/setLabels'

interface Props {
  exercise: WorkoutPlanDraftExercise
  exerciseIndex: number
}

/**
 * Taken off the object once, so these references stay the same for as long as the module lives and
 * needn't appear in the dependencies below. They are called without their object, so they can't
 * rely on "this".
 */
const { addSet, cloneCurrentSet, copyUp, insertWarmup, removeExercise, removeSet, setSet } =
  singlePlanUnit

/**
 * Memoised on the exercise reference and its index, so an edit redraws this form only if the store
 * replaces the exercise object. One that is mutated in place would leave the old values on screen.
 */
export const SingleExerciseForm = memo(function SingleExerciseForm(props: Props) {
  const { exercise, exerciseIndex } = props
  const { key, exerciseId, units, isSuperset, supersetStarts } = exercise
  const { t } = useLocalize()
  const openOver = useOpenOver()
  const record = useExerciseStore(({ exercises }) => exercises[exerciseId])
  // The handlers carry the exercise's position and not its key. When an exercise above is removed,
  // exerciseIndex changes and they are rebuilt; with a stale index they would edit the neighbour.
  const callbacks = useMemo(
    () => ({
      onChange: setSet.bind(null, exerciseIndex),
      // Passes a patch with just the type, in the same argument where onChange takes its own
      // changes.
      onChangeSetType: (setIndex: number, type: SetType) =>
        setSet(exerciseIndex, setIndex, { type }),
      onCopyUp: copyUp.bind(null, exerciseIndex),
      onRepeatSet: cloneCurrentSet.bind(null, exerciseIndex),
      onRemoveSet: removeSet.bind(null, exerciseIndex),
    }),
    [exerciseIndex],
  )
  // An id that the exercise store doesn't hold renders nothing. The check stands below the hooks,
  // which have to run in the same order on each render.
  if (!record) return null

  const showDetails = () => openOver({ screen: 'ExerciseDetails', params: { id: record.id } })

  function addWarmUp() {
    // A cell that moves down loses the focus without completing its value.
    keyboardCommands.dismiss()
    insertWarmup(exerciseIndex)
  }

  return (
    <ExerciseStyledContainer isSuperset={isSuperset} supersetStarts={supersetStarts}>
      <SwipeToRemove
        itemKey={key}
        name={getExerciseName(record)}
        byRightClick="right"
        onOpen={keyboardCommands.dismiss}
        onRightSwipe={() => removeExercise(exerciseIndex)}
      >
        <ExerciseHeaderLinks exerciseDto={record} onExercisePress={showDetails} />
        <SetTemplateTitles units={units} weightType={record.weightType} />
        {exercise.sets.map((set, setIndex) => (
          <SetTemplateRow
            key={set.key}
            {...callbacks}
            {...{ set, exerciseIndex, setIndex, isSuperset }}
            setVisibleSequence={getSetSequence(set, exercise)}
            setName={getSetName(set, exercise)}
            exerciseUnits={units}
          />
        ))}
        <ErrorMaxValueText workoutExercise={exercise} />
        {shouldShowAddSet(exercise) ? (
          <View style={[weRowStyles.notesContainer, styles.links]}>
            <LinkButton
              title={t('workout_set.add_set')}
              onPress={() => keyboardCommands.follow(() => addSet(exerciseIndex))}
            />
            <LinkButton title={t('workout.insert_warm_up')} onPress={addWarmUp} />
          </View>
        ) : (
          <Spacer />
        )}
      </SwipeToRemove>
    </ExerciseStyledContainer>
  )
})

const styles = StyleSheet.create({ links: { minHeight: 48, paddingHorizontal: PANEL_MARGIN } })
