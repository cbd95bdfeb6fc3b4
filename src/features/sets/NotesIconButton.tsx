/*
 * Shows a pencil that adds notes or, once there is a text, one that clears them; what a press does
 * is up to `onPress`.
 */
import { useLocalize } from '#/localization/LocalizationContext'
import { PanelIconButton } from '#/ui'

interface Props {
  notes?: string | null
  onPress: () => void
  disabled?: boolean
}

export function NotesIconButton({ notes, ...button }: Props) {
  const { t } = useLocalize()
  // An empty string counts as notes, too; null, a field just opened, does not.
  const hasNotes = typeof notes === 'string'
  return (
    <PanelIconButton
      {...button}
      icon={{ type: 'MaterialCommunityIcons', name: hasNotes ? 'pencil-off' : 'pencil-plus' }}
      aria-label={t(hasNotes ? 'exercise.notes.clear_notes_button' : 'workout.notes')}
    />
  )
}
