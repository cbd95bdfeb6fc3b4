import { useState } from 'react'
import { Header } from '#/ui'
import { useHeader } from '#/ui/components/screens/useHeader'
import { useSubmit } from '#/ui/components/screens/useSubmit'
import { useUnsavedQuestion } from '#/ui/components/screens/useUnsavedQuestion'
import { randomId } from '#/utils/ids'

/** The key is the form's own: whatever is created under it is one record. */
export type Submit<Result> = (result: Result, key: string) => Promise<unknown>

interface Form<Result> {
  title: string
  /** Whose record it is, if not the user's own. */
  name?: string
  /** Absent while what is typed can't be saved. */
  result: Result | undefined
  onSubmit: Submit<Result>
}

/**
 * Puts title and Save into the header. The screen closes after success and stays after a failure.
 * Gives what the form's fields need to take part.
 */
export function useFormHeader<Result>({ title, name, result, onSubmit }: Form<Result>) {
  const { isBusy, submit } = useSubmit()
  const [key] = useState(randomId)
  const values = JSON.stringify(result)
  const [openedWith] = useState(values)
  const isChanged = result !== undefined && values !== openedWith
  const leaveSaved = useUnsavedQuestion(isChanged, { title: name })

  function save() {
    if (result !== undefined) submit(() => onSubmit(result, key).then(leaveSaved))
  }

  useHeader({
    title,
    headerLargeTitleEnabled: false,
    headerRight: () => (
      <Header.Save disabled={result === undefined} loading={isBusy} onPress={save} />
    ),
  })

  return { readOnly: isBusy, onSubmitEditing: save }
}
