/*
 * Renders the switches for what the app does by itself during a workout. They write to two places:
 * some are flags from the preferences, read and set through useFlagSwitch, and others are training
 * settings, read and updated through useWorkoutLocalSettings. ofAccount builds the props for the
 * second kind, so that a row needs just a setting's name and the name of its tracking event.
 */
import type { TrainingSettingsDto } from '#/api'
import { useLocalize } from '#/localization/LocalizationContext'
import { errorReporter } from '#/services/logging/errorReporter'
import { trackSettingChange, useFlagSwitch } from '#/state/preferences/workoutFlags'
import { Row } from '#/ui/components/rows/Row'
import { useWorkoutLocalSettings } from '#/workout/trainingSettings'

/** What happens by itself while sets are logged. */
export function AutomationRows() {
  const { t } = useLocalize()
  const sound = useFlagSwitch('timerSoundTicker')
  const { settings, update } = useWorkoutLocalSettings()

  // The setting's name and the event's name differ, as with autofillSetsEnabled and autofill_sets,
  // so both are passed.
  const ofAccount = (name: keyof TrainingSettingsDto, event: string) => ({
    value: settings[name],
    // The change is tracked at once, without waiting for the update. A rejected update is caught
    // and reported, and would otherwise be an unhandled rejection.
    onChange(isOn: boolean) {
      // No toast: the change holds on the device, and is sent later.
      update({ [name]: isOn }).catch(errorReporter.capture)
      trackSettingChange(event, String(isOn))
    },
  })

  // Wraps the flag's own onChange to track the change as well, which is why this row gets value
  // and onChange apart instead of a spread.
  function setSound(isOn: boolean) {
    sound.onChange(isOn)
    trackSettingChange('tick_sound', String(isOn))
  }

  // Some rows call useFlagSwitch right in their props. These are hooks, so such a row must not be
  // put behind a condition, or the order of hooks would change between renders.
  return (
    <>
      <Row.Group
        largeTitle={t('workout_settings.automation')}
        footerTitle={t('workout_settings.weight_suggestions.footer')}
      >
        <Row.Switch
          title={t('workout_settings.weight_suggestions.title')}
          label={t('workout_settings.weight_suggestions.label')}
          {...useFlagSwitch('resultSuggestion')}
        />
      </Row.Group>
      <Row.Group footerTitle={t('workout_settings.autofill_sets.footer')}>
        <Row.Switch
          title={t('workout_settings.autofill_sets.title')}
          {...ofAccount('autofillSetsEnabled', 'autofill_sets')}
        />
      </Row.Group>
      <Row.Group footerTitle={t('workout_settings.automatic_navigation_footer')}>
        <Row.Switch
          title={t('workout_settings.automatic_navigation')}
          {...ofAccount('autoWorkoutNavigation', 'auto_navigation')}
        />
      </Row.Group>
      <Row.Group footerTitle={t('workout_settings.automatic_approve_sets.footer')}>
        <Row.Switch
          title={t('workout_settings.automatic_approve_sets.title')}
          {...useFlagSwitch('autoApproveSets')}
        />
      </Row.Group>
      <Row.Group footerTitle={t('workout_settings.auto_timer.footer')}>
        <Row.Switch
          title={t('workout_settings.timer_sound_ticker.title')}
          label={t('workout_settings.timer_sound_ticker.label')}
          value={sound.value}
          onChange={setSound}
        />
        <Row.Switch
          title={t('workout_settings.auto_timer.title')}
          {...ofAccount('autoTimerEnabled', 'auto_timer')}
        />
      </Row.Group>
    </>
  )
}
