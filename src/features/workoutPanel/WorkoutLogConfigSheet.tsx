/*
 * Holds the bottom sheet with the switches for the optional columns, and the alert that explains
 * their limit. Neither is steered through props: configSheetEvents opens and closes the sheet, and
 * columnEvents raises the alert. The two meet in explainLimit, whose OK button asks for the sheet.
 * The listeners live only as long as the component, so it has to be mounted before such an event
 * is sent.
 */
import { useEffect, useRef } from 'react'
import { i18n } from '#/localization/i18n'
import { useLocalize } from '#/localization/LocalizationContext'
import { Navigation } from '#/navigation/navigationService'
import { dialogs } from '#/platform/dialogs'
import { type Column, columnEvents, setColumn } from '#/state/preferences/columns'
import { useIntensityScale, useWorkoutFlag } from '#/state/preferences/workoutFlags'
import { icons } from '#/ui'
import { SwitchRow } from '#/ui/components/rows/SwitchRow'
import { BottomSheet, type SheetHandle } from '#/ui/components/sheets/BottomSheet'
import { useWorkoutLocalSettings } from '#/workout/trainingSettings'
import { configSheetEvents, workoutLogConfigSheet } from './configSheetEvents'

/** The switches of the optional columns. It is mounted once, at the root. */
export function WorkoutLogConfigSheet() {
  const { t } = useLocalize()
  // While this is null, the optional calls below let an event pass without effect.
  const sheet = useRef<SheetHandle>(null)

  // What on returns becomes the cleanup of the effect, so the listener goes with the component. A
  // second mounted copy would raise the alert twice.
  useEffect(() => columnEvents.on('limitReached', explainLimit), [])
  useEffect(
    () =>
      configSheetEvents.on('workout-log-cells-settings', ({ visible }) =>
        visible ? sheet.current?.open() : sheet.current?.close(),
      ),
    [],
  )

  return (
    <BottomSheet
      ref={sheet}
      isScrollView
      headerOptions={{
        title: t('workout_settings.configure_panel.title'),
        subtitle: t('workout_settings.configure_panel.description'),
      }}
    >
      <Switches />
    </BottomSheet>
  )
}

/**
 * Reads the settings in a component of its own, so a flipped switch redraws the rows without
 * rendering the sheet around them.
 */
function Switches() {
  const { t } = useLocalize()
  // Merges two sources into one lookup by column name. The flags come last and would win over a
  // local setting of the same name.
  const values = {
    ...useWorkoutLocalSettings(({ settings }) => settings),
    showTempo: useWorkoutFlag('showTempo'),
    showMetrics: useWorkoutFlag('showMetrics'),
    showRpe: useWorkoutFlag('showRpe'),
  }
  // The order here is the order in the sheet. Each column listed needs an entry in values, which
  // supplies both the icon and the position of its switch.
  const titles: [Column, string][] = [
    ['goalVisible', t('workout_settings.show_previous_results')],
    ['prevSetTimerVisible', t('workout_settings.show_rest_time')],
    ['showTempo', t('workout_settings.show_tempo')],
    ['showMetrics', t('workout_settings.show_metrics')],
    ['showRpe', t('workout_settings.show_scale_name', { scale_name: useIntensityScale() })],
  ]
  return titles.map(([column, title]) => (
    <SwitchRow
      key={column}
      title={title}
      icon={values[column] ? icons.eye : icons.eyeOff}
      value={values[column]}
      onChange={(isOn) => setColumn(column, isOn)}
    />
  ))
}

/**
 * Runs as an event handler outside of rendering, where hooks are not allowed, so the texts come
 * from i18n directly.
 */
function explainLimit({ goBackFirst }: { goBackFirst: boolean }) {
  function configure() {
    if (goBackFirst) Navigation.goBack()
    workoutLogConfigSheet.show()
  }
  dialogs.alert(
    i18n.t('workout_settings.visible_cells_limit.title'),
    i18n.t('workout_settings.visible_cells_limit.description'),
    [
      { text: i18n.t('common.button.ok'), style: 'default', onPress: configure },
      { text: i18n.t('common.button.cancel'), style: 'cancel' },
    ],
  )
}
