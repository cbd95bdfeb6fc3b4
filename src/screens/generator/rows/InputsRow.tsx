/*
 * Draws one set as a swipeable row of input cells and turns what is typed into partial updates of
 * that set. Nothing is held back here: a cell shows a value from `set`, its handler sends the
 * change through `actions`, and the result returns as a new prop. `whole` and `bound` build the
 * props of the number cells on top of the common `cell`. The input indexes run from 0 to 6 in the
 * order of the columns and stay the same when a cell is left out.
 */
import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import type { ProgramLoadIndicator, SetUnit } from '#/api'
import { keyboardCommands } from '#/features/keyboard/bus'
import { TempoInput } from '#/features/keyboard/cells/TempoInput'
import { WorkoutInput, type WorkoutInputProps } from '#/features/keyboard/cells/WorkoutInput'
import { REST_STEP } from '#/features/pickers/restTimes'
import {
  templateCellStyles as boxes,
  cycleCellStyles as columns,
  narrowCellFont,
  ROW_PADDING,
  setRowStyles,
  weRowStyles,
} from '#/features/sets/cellStyles'
import { intensityEntry } from '#/features/sets/intensityEntry'
import { useLocalize } from '#/localization/LocalizationContext'
import type { CycleSet } from '#/state/generator/records'
import type { UnitActions } from '#/state/generator/unitEdits'
import { useStyles } from '#/ui'
import { SwipeToRemove } from '#/ui/components/swipe/SwipeToRemove'
import { readNumber } from '#/workout/arithmetic/numbers'
import { typedKilos, weightIn } from '#/workout/arithmetic/typedWeight'
import { useUnits } from '#/workout/arithmetic/useUnits'
import { getLoadIndicatorPlaceholder } from '#/workout/plans/planTexts'
import type { ExerciseSetPosition } from '#/workout/rows/workOrder'
import { cycleColumns } from './columns'
import { useCyclePanelActions } from './preferences'

interface Props extends ExerciseSetPosition {
  set: CycleSet
  itemKey: string
  /** Stands in place of the number of sets once these are split. */
  visibleSequence: string
  /**
   * `memo` compares this array by reference, so a new one on each render would redraw the row
   * every time.
   */
  exerciseUnits: readonly SetUnit[]
  loadIndicator?: ProgramLoadIndicator
  isSuperset: boolean
  disabled: boolean
  actions: UnitActions
}

/**
 * Used for the rest time and, in timed exercises, for both ends of the range. It is spread after
 * the props from `whole` and leaves their value and handler alone.
 */
const DURATION = {
  keyboardType: 'number-timer',
  format: '0:00',
  disableTimerAndStopwatch: true,
} as const
const COUNT = { keyboardType: 'number-pad', incrementBy: 1 } as const

/** "0" is a value; only an emptied cell has none. */
const wholeNumber = (text: string | null) => (text ? Math.trunc(readNumber(text)) : undefined)

