/*
 * Renders the settings for the optional columns of a set: effort, tempo, metrics, previous results
 * and rest time. Whether a column shows is read from the workout flags or from the training
 * settings, but changes to both kinds go through setColumn. Rows that refine a column are disabled
 * while that column is hidden, and keep their values meanwhile.
 */
import { useLocalize } from '#/localization/LocalizationContext'
import { type Column, setColumn } from '#/state/preferences/columns'
import {
  setRpeOrRirMode,
  trackSettingChange,
  useFlagSwitch,
  useIntensityScale,
  useWorkoutFlag,
} from '#/state/preferences/workoutFlags'
import { Row } from '#/ui/components/rows/Row'
import { useWorkoutLocalSettings } from '#/workout/trainingSettings'

/** Which optional columns the set rows have, and what they show. */
export function ColumnRows() {
  const { t } = useLocalize()
  // Holds goalVisible and prevSetTimerVisible, the two columns here that are not workout flags.
  const account = useWorkoutLocalSettings((state) => state.settings)
  const scale = useIntensityScale()
  const showRpe = useWorkoutFlag('showRpe')
  const showMetrics = useWorkoutFlag('showMetrics')
  const fromPrevious = useFlagSwitch('metricDiffFromPrevious')

  // Curried, so that a row names its column once and gets the handler for its switch.
  const column = (name: Column) => (isOn: boolean) => setColumn(name, isOn, true)

  // The control passes the pressed label as a plain string. The comparison narrows it to the two
  // known modes, with anything but RPE taken as RIR, so a third label would need its own case
  // here.
  function chooseScale(pressed: string) {
    setRpeOrRirMode(pressed === 'RPE' ? 'RPE' : 'RIR')
    trackSettingChange('intensity_indicator', pressed)
  }

  // Two checkboxes share one boolean and act as a pair of radio buttons: previous_result is
  // checked while the flag is true, goal while it is false. Pressing one unchecks the other, and
  // pressing the checked one writes the same value again.
  const comparison = (name: 'previous_result' | 'goal', isFromPrevious: boolean) => ({
    title: t(`workout_settings.compare_metrics_with_${name}`),
    disabled: !showMetrics,
    checked: fromPrevious.value === isFromPrevious,
    // What is tracked is the new value of the flag, so choosing previous_result sends "true" and
    // choosing goal sends "false".
    onPress() {
      fromPrevious.onChange(isFromPrevious)
      trackSettingChange(`compare_metrics_with_${name}`, String(isFromPrevious))
    },
  })

  // The name of the current scale is part of two titles, so choosing RPE or RIR in the control
  // below renames those rows.
  return (
    <>
      <Row.Group
        largeTitle={t('workout_settings.workout_form')}
        footerTitle={t('workout_settings.intensity_indicator.footer')}
      >
        <Row.Switch
          title={t('workout_settings.show_scale_name', { scale_name: scale })}
          value={showRpe}
          onChange={column('showRpe')}
        />
        <Row.Switch
          title={t('workout_settings.intensity_indicator.as_emoji_title', { indicator: scale })}
          disabled={!showRpe}
          {...useFlagSwitch('rpeAsEmoji')}
        />
        <Row.Segmented
          title={t('workout_settings.intensity_indicator.title')}
          disabled={!showRpe}
          values={['RPE', 'RIR']}
          value={scale}
          onPress={chooseScale}
        />
        <Row.Switch
          title={t('workout_settings.intensity_as_separated_input.title')}
          label={t('workout_settings.intensity_as_separated_input.label')}
          disabled={!showRpe}
          {...useFlagSwitch('intensitySeparatedInput')}
        />
      </Row.Group>
      <Row.Group>
        <Row.Switch
          title={t('workout_settings.show_tempo')}
          value={useWorkoutFlag('showTempo')}
          onChange={column('showTempo')}
        />
      </Row.Group>
      <Row.Group footerTitle={t('workout_settings.compare_metrics_hint')}>
        <Row.Switch
          title={t('workout_settings.show_metrics')}
          value={showMetrics}
          onChange={column('showMetrics')}
        />
        <Row.Checkbox {...comparison('previous_result', true)} />
        <Row.Checkbox {...comparison('goal', false)} />
      </Row.Group>
      <Row.Group footerTitle={t('workout_settings.show_previous_results_footer')}>
        <Row.Switch
          title={t('workout_settings.show_previous_results')}
          value={account.goalVisible}
          onChange={column('goalVisible')}
        />
      </Row.Group>
      <Row.Group>
        <Row.Switch
          title={t('workout_settings.show_rest_time')}
          value={account.prevSetTimerVisible}
          onChange={column('prevSetTimerVisible')}
        />
      </Row.Group>
    </>
  )
}
