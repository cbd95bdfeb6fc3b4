/*
 * Renders one exercise of a plan day for editing: a frame with header, titles and notes around the
 * rows of its sets. Both parts read the draft from the context's store by the exercise's place,
 * but subscribe separately: the frame to a summary, `SetRows` to the sets in full. Typing in a set
 * therefore mostly renders the rows alone. Edits go back through the store's actions with the same
 * place, and come round again as a new row.
 */
import { memo, useMemo } from 'react'
import { View } from 'react-native'
import { useShallow } from 'zustand/shallow'
import { keyboardCommands } from '#/features/keyboard/bus'
import { AddSetButton } from '#/features/sets/AddSetButton'
import { weRowStyles } from '#/features/sets/cellStyles'
import { ErrorMaxValueText } from '#/features/sets/ErrorMaxValueText'
import { ExerciseHeaderLinks } from '#/features/sets/ExerciseHeaderLinks'
import { useExerciseNotes } from '#/features/sets/ExerciseNotes'
import { ExerciseOptionsButton } from '#/features/sets/ExerciseOptionsButton'
import { ExerciseStyledContainer } from '#/features/sets/ExerciseStyledContainer'
import { SetTemplateRow, type SetTemplateRowProps } from '#/features/sets/SetTemplateRow'
import { SetTemplateTitles } from '#/features/sets/SetTemplateTitles'
import { useOpenOver } from '#/features/workoutPanel/useOpenOver'
import { useOptionsSheet } from '#/features/workoutPanel/useOptionsSheet'
import { type ExercisePlace, exerciseAt } from '#/state/plans/draft/places'
import { Divider } from '#/ui'
import { SwipeToRemove } from '#/ui/components/swipe/SwipeToRemove'
import { useExerciseStore } from '#/workout/exercises/exerciseStore'
import { getExerciseName } from '#/workout/exercises/names'
import { getSetName, getSetSequence, shouldShowAddSet } from '#/workout/validation/setLabels'
import { useWorkoutProgramContextStore } from '../editorStore'
import { WorkoutExerciseSheet } from './WorkoutExerciseSheet'

/**
 * The props are the place itself, so `memo` compares plain indexes, and `at` can be passed on
 * whole. A render caused by the store keeps the same props object, which the `useMemo` in
 * `SetRows` relies on.
 */
export const WorkoutPlanExerciseForm = memo(function WorkoutPlanExerciseForm(at: ExercisePlace) {
  const openOver = useOpenOver()
  const useEditor = useWorkoutProgramContextStore()
  // Taken without subscribing, as these are actions and not values to show.
  const { addSet, removeExercise, setNotes } = useEditor.getState()
  const loadIndicator = useEditor(({ workoutPlan }) => workoutPlan.loadIndicator)
  // Of the sets only what the frame shows: most keys in one of them leave it as it is.
  const row = useEditor(
    useShallow(({ workoutPlan }) => {
      // The sets are replaced by their count, so three sets become `sets: 3`, and `useShallow`
      // finds no difference when only a weight changes. With the list itself in here, each edit of
      // a set would render the frame.
      const found = exerciseAt(workoutPlan, at)
      // One set with a goal is enough for the title: goals of 0 and 75 give true, while 0 alone
      // doesn't count.
      const hasIntensity = found?.sets.some(({ goalPercent }) => goalPercent)
      return found && { ...found, sets: found.sets.length, hasIntensity }
    }),
  )
  // Undefined if the row is missing or its exercise isn't in the store; in both cases nothing is
  // drawn.
  const exercise = useExerciseStore(({ exercises }) => row && exercises[row.exerciseId])
  const sheet = useOptionsSheet()
  const notes = useExerciseNotes({
    notes: row?.notes,
    clearsAtOnce: true,
    onChange: (text) => setNotes(at, text),
    // `row.sets` is the count, so the last set is one less: with three sets it scrolls to index 2,
    // next to the notes.
    onFocus: () => row && keyboardCommands.scrollToRow(at.exerciseIndex, row.sets - 1),
  })
  // Has to follow all the hooks above, which must run even when there is no row.
  if (!row || !exercise) return null

  const showDetails = () => openOver({ screen: 'ExerciseDetails', params: { id: exercise.id } })

  // A left swipe opens the same sheet as the options button, and a right swipe removes the
  // exercise without asking here. Where no set can be added, an empty `View` takes that place, so
  // that the notes button remains the second child of its container. The sheet is mounted only
  // while open.
  return (
    <View testID={`exercise-row-e${at.exerciseIndex}`}>
      <ExerciseStyledContainer
        name={getExerciseName(exercise)}
        isSuperset={row.isSuperset}
        supersetStarts={row.supersetStarts}
      >
        <SwipeToRemove
          itemKey={row.key}
          name={getExerciseName(exercise)}
          onOpen={keyboardCommands.dismiss}
          passedByTab={['left', 'right']}
          onLeftSwipe={sheet.open}
          onRightSwipe={() => removeExercise(at)}
        >
          {!row.supersetStarts && <Divider />}
          <ExerciseHeaderLinks exerciseDto={exercise} onExercisePress={showDetails}>
            <ExerciseOptionsButton onPress={sheet.open} />
          </ExerciseHeaderLinks>
          <SetTemplateTitles
            units={row.units}
            weightType={exercise.weightType}
            loadIndicator={loadIndicator}
            hasIntensity={row.hasIntensity}
          />
          <SetRows at={at} loadIndicator={loadIndicator} />
          {notes.field}
          <View style={weRowStyles.notesContainer}>
            {shouldShowAddSet(row) ? <AddSetButton onPress={() => addSet(at)} /> : <View />}
            {notes.button}
          </View>
        </SwipeToRemove>
      </ExerciseStyledContainer>
      {sheet.isOpen && <WorkoutExerciseSheet at={at} exercise={exercise} onClose={sheet.onClose} />}
    </View>
  )
})

interface SetRowsProps extends Pick<SetTemplateRowProps, 'loadIndicator'> {
  at: ExercisePlace
}

function SetRows({ at, loadIndicator }: SetRowsProps) {
  const useEditor = useWorkoutProgramContextStore()
  // The whole row this time, so each change to a set renders these rows.
  const row = useEditor(({ workoutPlan }) => exerciseAt(workoutPlan, at))
  // Binding the place leaves the rows to pass only what comes after it. The functions stay the
  // same from one edit to the next, and are made again when the exercise gets another place, as
  // they would otherwise write to the old one.
  const callbacks = useMemo(() => {
    const editor = useEditor.getState()
    return {
      onChange: editor.setSet.bind(null, at),
      onChangeSetType: editor.changeSetType.bind(null, at),
      onCopyUp: editor.copyUp.bind(null, at),
      onRepeatSet: editor.cloneCurrentSet.bind(null, at),
      onRemoveSet: editor.removeSet.bind(null, at),
    }
  }, [useEditor, at])
  if (!row) return null
  // Rows are keyed by the set and not by its index: when the first of three sets is removed, the
  // other two keep their inputs and just get indexes 0 and 1.
  return (
    <>
      {row.sets.map((set, setIndex) => (
        <SetTemplateRow
          key={set.key}
          {...callbacks}
          set={set}
          exerciseIndex={at.exerciseIndex}
          setIndex={setIndex}
          setVisibleSequence={getSetSequence(set, row)}
          setName={getSetName(set, row)}
          exerciseUnits={row.units}
          isSuperset={row.isSuperset}
          loadIndicator={loadIndicator}
        />
      ))}
      <ErrorMaxValueText workoutExercise={row} />
    </>
  )
}
