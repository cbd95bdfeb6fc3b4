import { useEffect } from 'react'
import type { UpdateUserCommand } from '#/api'
import { useUserStore } from '#/auth/userStore'
import { useLocalize } from '#/localization/LocalizationContext'
import { Header } from '#/ui'
import { useHeader } from '#/ui/components/screens/useHeader'
import { useSubmit } from '#/ui/components/screens/useSubmit'
import { useUnsavedQuestion } from '#/ui/components/screens/useUnsavedQuestion'

interface Form {
  update: UpdateUserCommand
  canSave: boolean
  /** Done does this instead of saving. */
  object?: () => void
  /** A long text was changed: leaving it behind is asked about. */
  isUnsaved?: boolean
  onSaved?(): void
}

/** Gives the header its Done, which leaves the screen only when the change is saved. */
export function useProfileForm({ update, canSave, object, isUnsaved = false, onSaved }: Form) {
  const { t } = useLocalize()
  const { isBusy, submit } = useSubmit()
  const leaveSaved = useUnsavedQuestion(isUnsaved)
  // An old copy in the form would undo what another device has changed since.
  useEffect(() => void useUserStore.getState().fetchUser(), [])

  function save() {
    if (!canSave) return
    if (object) return object()
    submit(async () => {
      if (!(await useUserStore.getState().updateUser(update))) return
      onSaved?.()
      leaveSaved()
    })
  }

  useHeader({
    headerRight: () => (
      <Header.Button
        isPreferred
        title={t('common.button.done')}
        disabled={!canSave}
        loading={isBusy}
        onPress={save}
      />
    ),
  })

  // For text fields. What is typed while the form is on its way would be lost when it closes.
  return { readOnly: isBusy, onSubmitEditing: save }
}

/** The order of choosing is no change by itself. */
export function isSameChoice<T>(chosen: readonly T[], stored: readonly T[] | null | undefined) {
  return chosen.length === stored?.length && chosen.every((choice) => stored.includes(choice))
}
