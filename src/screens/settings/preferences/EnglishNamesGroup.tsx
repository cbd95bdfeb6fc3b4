/*
 * Shows a switch for exercise names in English, whose change goes through the question about
 * unsaved changes first.
 */
import { useLocalize } from '#/localization/LocalizationContext'
import { useExercisesInEnglish } from '#/state/preferences/logsSettings'
import { Row } from '#/ui/components/rows/Row'
import { afterUnsavedQuestion } from '#/ui/components/screens/useUnsavedQuestion'

export function EnglishNamesGroup({ title }: { title?: string }) {
  const { t, locale } = useLocalize()
  const [isOn, setOn] = useExercisesInEnglish()
  // In English the switch would make no difference, so the group goes, title included. The hooks
  // must stay above this return to run on every render.
  if (locale === 'en') return null
  return (
    <Row.Group title={title}>
      <Row.Switch
        title={t('logs_settings.show_exercises_in_english')}
        value={isOn}
        onChange={(isWanted) => afterUnsavedQuestion(() => setOn(isWanted))}
      />
    </Row.Group>
  )
}
