/*
 * Shows the switches for what the logs display, below the group for English exercise names. The
 * screen itself holds no values: it gives each LogSwitch a key and a title, and the switch reads
 * and writes that setting through useLogsSetting.
 */
import { useLocalize } from '#/localization/LocalizationContext'
import { type LogsSetting, useLogsSetting } from '#/state/preferences/logsSettings'
import { ScreenScrollView } from '#/ui'
import { Row } from '#/ui/components/rows/Row'
import { EnglishNamesGroup } from './EnglishNamesGroup'

export default function LogsSettingsScreen() {
  const { t } = useLocalize()
  return (
    <ScreenScrollView>
      <EnglishNamesGroup title={t('common.general')} />
      <Row.Group title={t('logs.header')}>
        <LogSwitch setting="showExerciseList" title={t('exercise.performed_exercises')} />
        <LogSwitch setting="showBestRepMax" title={t('logs_settings.one_rep_max')} />
        <LogSwitch setting="showBestReps" title={t('logs_settings.best_reps')} />
        <LogSwitch setting="showBestVolume" title={t('logs_settings.best_volume')} />
        <LogSwitch setting="showBestWeight" title={t('logs_settings.best_weight')} />
        <LogSwitch setting="showBestTime" title={t('logs_settings.best_time')} />
      </Row.Group>
    </ScreenScrollView>
  )
}

/**
 * Being a component of its own lets each switch call the hook once for its own key. The
 * LogsSetting type makes a misspelt key a compile error.
 */
function LogSwitch({ setting, title }: { setting: LogsSetting; title: string }) {
  const [isOn, setOn] = useLogsSetting(setting)
  return <Row.Switch title={title} value={isOn} onChange={setOn} />
}
