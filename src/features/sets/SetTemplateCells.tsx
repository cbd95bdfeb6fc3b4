/*
 * Draws the input cells of one planned set and turns what is typed into changes of single fields.
 * No value is kept here: each cell shows what is in `set`, and its handler calls `change`, which
 * adds the set's index and passes the field to the owner. `templateColumns` decides from the units
 * and the load indicator which cells exist, and `SetTemplateTitles` asks it too, so titles and
 * cells have to get the same units and indicator. Weights are converted on the way in and on the
 * way out.
 */
import { View } from 'react-native'
import type { ProgramLoadIndicator, SetUnit } from '#/api'
import { TempoInput } from '#/features/keyboard/cells/TempoInput'
import { WorkoutInput, type WorkoutInputProps } from '#/features/keyboard/cells/WorkoutInput'
import { REST_STEP } from '#/features/pickers/restTimes'
import { useLocalize } from '#/localization/LocalizationContext'
import { createStyleSheet, Text, useStyles } from '#/ui'
import { readNumber } from '#/workout/arithmetic/numbers'
import { typedKilos, weightIn } from '#/workout/arithmetic/typedWeight'
import { useUnits } from '#/workout/arithmetic/useUnits'
import type { WorkoutPlanDraftSet } from '#/workout/plans/draft'
import { getLoadIndicatorPlaceholder } from '#/workout/plans/planTexts'
import { isValidSet } from '#/workout/plans/workoutPlanHelpers'
import type { ExerciseSetPosition } from '#/workout/rows/workOrder'
import { narrowCellFont, planCellStyles, templateCellStyles as styles } from './cellStyles'
import { intensityEntry } from './intensityEntry'
import { templateColumns } from './templateColumns'

/**
 * The key and the sequence are left out, so a change from a cell cannot touch a set's identity or
 * its place.
 */
export type SetValues = Omit<WorkoutPlanDraftSet, 'key' | 'sequence'>

export interface SetTemplateCellsProps extends ExerciseSetPosition {
  set: SetValues
  exerciseUnits: readonly SetUnit[]
  loadIndicator?: ProgramLoadIndicator | null
  isSuperset: boolean
  /** Gets one field at a time, undefined when it was emptied. The extra weight is in kilograms. */
  onChange(setIndex: number, values: Partial<SetValues>): void
  /**
   * Offered by all the cells except the tempo.
   */
  onCopyUp(setIndex: number): void
}

/** What is planned for a set: its range, rest, tempo, intensity and extra weight. */
export function SetTemplateCells(props: SetTemplateCellsProps) {
  const { set, exerciseIndex, setIndex } = props
  const { t } = useLocalize()
  const { unit, units } = useUnits()
  const { invalid } = useStyles(themed)
  // `indicator` is undefined unless the units are weighted repetitions, even if the plan names
  // one. The intensity and the extra weight then both disappear.
  const { isTimed, hasTempo, indicator } = templateColumns(props.exerciseUnits, props.loadIndicator)
  // Stored in kilograms, shown in the user's unit. `typedKilos` is the way back when something is
  // typed.
  const extraWeight = weightIn(unit, set.additionalWeight)
  const change = (values: Partial<SetValues>) => props.onChange(setIndex, values)

  // What all the cells share. The tempo gets just this; the others get `cell`, which adds copying
  // from the set above.
  const box = { exerciseIndex, setIndex, isSecondary: props.isSuperset, style: styles.box }
  const cell = { ...box, onCopyUp: () => props.onCopyUp(setIndex) }

  // The two ends of the range differ only in field and placeholder. A timed exercise gets the
  // timer keys and no placeholder, one with repetitions gets number keys that step by 1. The
  // smaller `hint` font is for the placeholder word, and the test is for a number rather than a
  // truthy value, so a stored 0 is drawn at full size.
  const bound = (field: 'minReps' | 'maxReps', placeholder: string) =>
    ({
      ...cell,
      ...(isTimed
        ? { keyboardType: 'number-timer', disableTimerAndStopwatch: true }
        : { keyboardType: 'number-pad', placeholder, maxLength: 5, incrementBy: 1 }),
      value: set[field]?.toString(),
      fontStyle: !isTimed && typeof set[field] !== 'number' && styles.hint,
      // Emptying the cell gives undefined, which clears the bound. "0" is a non-empty string and
      // is therefore read as a number.
      onChangeValue: (text) => change({ [field]: text ? readNumber(text) : undefined }),
    }) satisfies Partial<WorkoutInputProps>

  // `inputIndex` is fixed for each field, not counted: without a tempo the numbers go from 2 to 4,
  // and the intensity is still 4. Only the maximum gets the invalid border, and not while it has
  // the focus, so that a half-typed number is not marked. A rest of 0 is shown like a missing one.
  // The weight is called extra only if the set has an intensity for it to come on top of.
  return (
    <>
      <View style={planCellStyles.reps}>
        <WorkoutInput
          {...bound('minReps', 'min')}
          inputIndex={0}
          label={t('workout_set.minimum')}
        />
        {isTimed && <Text color="inactive"> - </Text>}
        <WorkoutInput
          {...bound('maxReps', 'AMRAP')}
          inputIndex={1}
          label={t('workout_set.maximum')}
          style={({ focused }) => [styles.box, !focused && !isValidSet(set) && invalid]}
        />
      </View>
      <View style={[planCellStyles.restTime, styles.column]}>
        <WorkoutInput
          {...cell}
          inputIndex={2}
          label={t('workout.rest_time')}
          keyboardType="timer"
          mode="seconds"
          format="0:00"
          incrementBy={REST_STEP}
          disableTimerAndStopwatch
          disableTracking={set.type === 'DROPSET'}
          value={set.minRestTimeMs ? String(set.minRestTimeMs) : null}
          onChangeValue={(text) => change({ minRestTimeMs: readNumber(text) })}
        />
      </View>
      {hasTempo && (
        <View style={[planCellStyles.tempo, styles.column]}>
          <TempoInput
            {...box}
            inputIndex={3}
            label={t('workout_set.tempo')}
            value={set.tempo}
            onChangeValue={(tempo) => change({ tempo })}
          />
        </View>
      )}
      {indicator && (
        <>
          <View style={[planCellStyles.intensity, styles.column]}>
            <WorkoutInput
              {...cell}
              {...intensityEntry(indicator, set.goalPercent, (goalPercent) =>
                change({ goalPercent }),
              )}
              inputIndex={4}
              label={t(`workout_plans.load_indicator.indicator.${indicator}`)}
              placeholder={getLoadIndicatorPlaceholder(indicator)}
              value={set.goalPercent}
              fontStyle={narrowCellFont(set.goalPercent)}
            />
          </View>
          <View style={[planCellStyles.extraWeight, styles.column]}>
            <WorkoutInput
              {...cell}
              inputIndex={5}
              label={t(set.goalPercent ? 'workout_set.extra_weight' : 'exercise.weight')}
              keyboardType="numeric"
              maxLength={5}
              incrementBy={1}
              unit={units}
              placeholder={units}
              value={extraWeight}
              fontStyle={narrowCellFont(extraWeight)}
              onChangeValue={(text) =>
                change({ additionalWeight: text ? typedKilos(unit, text) : undefined })
              }
            />
          </View>
        </>
      )}
    </>
  )
}

/**
 * Added after `box` in the style list, so it outlines the cell without changing its column.
 */
const themed = createStyleSheet(({ Red }) => ({
  invalid: { borderWidth: 1.2, borderStyle: 'dotted', borderColor: Red },
}))