/** The cells of a set. They keep their columns, so one that does not apply leaves a gap. */
export const InputsRow = memo(function InputsRow(props: Props) {
  const { set, exerciseIndex, setIndex, isSuperset, disabled, actions } = props
  const { t } = useLocalize()
  const { unit, units } = useUnits()
  const { isRestSpinnerMode } = useCyclePanelActions()
  const { plain, superset } = useStyles(setRowStyles)
  // The load indicator and the extra weight count for NORMAL sets alone, and a DROPSET has no rest
  // time. `TypeGroupHeader` makes the same call for its titles, so the arguments must agree or a
  // title would stand over a gap.
  const { isTimed, hasRest, hasTempo, indicator, hasExtraWeight } = cycleColumns(
    set.type,
    props.exerciseUnits,
    props.loadIndicator,
  )
  // The stored weight is converted to the user's unit for display, and `typedKilos` converts typed
  // text back with the same `unit`.
  const extraWeight = weightIn(unit, set.additionalWeight)
  // Sends only the fields that changed. An explicit undefined among them is how a cell is emptied.
  const change = (values: Partial<CycleSet>) => actions.setSet(exerciseIndex, setIndex, values)
  // `disabled` is that of the whole row here; `whole` narrows it further for a cell that does not
  // apply.
  const cell = { exerciseIndex, setIndex, disabled, isSecondary: isSuperset, style: boxes.box }

  // Props for a cell that holds a whole number. When `isUsed` is false the cell stays in its
  // column but is disabled, untracked and blank, whatever the set has stored. For the number of
  // sets this happens once they are split, and the placeholder then shows the set's label instead.
  const whole = (field: 'sets' | 'minReps' | 'maxReps' | 'restTime', isUsed = true) =>
    ({
      ...cell,
      disabled: disabled || !isUsed,
      disableTracking: !isUsed,
      value: isUsed ? set[field]?.toString() : null,
      // A fraction is cut off, so 8.5 is stored as 8, while "0" stays 0 and an emptied cell gives
      // undefined. The number of sets may be undefined only while typing: on blur it becomes 1.
      onChangeValue: (text) => change({ [field]: wholeNumber(text) }),
    }) satisfies Partial<WorkoutInputProps>

  // One end of the range, as a duration or as a count. Only a count has a placeholder, drawn in
  // the hint style while the field is undefined; a stored 0 is a value and keeps the normal style.
  // The spread after `whole` must not bring a `value` of its own, or it would replace the set's.
  const bound = (field: 'minReps' | 'maxReps', placeholder: string) => ({
    ...whole(field),
    ...(isTimed
      ? DURATION
      : { ...COUNT, placeholder, fontStyle: set[field] === undefined && boxes.hint }),
  })

  return (
    <SwipeToRemove
      itemKey={props.itemKey}
      disabled={disabled}
      byRightClick="right"
      onOpen={keyboardCommands.dismiss}
      onRightSwipe={() => actions.removeSet(exerciseIndex, setIndex)}
    >
      <View
        testID={`set-row-e${exerciseIndex}-s${setIndex}`}
        style={[weRowStyles.container, styles.row, isSuperset ? superset : plain]}
      >
        <View style={[columns.sequence, boxes.column]}>
          <WorkoutInput
            {...whole('sets', !set.isSplit)}
            {...COUNT}
            inputIndex={0}
            label={t('workout_set.sets')}
            maxLength={2}
            placeholder={set.isSplit ? props.visibleSequence : null}
            onBlur={() => set.sets === undefined && change({ sets: 1 })}
          />
        </View>
        <View style={columns.reps}>
          <WorkoutInput
            {...bound('minReps', 'min')}
            inputIndex={1}
            label={t('workout_set.minimum')}
          />
          <WorkoutInput
            {...bound('maxReps', 'AMRAP')}
            inputIndex={2}
            label={t('workout_set.maximum')}
          />
        </View>
        <View style={[columns.restTime, boxes.column]}>
          <WorkoutInput
            {...whole('restTime', hasRest)}
            {...DURATION}
            {...(isRestSpinnerMode && { keyboardType: 'timer', mode: 'seconds' })}
            inputIndex={3}
            label={t('workout.rest_time')}
            incrementBy={REST_STEP}
          />
        </View>
        <View style={[columns.tempo, boxes.column]}>
          {hasTempo && (
            <TempoInput
              {...cell}
              inputIndex={4}
              label={t('workout_set.tempo')}
              value={set.tempo}
              onChangeValue={(tempo) => change({ tempo: tempo ?? undefined })}
            />
          )}
        </View>
        <View style={[columns.intensity, boxes.column]}>
          {indicator && (
            <WorkoutInput
              {...cell}
              {...intensityEntry(indicator, set.intensity, (intensity) => change({ intensity }))}
              inputIndex={5}
              label={t(`workout_plans.load_indicator.indicator.${indicator}`)}
              placeholder={getLoadIndicatorPlaceholder(indicator)}
              value={set.intensity}
              fontStyle={narrowCellFont(set.intensity)}
            />
          )}
        </View>
        <View style={[columns.extraWeight, boxes.column]}>
          {hasExtraWeight && (
            <WorkoutInput
              {...cell}
              inputIndex={6}
              label={t(indicator && set.intensity ? 'workout_set.extra_weight' : 'exercise.weight')}
              keyboardType="numeric"
              unit={units}
              placeholder={units}
              value={extraWeight}
              fontStyle={narrowCellFont(extraWeight)}
              onChangeValue={(text) =>
                change({ additionalWeight: text ? typedKilos(unit, text) : undefined })
              }
            />
          )}
        </View>
      </View>
    </SwipeToRemove>
  )
})

const styles = StyleSheet.create({ row: { paddingVertical: ROW_PADDING } })
