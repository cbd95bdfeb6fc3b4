import type { UpdateUserCommand } from '#/api'
import { useUserStore } from '#/auth/userStore'
import { useLocalize } from '#/localization/LocalizationContext'
import { Toast } from '#/services/feedback/toast'
import { Header } from '#/ui'
import { useBusy } from '#/ui/buttons/useBusy'
import { useHeader } from '#/ui/components/screens/useHeader'
import { useLeave } from '#/ui/components/screens/useLeave'

interface Form {
  update: UpdateUserCommand
  canSave: boolean
  /** Done says this instead of saving. */
  objection?: string
  onSaved?(): void
}

/** Gives the header its Done, which leaves the screen only when the change is saved. */
export function useProfileForm({ update, canSave, objection, onSaved }: Form) {
  const { t } = useLocalize()
  const { isShown, leave } = useLeave()
  const [isSaving, run] = useBusy()

  function save() {
    if (!canSave || isSaving || !isShown()) return
    // What it said of the last attempt would seem to be about this one.
    Toast.hide()
    if (objection) return Toast.error({ text: objection })
    void run(async () => {
      if (!(await useUserStore.getState().updateUser(update))) return
      onSaved?.()
      leave()
    })
  }

  useHeader({
    headerRight: () => (
      <Header.Button
        isPreferred
        title={t('common.button.done')}
        disabled={!canSave}
        loading={isSaving}
        onPress={save}
      />
    ),
  })

  // For text fields. What is typed while the form is on its way would be lost when it closes.
  return { readOnly: isSaving, onSubmitEditing: save }
}

/** The order of choosing is no change by itself. */
export function isSameChoice<T>(chosen: readonly T[], stored: readonly T[] | null | undefined) {
  return chosen.length === stored?.length && chosen.every((choice) => stored.includes(choice))
}
