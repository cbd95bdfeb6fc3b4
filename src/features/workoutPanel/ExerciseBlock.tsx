/*
 * Draws one exercise of the panel: links and options button, column titles, set rows, notes and
 * the button that adds a set, inside a container that can be swiped. The block works from its
 * props and addresses the exercise by index in its actions, while SetRows reads the record from
 * the store itself. Columns and modes are worked out once here and shared, so that titles and rows
 * agree. The options sheet opens from the button or a left swipe and is rendered outside the
 * swiped container.
 */
import { memo } from 'react'
import { View } from 'react-native'
import Animated, { FadeOut } from 'react-native-reanimated'
import type { ExerciseDto } from '#/api'
import { keyboardCommands } from '#/features/keyboard/bus'
import { AddSetButton } from '#/features/sets/AddSetButton'
import { exerciseHeight, weRowStyles } from '#/features/sets/cellStyles'
import { ExerciseHeaderLinks } from '#/features/sets/ExerciseHeaderLinks'
import { useExerciseNotes } from '#/features/sets/ExerciseNotes'
import { ExerciseOptionsButton } from '#/features/sets/ExerciseOptionsButton'
import { ExerciseStyledContainer } from '#/features/sets/ExerciseStyledContainer'
import { paintedWhenNear } from '#/features/sets/isolation'
import { usePupilId } from '#/features/workoutLog/routePupil'
import { HapticFeedback } from '#/services/haptics'
import { globalMMKV, MMKVKeys } from '#/services/storage/settings'
import { Divider } from '#/ui'
import { SwipeToRemove } from '#/ui/components/swipe/SwipeToRemove'
import { leaving } from '#/ui/layout/leaving'
import { getExerciseName } from '#/workout/exercises/names'
import type { WorkoutExerciseState } from '#/workout/state/types'
import { getSetName, getSetSequence, shouldShowAddSet } from '#/workout/validation/setLabels'
import { useWorkoutContext } from '#/workout/WorkoutStoreContext'
import { type Columns, type StoreModes, useColumns, useStoreModes } from './columns'
import { SheetExercise } from './sheets/SheetExercise'
import { WorkoutExerciseSheet } from './sheets/WorkoutExerciseSheet'
import { useOpenOver } from './useOpenOver'
import { useOptionsSheet } from './useOptionsSheet'
import { usePanelActions } from './usePanelActions'
import { WorkoutExerciseHeader } from './WorkoutExerciseHeader'
import { WorkoutSetRow } from './WorkoutSetRow'

/**
 * The record of the exercise without key, id, sequence and sets; rowKey, exerciseDto,
 * exerciseIndex and setCount stand for them. Handing over the sets array itself would defeat the
 * memo on each edit of a set.
 */
interface Props extends Omit<WorkoutExerciseState, 'key' | 'exerciseId' | 'sequence' | 'sets'> {
  rowKey: string
  /**
   * Zero-based place in workout.exercises, which both the actions and SetRows use to address the
   * exercise.
   */
  exerciseIndex: number
  exerciseDto: ExerciseDto
  /**
   * The number is enough here: it gives the height for paintedWhenNear and the index of the last
   * set.
   */
  setCount: number
}

