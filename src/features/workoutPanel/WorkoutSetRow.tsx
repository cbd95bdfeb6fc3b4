/*
 * Draws one set as a row of cells that can be swiped, a left swipe opening its options and a right
 * one removing it. WorkoutSetRow builds the frame from its props alone, while Cells subscribes to
 * the set and hands its parts to the cells that show them. Cells also staggers the drawing: a tick
 * or a typed value is painted first, and what follows from it comes with a deferred render.
 */
import { memo, useDeferredValue } from 'react'
import { StyleSheet, View } from 'react-native'
import { useShallow } from 'zustand/shallow'
import type { ExerciseDto, ExerciseMetric } from '#/api'
import { keyboardCommands } from '#/features/keyboard/bus'
import { SetName } from '#/features/keyboard/cells/setName'
import { ROW_HEIGHT, setRowStyles, weRowStyles } from '#/features/sets/cellStyles'
import { isolation } from '#/features/sets/isolation'
import { useStyles } from '#/ui'
import { SwipeToRemove } from '#/ui/components/swipe/SwipeToRemove'
import { namedGroup } from '#/ui/layout/namedGroup'
import { UNLAYERED } from '#/ui/layout/unlayered'
import type { ExerciseSetPosition } from '#/workout/rows/workOrder'
import { useWorkoutContext } from '#/workout/WorkoutStoreContext'
import { IntensityInput } from './cells/IntensityInput'
import { MetricCell } from './cells/MetricCell'
import { PreviousResultCell } from './cells/PreviousResultCell'
import { RestTimeCell } from './cells/RestTimeCell'
import { valuesOf } from './cells/results'
import { SetResultCell } from './cells/SetResultCell'
import { SetSequence } from './cells/SetSequence'
import { TempoCell } from './cells/TempoCell'
import type { Columns, StoreModes } from './columns'
import { SheetExercise } from './sheets/SheetExercise'
import { WorkoutSetSheet } from './sheets/WorkoutSetSheet'
import { useOptionsSheet } from './useOptionsSheet'
import { usePanelActions } from './usePanelActions'

interface Props extends ExerciseSetPosition {
  /**
   * Stays the same while setIndex shifts. When an earlier set is removed, index 2 becomes 1, but
   * Cells still finds its set by this key.
   */
  setKey: string
  setVisibleSequence: string
  /** What a screen reader calls the set. */
  setName: string
  exerciseDto: ExerciseDto
  metric: ExerciseMetric
  columns: Columns
  modes: StoreModes
  isSuperset: boolean
}

/** Only the cells read the set, so that a key does not set the swipe up again. */
export const WorkoutSetRow = memo(function WorkoutSetRow(props: Props) {
  const { setKey, setName, exerciseIndex, setIndex, exerciseDto, isSuperset } = props
  const backgrounds = useStyles(setRowStyles)
  const { removeSet } = usePanelActions()
  const sheet = useOptionsSheet()
  const background = isSuperset ? backgrounds.superset : backgrounds.plain
  return (
    <View
      testID={`set-row-e${exerciseIndex}-s${setIndex}`}
      {...namedGroup(setName)}
      style={isolation.around}
    >
      <SwipeToRemove
        itemKey={setKey}
        containerStyle={[styles.row, isolation.box]}
        passedByTab={['right']}
        byRightClick="left"
        onOpen={keyboardCommands.dismiss}
        onLeftSwipe={sheet.open}
        onRightSwipe={() => removeSet({ exerciseIndex, setIndex })}
      >
        <View style={[weRowStyles.container, styles.row, UNLAYERED, background]}>
          <SetName value={setName}>
            <Cells {...props} />
          </SetName>
        </View>
      </SwipeToRemove>
      {sheet.isOpen && (
        <SheetExercise index={exerciseIndex}>
          <WorkoutSetSheet setIndex={setIndex} exerciseDto={exerciseDto} onClose={sheet.onClose} />
        </SheetExercise>
      )}
    </View>
  )
})

function Cells(props: Props) {
  const { setKey, setName, setVisibleSequence, exerciseDto, metric, isSuperset, ...rest } = props
  // What is left in at is the position of the set, which is spread into the cells. A new entry in
  // Props lands there too, and so in those cells, unless it is taken out here or in the line
  // above.
  const { columns, modes, ...at } = rest
  // Gives undefined when the exercise or the set is gone, as can happen between a removal and the
  // unmounting of its row.
  const set = useWorkoutContext()(({ workout }) =>
    workout.exercises[at.exerciseIndex]?.sets.find(({ key }) => key === setKey),
  )
  // A tick alone does not redraw the values. It is painted first, and then those that it has filled in.
  // So is a key, before the aims of the sets below.
  const now = useShallow(valuesOf)(set)
  // Lags one render behind now after a change. useShallow returns the former object while the
  // values are equal, so an unrelated change of the set starts no deferred render here.
  const before = useDeferredValue(now)
  // False in the urgent render right after a tick, when the deferred copy still has the old
  // wasDone, and true again in the render that follows.
  const isPainted = useDeferredValue(set?.wasDone) === set?.wasDone
  const isTyped = now?.weight !== before?.weight || now?.reps !== before?.reps
  // Reps typed from 8 to 9 make isTyped true, so now is drawn at once. A tick that fills in reps
  // makes isPainted false, so before is drawn first and the new values come with the deferred
  // render. If only the goal has changed, isTyped is false and the goals differ, so before stays
  // for that first render too.
  const values = isPainted && (isTyped || now?.goal === before?.goal) ? now : before
  // Has to stay below the hooks, which must run in the same order on each render.
  if (!set || !values) return null

  const cell = { ...at, isSuperset }
  const { inputIndex } = columns
  const label = (
    <SetSequence
      {...at}
      label={setVisibleSequence}
      name={setName}
      type={set.type}
      wasDone={set.wasDone}
      isCheckbox={columns.checkbox}
      isEditMode={modes.isEditMode}
    />
  )
  // SetResultCell and MetricCell get the staggered values, whereas the other cells and the label
  // read set directly. That is why the tick shows at once while the results may still be the
  // former ones.
  return (
    <>
      {!columns.checkbox && label}
      {columns.previous && (
        <PreviousResultCell {...at} prevResult={set.prevResult} exerciseDto={exerciseDto} />
      )}
      {columns.rest && <RestTimeCell {...cell} value={set.timer} />}
      <SetResultCell {...cell} {...{ columns, modes }} set={values} exerciseId={exerciseDto.id} />
      {columns.intensity && (
        <IntensityInput
          {...cell}
          inputIndex={inputIndex.intensity}
          rpe={set.rpe}
          isEditMode={modes.isEditMode}
        />
      )}
      {columns.tempo && <TempoCell {...cell} inputIndex={inputIndex.tempo} tempo={set.tempo} />}
      {columns.metric && <MetricCell metric={metric} set={values} exerciseDto={exerciseDto} />}
      {columns.checkbox && label}
    </>
  )
}

/**
 * Shared by the swipe container and the row inside it, so the two cannot differ in height.
 */
const styles = StyleSheet.create({ row: { height: ROW_HEIGHT } })
