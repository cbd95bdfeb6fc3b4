/*
 * Builds a small sheet for each column of an exercise, all on `OptionsSheet` and with the same
 * props, so that whoever looks one up in the map at the end can draw it like the others. Those
 * that change the workout take the row and `dispatch` from `useExerciseOptions`, and so need the
 * exercise's provider around them. The set and intensity sheets write preferences instead. Most
 * choices close the sheet through `closing`; the rest wheel and the switch for separate input do
 * not.
 */
import type { ExerciseMetric } from '#/api'
import { useLocalize } from '#/localization/LocalizationContext'
import { setRpeOrRirMode, useFlagSwitch, useIntensityScale } from '#/state/preferences/workoutFlags'
import { tabularDigits } from '#/ui'
import { Row } from '#/ui/components/rows/Row'
import { getMetricForExercise } from '#/workout/arithmetic/metrics'
import { getExerciseName } from '#/workout/exercises/names'
import { type ExerciseSheetProps, OptionsSheet } from './OptionsSheet'
import { PreviousResultSheet } from './PreviousResultSheet'
import { metricIcons, sheetIcons } from './sheetIcons'
import { useExerciseOptions } from './useExerciseOptions'

/**
 * Shown in this order. The text is the title, the React key and the value that is dispatched, so
 * no two entries may be equal.
 */
const TEMPOS = ['2020', '31X1', '4020', '4210', '42X1']

function SetSettingsSheet({ onClose }: ExerciseSheetProps) {
  const { t } = useLocalize()
  // The new value is worked out from `value`, because the handler that `closing` returns takes no
  // argument from the switch.
  const { value, onChange } = useFlagSwitch('autoApproveSets')
  return (
    <OptionsSheet title={t('workout_settings.set_settings')} onClose={onClose}>
      {({ closing }) => (
        <Row.Switch
          title={t('workout_settings.automatic_approve_sets.title')}
          label={t('workout_settings.automatic_approve_sets.footer')}
          value={value}
          onChange={closing(() => onChange(!value))}
        />
      )}
    </OptionsSheet>
  )
}

function RestSheet({ exerciseDto, onClose }: ExerciseSheetProps) {
  const { t } = useLocalize()
  // Supplies both ends of the wheel: the time it starts from, which is that of the first set, and
  // the handler for the time chosen. `chooseRest` lowers this sheet while the wheel is open, and
  // closing the wheel closes the sheet too.
  const { allRests } = useExerciseOptions()
  return (
    <OptionsSheet
      title={t('workout.rest_time')}
      subtitle={getExerciseName(exerciseDto)}
      rest={allRests}
      onClose={onClose}
    >
      {({ chooseRest }) => (
        <Row.Button
          title={t('workout.set_all_rest_timers')}
          variant="primary"
          icon={sheetIcons.rest}
          onPress={chooseRest}
        />
      )}
    </OptionsSheet>
  )
}

function TargetSheet({ exerciseDto, onClose }: ExerciseSheetProps) {
  const { t } = useLocalize()
  // The same action as the target row of `WorkoutExerciseSheet`, so a change to it shows in both
  // places.
  const { loadGoal } = useExerciseOptions()
  return (
    <OptionsSheet
      title={t('tooltip.workout.current_results_title')}
      subtitle={getExerciseName(exerciseDto)}
      onClose={onClose}
    >
      {({ closing }) => (
        <Row.Button
          title={t('workout.set_target')}
          variant="primary"
          icon={sheetIcons.target}
          onPress={closing(loadGoal)}
        />
      )}
    </OptionsSheet>
  )
}

function IntensitySheet({ onClose }: ExerciseSheetProps) {
  const { t } = useLocalize()
  const current = useIntensityScale()
  // Spread into the switch below as its `value` and `onChange`. It isn't wrapped in `closing`, so
  // the sheet stays open after it, unlike after a choice of scale.
  const separateInput = useFlagSwitch('intensitySeparatedInput')
  return (
    <OptionsSheet title={t('workout_settings.intensity_indicator.title')} onClose={onClose}>
      {({ closing }) => (
        <>
          {(['RPE', 'RIR'] as const).map((scale) => (
            <Row.Checkbox
              key={scale}
              title={scale}
              label={t(scale === 'RPE' ? 'tooltip.workout.rpe' : 'tooltip.workout.rir')}
              checked={scale === current}
              onPress={closing(() => setRpeOrRirMode(scale))}
            />
          ))}
          <Row.Switch
            headerTitle={t('workout_settings.workout_form')}
            title={t('workout_settings.intensity_as_separated_input.title')}
            label={t('workout_settings.intensity_as_separated_input.label')}
            {...separateInput}
          />
        </>
      )}
    </OptionsSheet>
  )
}

function TempoSheet({ exerciseDto, onClose }: ExerciseSheetProps) {
  const { t } = useLocalize()
  // The index of the exercise is all that the action carries besides the tempo: no set is singled
  // out.
  const { exerciseIndex, dispatch } = useExerciseOptions()
  return (
    <OptionsSheet
      title={t('workout_set.tempo')}
      subtitle={getExerciseName(exerciseDto)}
      onClose={onClose}
    >
      {({ closing }) =>
        TEMPOS.map((tempo, index) => (
          <Row.Button
            key={tempo}
            headerTitle={index === 0 ? t('workout.set_tempo_for_exercise') : undefined}
            title={tempo}
            titleStyles={tabularDigits}
            hideArrow
            onPress={closing(() =>
              dispatch({ type: '@workout/SET_EXERCISE_TEMPO', exerciseIndex, tempo }),
            )}
          />
        ))
      }
    </OptionsSheet>
  )
}

function MetricSheet({ exerciseDto, onClose }: ExerciseSheetProps) {
  const { t } = useLocalize()
  const { row, exerciseIndex, dispatch } = useExerciseOptions()
  // Also takes the choice back: with `TOTAL_VOLUME` checked, pressing it sends `NOT_SET`, while
  // pressing `REPS_DIFF` sends `REPS_DIFF`.
  const choose = (metric: ExerciseMetric) =>
    dispatch({ type: '@workout/SET_EXERCISE_METRIC', exerciseIndex, metric })
  // Which metrics are listed depends on the exercise. Each value is also part of two translation
  // keys, so a new metric needs a description and a hint.
  return (
    <OptionsSheet title={t('workout.set_data_metric')} onClose={onClose}>
      {({ closing }) =>
        getMetricForExercise(exerciseDto).map((metric) => (
          <Row.Checkbox
            key={metric}
            testID={metric}
            icon={metricIcons[metric]}
            title={t(`enums.exercise_metric_description.${metric}`)}
            label={t(`enums.exercise_metric_hint.${metric}`)}
            checked={metric === row.metric}
            onPress={closing(() => choose(metric === row.metric ? 'NOT_SET' : metric))}
          />
        ))
      }
    </OptionsSheet>
  )
}

/** What a tap on the title of each column opens. */
export const columnSheets = {
  set: SetSettingsSheet,
  previous: PreviousResultSheet,
  rest: RestSheet,
  target: TargetSheet,
  intensity: IntensitySheet,
  tempo: TempoSheet,
  metric: MetricSheet,
}

/**
 * Derived from the map, so a column added there is a valid name at once.
 */
export type ColumnName = keyof typeof columnSheets