export const ExerciseBlock = memo(function ExerciseBlock(props: Props) {
  const { rowKey, exerciseIndex, exerciseDto, isSuperset, supersetStarts } = props
  const openOver = useOpenOver()
  const { dispatch } = useWorkoutContext()
  const { removeExercise } = usePanelActions()
  const pupilId = usePupilId()
  const modes = useStoreModes()
  const columns = useColumns(props.units, modes)
  const sheet = useOptionsSheet()

  const notes = useExerciseNotes({
    notes: props.notes,
    onChange: (text) =>
      dispatch({ type: '@workout/SET_EXERCISE_NOTES', exerciseIndex, notes: text }),
    // Sets count from zero, so with 3 sets the list is asked to scroll to set 2, the one nearest
    // to the notes.
    onFocus: () => keyboardCommands.scrollToRow(exerciseIndex, props.setCount - 1),
  })

  function addSet() {
    HapticFeedback.TriggerIos('keyboardTap')
    dispatch({ type: '@workout/ADD_SET', exerciseIndex })
  }

  // Spreading a missing pupilId adds nothing, so without a pupil the params hold the id alone and
  // no pupilId key set to undefined.
  const show = (screen: 'ExerciseDetails' | 'ExerciseChart') =>
    openOver({ screen, params: { id: exerciseDto.id, ...(pupilId && { pupilId }) } })

  return (
    <Animated.View
      testID={`exercise-row-e${exerciseIndex}`}
      exiting={leaving(FadeOut)}
      style={paintedWhenNear(exerciseHeight(props.setCount))}
    >
      <ExerciseStyledContainer
        name={getExerciseName(exerciseDto)}
        isSuperset={isSuperset}
        supersetStarts={supersetStarts}
      >
        <SwipeToRemove
          itemKey={rowKey}
          name={getExerciseName(exerciseDto)}
          passedByTab={['left', 'right']}
          useAccordion={globalMMKV.getBoolean(MMKVKeys.DEV.EXERCISE_ROW_ACCORDION)}
          onOpen={keyboardCommands.dismiss}
          onLeftSwipe={sheet.open}
          onRightSwipe={() => removeExercise(exerciseIndex)}
        >
          {!supersetStarts && <Divider />}
          <ExerciseHeaderLinks
            exerciseDto={exerciseDto}
            isInMenu
            onExercisePress={() => show('ExerciseDetails')}
            onHistoryPress={() => show('ExerciseChart')}
          >
            <ExerciseOptionsButton onPress={sheet.open} />
          </ExerciseHeaderLinks>
          <WorkoutExerciseHeader
            exerciseIndex={exerciseIndex}
            exerciseDto={exerciseDto}
            metric={props.metric}
            goalDateTime={props.goalDateTime}
            columns={columns}
          />
          <SetRows {...{ exerciseIndex, exerciseDto, columns, modes }} />
          {notes.field}
          <View style={weRowStyles.notesContainer}>
            {shouldShowAddSet(props) ? (
              <AddSetButton isSuperset={isSuperset} onPress={addSet} />
            ) : (
              <View />
            )}
            {notes.button}
          </View>
        </SwipeToRemove>
      </ExerciseStyledContainer>
      {sheet.isOpen && (
        <SheetExercise index={exerciseIndex}>
          <WorkoutExerciseSheet exerciseDto={exerciseDto} onClose={sheet.onClose} />
        </SheetExercise>
      )}
    </Animated.View>
  )
})

/**
 * Subscribes to the whole record, so it redraws with each change of a set while the block around
 * it can stay as it is. Rows are keyed by set.key and not by index: when an earlier set is
 * removed, a row whose setIndex goes from 2 to 1 keeps its state.
 */
function SetRows(shared: {
  exerciseIndex: number
  exerciseDto: ExerciseDto
  columns: Columns
  modes: StoreModes
}) {
  // When no exercise stands at this index, for instance while a removal has not reached the props
  // yet, row is undefined and nothing is rendered.
  const row = useWorkoutContext()(({ workout }) => workout.exercises[shared.exerciseIndex])
  // Label and name depend on the other sets too, so they are worked out here from the whole row.
  // They go down as strings, which the memo of WorkoutSetRow compares by value.
  return row?.sets.map((set, setIndex) => (
    <WorkoutSetRow
      key={set.key}
      {...shared}
      setKey={set.key}
      setVisibleSequence={getSetSequence(set, row)}
      setName={getSetName(set, row)}
      setIndex={setIndex}
      metric={row.metric}
      isSuperset={row.isSuperset}
    />
  ))
}
