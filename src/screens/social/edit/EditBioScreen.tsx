/*
 * Edits the bio in a growing text field and saves it trimmed. Runs of blank lines at the end are
 * held back while typing, and leaving with an unsaved text is asked about.
 */
import { useUserStore } from '#/auth/userStore'
import { useChanged } from '#/features/editing/useChanged'
import { useLocalize } from '#/localization/LocalizationContext'
import { FormPage } from './FormPage'
import { LineField } from './LineField'
import { useProfileForm } from './useProfileForm'

const MAX_LENGTH = 250

/**
 * True from the sixth line on when the text ends in an empty line: 'a' with five line breaks
 * splits into 6 parts and matches, 'a' with two splits into 3 and does not.
 */
const addsBlankLines = (text: string) => text.split('\n').length > 5 && text.endsWith('\n\n')

export default function EditBioScreen() {
  const { t } = useLocalize()
  const stored = useUserStore(({ user }) => user.bio)
  const [text, setText] = useChanged(stored ?? '')
  const bio = text.trim()
  // Only readOnly is taken, since Return in a multiline field makes a new line and must not save.
  // With no bio stored, an empty text can be saved but does not count as unsaved.
  const { readOnly } = useProfileForm({
    update: { bio },
    canSave: text.length <= MAX_LENGTH && bio !== stored,
    isUnsaved: bio !== (stored ?? ''),
  })
  return (
    <FormPage>
      <LineField
        aria-label={t('social.complete_profile.bio')}
        multiline
        scrollEnabled={false}
        readOnly={readOnly}
        maxLength={MAX_LENGTH}
        value={text}
        // Deleting is always allowed, or a text with a blank line could not be erased from its end.
        onChangeText={(typed) =>
          setText(addsBlankLines(typed) && typed.length > text.length ? text : typed)
        }
      />
    </FormPage>
  )
}
