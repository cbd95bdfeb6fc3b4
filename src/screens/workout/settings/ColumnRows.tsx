import { useLocalize } from '#/localization/LocalizationContext'
import { useLocalWorkoutSettings } from '#/state/preferences/useLocalWorkoutSettings'
import { trackSettingChange } from '#/state/preferences/workoutFlags'
import { Row } from '#/ui/components/rows/Row'
import { useWorkoutLocalSettings } from '#/workout/trainingSettings'

/** Which optional columns the set rows have, and what they show. */
export function ColumnRows() {
  const { t } = useLocalize()
  const device = useLocalWorkoutSettings(true)
  const account = useWorkoutLocalSettings((state) => state.settings)
  const { intensityScale: scale, showRpe, showMetrics } = device

  function chooseScale(pressed: string) {
    device.setRpeOrRirMode(pressed === 'RPE' ? 'RPE' : 'RIR')
    trackSettingChange('intensity_indicator', pressed)
  }

  const comparison = (name: 'previous_result' | 'goal', isFromPrevious: boolean) => ({
    title: t(`workout_settings.compare_metrics_with_${name}`),
    disabled: !showMetrics,
    checked: device.metricDiffFromPrevious === isFromPrevious,
    onPress() {
      device.setMetricDiffFromPrevious(isFromPrevious)
      trackSettingChange(`compare_metrics_with_${name}`, String(isFromPrevious))
    },
  })

  return (
    <>
      <Row.Group
        largeTitle={t('workout_settings.workout_form')}
        footerTitle={t('workout_settings.intensity_indicator.footer')}
      >
        <Row.Switch
          title={t('workout_settings.show_scale_name', { scale_name: scale })}
          value={showRpe}
          onChange={device.setShowRpe}
        />
        <Row.Switch
          title={t('workout_settings.intensity_indicator.as_emoji_title', { indicator: scale })}
          disabled={!showRpe}
          value={device.rpeAsEmoji}
          onChange={device.onShowRpeAsEmoji}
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
          value={device.intensitySeparatedInput}
          onChange={device.onIntensitySeparatedInput}
        />
      </Row.Group>
      <Row.Group>
        <Row.Switch
          title={t('workout_settings.show_tempo')}
          value={device.showTempo}
          onChange={device.setShowTempo}
        />
      </Row.Group>
      <Row.Group footerTitle={t('workout_settings.compare_metrics_hint')}>
        <Row.Switch
          title={t('workout_settings.show_metrics')}
          value={showMetrics}
          onChange={device.setShowMetrics}
        />
        <Row.Checkbox {...comparison('previous_result', true)} />
        <Row.Checkbox {...comparison('goal', false)} />
      </Row.Group>
      <Row.Group
        footerTitle={t('workout_settings.show_previous_results_footer', {
          feature_name: t('workout_settings.autofill_sets.title'),
        })}
      >
        <Row.Switch
          title={t('workout_settings.show_previous_results')}
          value={account.goalVisible}
          onChange={device.setShowPreviousResults}
        />
      </Row.Group>
      <Row.Group>
        <Row.Switch
          title={t('workout_settings.show_rest_time')}
          value={account.prevSetTimerVisible}
          onChange={device.setShowRestTimer}
        />
      </Row.Group>
    </>
  )
}
