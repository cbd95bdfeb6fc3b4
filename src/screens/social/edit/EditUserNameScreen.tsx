/*
 * Edits the user name in an input that reports each name and its validity back. Done needs both a
 * valid name and one that differs from the stored.
 */
import { useState } from 'react'
import { useUserStore } from '#/auth/userStore'
import { UserNameInput } from '#/features/people/UserNameInput'
import { useLocalize } from '#/localization/LocalizationContext'
import { FormPage } from './FormPage'
import { useProfileForm } from './useProfileForm'

export default function EditUserNameScreen() {
  const { t } = useLocalize()
  const stored = useUserStore(({ user }) => user.userName)
  // Follows the input's reports and is not fed back to it: the input gets only a defaultValue.
  const [userName, setUserName] = useState(stored)
  // Starts as false, so nothing can be saved before the input has reported a valid name.
  const [isValid, setValid] = useState(false)
  const form = useProfileForm({ update: { userName }, canSave: isValid && userName !== stored })
  return (
    <FormPage label={t('settings.username')}>
      <UserNameInput
        {...form}
        defaultValue={stored}
        onUserNameChange={setUserName}
        onUserNameValid={setValid}
      />
    </FormPage>
  )
}
