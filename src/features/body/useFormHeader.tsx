import { useState } from 'react'
import { useLocalize } from '#/localization/LocalizationContext'
import { Header } from '#/ui'
import { useHeader } from '#/ui/components/screens/useHeader'
import { useSubmit } from '#/ui/components/screens/useSubmit'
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
  const { isBusy, submit, leave } = useSubmit()
  const [key] = useState(randomId)

  function save() {
    if (result !== undefined) submit(() => onSubmit(result, key).then(leave))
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
