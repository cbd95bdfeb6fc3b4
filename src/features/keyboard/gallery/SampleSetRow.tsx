/*
 * Draws one set as a row of cells: rest, one for each unit of the exercise, effort and tempo. One
 * helper gives them their place in the grid and their test ID. What is typed goes as an action to
 * the store from the context and comes back as a new `set` prop, so the row itself holds no state.
 */
import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import type { SetUnit } from '#/api'
import { isIOS } from '#/platform/flags'
import { Text } from '#/ui'
import { units } from '#/workout/arithmetic/units'
import type { ExerciseSetPosition } from '#/workout/rows/workOrder'
import type { WorkoutSetState } from '#/workout/state/types'
import { useWorkoutContext } from '#/workout/WorkoutStoreContext'
import { TempoInput } from '../cells/TempoInput'
import { WorkoutInput, type WorkoutInputProps } from '../cells/WorkoutInput'

interface Props extends ExerciseSetPosition {
  set: WorkoutSetState
  setUnits: readonly SetUnit[]
  isSecondary: boolean
}

/** A set with every kind of cell. Weights are in pounds, the harder case: they are stored in kilograms. */
export const SampleSetRow = memo(function SampleSetRow(props: Props) {
  // `at` is whatever remains, now the two indexes of the set, and is spread into cells and actions
  // alike. A prop added to `Props` must be taken out here, or it ends up in both.
  const { set, setUnits, isSecondary, ...at } = props
  const { dispatch } = useWorkoutContext()
  // `inputIndex` must be unique in its set and grow from left to right, as the grid sorts by it
  // and moves up and down look for the same number. Bench press has rest 0, weight 1, reps 2,
  // effort 3 and tempo 4.
  const cell = (name: string, inputIndex: number) => ({
    ...at,
    inputIndex,
    isSecondary,
    label: name,
    testID: `${name}-${at.exerciseIndex}-${at.setIndex}`,
    onCopyUp: () => dispatch({ type: '@workout/SET_PREV_SET_RESULT', ...at }),
  })
  const effort = {
    type: 'rir',
    rpe: set.rpe,
    onRPEChange: (rpe: number | null) => dispatch({ type: '@workout/SET_RPE', ...at, rpe }),
  } as const
  // A missing weight stays missing, where `Number(null)` would show a 0.
  const pounds = set.weight && String(units.getCurrentUnit('LB', Number(set.weight), 2))
  // Repetitions and times share the field `reps`, so both kinds of cell read and write it through
  // this object.
  const count = {
    value: set.reps,
    onChangeValue: (reps: string | null) => dispatch({ type: '@workout/SET_REPS', ...at, reps }),
    onSubmit: () => dispatch({ type: '@workout/SCHEDULE_TIMER', ...at }),
  }
  // The type demands an entry for each unit, and a `keyboardType` in each entry. These props are
  // spread after those of `cell` and win over them.
  const byUnit: Record<
    SetUnit,
    Partial<WorkoutInputProps> & Pick<WorkoutInputProps, 'keyboardType'>
  > = {
    WEIGHT: {
      keyboardType: pounds?.includes('.') ? 'number-pad' : 'numeric',
      value: pounds,
      placeholder: '135',
      initialValue: '135',
      incrementBy: 2.5,
      onChangeValue(text) {
        // Kilograms keep four decimals so that pounds survive the way back: 135 is stored as
        // 61.235 and read as 135, while 61.23 would give 134.99. An emptied cell is passed on as
        // it is, not as 0.
        const weight = text && String(units.getKilos('LB', Number(text), 4))
        dispatch({ type: '@workout/SET_WEIGHT', ...at, weight })
      },
    },
    REPS: {
      ...count,
      ...effort,
      keyboardType: 'number-pad-rpe',
      placeholder: '8',
      maxLength: 2,
      incrementBy: 1,
    },
    TIME: { ...count, keyboardType: isIOS ? 'timer' : 'number-timer' },
    BAND: {
      keyboardType: 'band',
      value: set.weight,
      bands: set.bandWeights,
      onBandChange: (selectedBands) =>
        dispatch({ type: '@workout/SET_EXERCISE_SET_BAND', ...at, selectedBands }),
    },
  }

  return (
    <View style={styles.row}>
      <Text tabular color={set.wasDone ? 'positive' : 'inactive'}>
        {set.sequence}
      </Text>
      <WorkoutInput
        {...cell('rest', 0)}
        keyboardType="timer"
        mode="seconds"
        format="0:00"
        disableTimerAndStopwatch
        disableTracking
        incrementBy={15_000}
        value={set.timer?.toString()}
        onChangeValue={(text) =>
          dispatch({ type: '@workout/SET_GOAL_TIMER', ...at, restTimeMs: Number(text) })
        }
      />
      {setUnits.map((unit, index) => (
        <WorkoutInput key={unit} {...cell(unit.toLowerCase(), index + 1)} {...byUnit[unit]} />
      ))}
      <WorkoutInput
        {...cell('effort', setUnits.length + 1)}
        {...effort}
        keyboardType="rpe"
        disableTracking
        placeholder="-"
        value={set.rpe ? `@${10 - set.rpe}` : null}
      />
      <TempoInput
        {...cell('tempo', setUnits.length + 2)}
        disableTracking
        value={set.tempo}
        onChangeValue={(tempo) => dispatch({ type: '@workout/SET_TEMPO', ...at, tempo })}
      />
    </View>
  )
})

const styles = StyleSheet.create({
  row: { height: 34, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-around' },
})
