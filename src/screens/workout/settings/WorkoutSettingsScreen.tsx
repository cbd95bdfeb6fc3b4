/*
 * Puts together the workout settings from the groups for automation, columns and increments, and
 * adds the switch that keeps the screen on. While a workout is in progress it also offers to load
 * the latest goals into it. That goes through an action sheet, and a yes leaves the screen and
 * dispatches the history to the workout store.
 */
import { i18n } from '#/localization/i18n'
import { useLocalize } from '#/localization/LocalizationContext'
import { Navigation } from '#/navigation/navigationService'
import { ThemedActionSheet } from '#/services/feedback/actionSheet'
import { trackSettingChange, useFlagSwitch } from '#/state/preferences/workoutFlags'
import { ScreenScrollView, SectionSpacer } from '#/ui'
import { Row } from '#/ui/components/rows/Row'
import { useWorkoutLogStore } from '#/workout/history/historyStore'
import { useWorkoutStore } from '#/workout/state/stores'
import { AutomationRows } from './AutomationRows'
import { ColumnRows } from './ColumnRows'
import { IncrementRows } from './IncrementRows'

export default function WorkoutSettingsScreen() {
  const { t } = useLocalize()
  // Without a running workout there is nothing to load goals into, so the button is left out.
  const inProgress = useWorkoutStore((state) => state.inProgress)
  return (
    <ScreenScrollView>
      <AutomationRows />
      <ColumnRows />
      <IncrementRows />
      <Row.Group>
        <Row.Switch
          title={t('workout_settings.keep_screen_on.title')}
          label={t('workout_settings.keep_screen_on.label')}
          {...useFlagSwitch('isAlwaysOn')}
        />
      </Row.Group>
      {inProgress && (
        <Row.Group>
          <Row.Button
            isPreferred
            title={t('workout_settings.load_latest_goals')}
            onPress={askToLoadGoals}
          />
        </Row.Group>
      )}
      <SectionSpacer />
    </ScreenScrollView>
  )
}

/**
 * Runs from a press and outside the component, so it takes texts from i18n and state from the
 * stores directly instead of through hooks.
 */
function askToLoadGoals() {
  // Both answers are tracked, "true" for loading and "false" for cancelling.
  const track = (isLoaded: boolean) => trackSettingChange('load_latest_goals', String(isLoaded))
  function load() {
    Navigation.goBack()
    // Read when yes is pressed, so the goals come from the history as it is then, not as it was
    // when the sheet opened.
    const { history } = useWorkoutLogStore.getState()
    useWorkoutStore.dispatch({ type: '@workout/LOAD_LATEST_GOALS', history })
    track(true)
  }
  ThemedActionSheet({
    title: i18n.t('alerts.load_latest_goals_title'),
    message: i18n.t('alerts.load_latest_goals_description'),
    options: [
      { title: i18n.t('common.button.yes'), onPress: load },
      { title: i18n.t('common.button.cancel'), onPress: () => track(false) },
    ],
    cancelButtonIndex: 1,
  })
}
