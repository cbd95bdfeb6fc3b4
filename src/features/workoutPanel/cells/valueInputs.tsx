/*
 * Holds the input for each unit a set can be measured in. All spread the shared cell props first
 * and then add their own, so that their own win. Each reads its value from the set, and a change
 * goes to the store as an action with the position of the set. Weights are stored in kilograms and
 * converted here on the way in and out; times share the reps of the set.
 */
import type { ComponentType } from 'react'
import type { SetUnit } from '#/api'
import { WorkoutInput, type WorkoutInputProps } from '#/features/keyboard/cells/WorkoutInput'
import { isIOS } from '#/platform/flags'
import { useIntensityScale, useWorkoutFlag } from '#/state/preferences/workoutFlags'
import { typedKilos, weightIn } from '#/workout/arithmetic/typedWeight'
import { useUnits } from '#/workout/arithmetic/useUnits'
import { incrementKeyboardUtils } from '#/workout/exercises/incrementKeyboard'
import type { ExerciseSetPosition } from '#/workout/rows/workOrder'
import { useWorkoutContext } from '#/workout/WorkoutStoreContext'
import type { StoreModes } from '../columns'
import { inputStyles } from './cellProps'
import { repsPlaceholder, type SetEntries } from './results'

interface Props {
  set: SetEntries
  exerciseId: string
  at: ExerciseSetPosition
  modes: StoreModes
  /** What the cells of all units have in common. */
  cell: Omit<WorkoutInputProps, 'keyboardType'>
}

function WeightInput({ set, exerciseId, at, cell }: Props) {
  const { dispatch } = useWorkoutContext()
  const { unit, units } = useUnits()
  // For a user of pounds a stored "102.0583" reads "225"; change converts what is typed back to
  // kilograms.
  const value = weightIn(unit, set.weight)
  const goal = weightIn(unit, set.goal?.weight)

  function change(text: string | null) {
    // Null and empty text skip the conversion and reach the store as they are, so an erased weight
    // stays empty. "0" is truthy and is converted like any number.
    const weight = text && typedKilos(unit, text)
    dispatch({ type: '@workout/SET_WEIGHT', ...at, weight })
  }

  // The increment is passed as a function, so the step for this exercise is looked up when the
  // input calls it, not on every render.
  return (
    <WorkoutInput
      {...cell}
      unit={units}
      keyboardType={value?.includes('.') ? 'number-pad' : 'numeric'}
      value={value}
      // Whoever goes on erasing a 0 must not be shown the goal that it stands for.
      placeholder={value === '0' ? value : (goal ?? '0')}
      initialValue={goal}
      maxLength={6}
      incrementBy={() => incrementKeyboardUtils.getIncrementBy(unit, exerciseId)}
      onChangeValue={change}
    />
  )
}

function RepsInput({ set, at, modes, cell }: Props) {
  const { dispatch } = useWorkoutContext()
  // Effort is chosen on this keyboard only while it has no input of its own, and not in a routine.
  // The hook has to stand first: behind the && it would be skipped in some renders.
  const hasEffortKeys = !useWorkoutFlag('intensitySeparatedInput') && !modes.isRoutineMode
  const scale = useIntensityScale()
  const placeholder = repsPlaceholder(set.goal)
  // Two characters fit the usual style. Entered reps of "100" take the one for hundreds, a
  // suggested "8-12" the one for ranges, and "12" keeps the style of the cell.
  const isLong = (set.reps || placeholder).length > 2
  const longStyle = set.reps ? inputStyles.hundreds : inputStyles.range
  return (
    <WorkoutInput
      {...cell}
      keyboardType={hasEffortKeys ? 'number-pad-rpe' : 'number-pad'}
      type={scale === 'RIR' ? 'rir' : 'rpe'}
      rpe={set.rpe}
      value={set.reps}
      placeholder={placeholder}
      initialValue={set.goal?.reps}
      maxLength={3}
      minWidth={33}
      incrementBy={1}
      onChangeValue={(reps) => dispatch({ type: '@workout/SET_REPS', ...at, reps })}
      onRPEChange={(rpe) => dispatch({ type: '@workout/SET_RPE', ...at, rpe })}
      fontStyle={isLong ? longStyle : cell.fontStyle}
    />
  )
}

/**
 * The time is milliseconds as text and is written with the action for reps. The input starts from
 * the exact goal, then the upper and then the lower bound; null and empty text are passed over,
 * but "0" is not.
 */
function TimeInput({ set: { reps, goal }, at, modes, cell }: Props) {
  const { dispatch } = useWorkoutContext()
  return (
    <WorkoutInput
      {...cell}
      keyboardType={isIOS ? 'timer' : 'number-timer'}
      value={reps}
      initialValue={goal?.reps || goal?.maxReps || goal?.minReps}
      disableTimerAndStopwatch={modes.isEditMode}
      onChangeValue={(time) => dispatch({ type: '@workout/SET_REPS', ...at, reps: time })}
    />
  )
}

/**
 * What is sent is the choice of bands, not a weight. The weight shown is read back from the set,
 * so the two have to be kept in step by the store.
 */
function BandInput({ set, at, cell }: Props) {
  const { dispatch } = useWorkoutContext()
  const { unit, units } = useUnits()
  return (
    <WorkoutInput
      {...cell}
      unit={units}
      keyboardType="band"
      bands={set.bandWeights}
      value={weightIn(unit, set.weight)}
      placeholder={weightIn(unit, set.goal?.weight)}
      onBandChange={(selectedBands) =>
        dispatch({ type: '@workout/SET_EXERCISE_SET_BAND', ...at, selectedBands })
      }
    />
  )
}

/**
 * The Record type demands an entry for every unit, so a new one can't be forgotten. The components
 * are made once, outside any render; made anew each time, they would be mounted again and lose the
 * focus.
 */
export const valueInputs: Record<SetUnit, ComponentType<Props>> = {
  WEIGHT: WeightInput,
  REPS: RepsInput,
  TIME: TimeInput,
  BAND: BandInput,
}
