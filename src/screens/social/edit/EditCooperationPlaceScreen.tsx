/*
 * Edits the place of cooperation as a single line and saves it trimmed, by the header's Done or
 * from the keyboard.
 */
import { useUserStore } from '#/auth/userStore'
import { useChanged } from '#/features/editing/useChanged'
import { useLocalize } from '#/localization/LocalizationContext'
import { FormPage } from './FormPage'
import { LineField } from './LineField'
import { useProfileForm } from './useProfileForm'

const MAX_LENGTH = 20

export default function EditCooperationPlaceScreen() {
  const { t } = useLocalize()
  const stored = useUserStore(({ user }) => user.cooperationPlace)
  const [text, setText] = useChanged(stored ?? '')
  const cooperationPlace = text.trim()
  // The limit applies to the text as typed, which is also what the field counts: 18 letters and 3
  // spaces make 21 and cannot be saved, though trimmed they would fit.
  const form = useProfileForm({
    update: { cooperationPlace },
    canSave: text.length <= MAX_LENGTH && cooperationPlace !== stored,
  })
  return (
    <FormPage>
      <LineField
        {...form}
        aria-label={t('settings.cooperation_place')}
        maxLength={MAX_LENGTH}
        value={text}
        onChangeText={setText}
      />
    </FormPage>
  )
}
