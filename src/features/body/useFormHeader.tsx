import { useState } from 'react'
import { useLocalize } from '#/localization/LocalizationContext'
import { Toast } from '#/services/feedback/toast'
import { Header } from '#/ui'
import { useBusy } from '#/ui/buttons/useBusy'
import { useHeader } from '#/ui/components/screens/useHeader'
import { useLeave } from '#/ui/components/screens/useLeave'
import { randomId } from '#/utils/ids'

/** The key is the form's own: whatever is created under it is one record. */
export type Submit<Result> = (result: Result, key: string) => Promise<unknown>

interface Form<Result> {
  title: string
  /** Absent while what is typed can't be saved. */
  result: Result | undefined
  onSubmit: Submit<Result>
}

/**
 * Puts title and Save into the header. The screen closes after success and stays after a failure.
 * Gives what the form's fields need to take part.
 */
export function useFormHeader<Result>({ title, result, onSubmit }: Form<Result>) {
  const { t } = useLocalize()
  const { isShown, leave } = useLeave()
  const [isBusy, run] = useBusy()
  const [key] = useState(randomId)

  function save() {
    if (result === undefined || isBusy || !isShown()) return
    // What it said of the last attempt would seem to be about this one.
    Toast.hide()
    void run(() => onSubmit(result, key).then(leave))
  }

  useHeader({
    title,
    headerLargeTitleEnabled: false,
    headerRight: () => (
      <Header.Button
        isPreferred
        title={t('common.button.save')}
        disabled={result === undefined}
        loading={isBusy}
        onPress={save}
      />
    ),
  })

  return { readOnly: isBusy, onSubmitEditing: save }
}
