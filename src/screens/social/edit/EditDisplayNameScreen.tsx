/*
 * Edits the display name in a single line and refuses to save an empty one, showing the reason
 * under the field instead.
 */
import { useState } from 'react'
import { useUserStore } from '#/auth/userStore'
import { useChanged } from '#/features/editing/useChanged'
import { useLocalize } from '#/localization/LocalizationContext'
import { Consts } from '#/services/constants'
import { FormPage } from './FormPage'
import { LineField } from './LineField'
import { useProfileForm } from './useProfileForm'

export default function EditDisplayNameScreen() {
  const { t } = useLocalize()
  // An empty stored name becomes undefined, which equals the untouched text, so Done starts
  // disabled. Typing and erasing gives '', which differs, so Done can be pressed and explains the
  // problem.
  const stored = useUserStore(({ user }) => user.displayName || undefined)
  const [text, setText] = useChanged(stored)
  const displayName = text?.trim()
  // Not cleared when typing resumes: the field is given the problem only while the trimmed name is
  // empty.
  const [problem, setProblem] = useState<{ text: string }>()
  const form = useProfileForm({
    update: { displayName },
    canSave: displayName !== stored,
    object: displayName
      ? undefined
      : () => setProblem({ text: t('errors.display_name_can_not_be_empty') }),
  })
  return (
    <FormPage label={t('settings.name')}>
      <LineField
        {...form}
        aria-label={t('settings.name')}
        clearButtonMode="always"
        maxLength={Consts.regex.DISPLAY_NAME_MAX_LENGTH}
        problem={displayName ? undefined : problem}
        value={text ?? ''}
        onChangeText={setText}
        footer={t('profile.edit_display_name_footer')}
      />
    </FormPage>
  )
}
