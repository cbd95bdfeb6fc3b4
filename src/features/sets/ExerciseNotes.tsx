import { useState } from 'react'
import { useLocalize } from '#/localization/LocalizationContext'
import { confirmDestructive } from '#/services/feedback/actionSheet'
import { NotesIconButton } from './NotesIconButton'
import { NotesRow } from './NotesRow'

/** Absent: no field; null: a field that was just opened. */
type Notes = string | null | undefined

interface Options {
  notes: Notes
  onChange: (notes: Notes) => void
  onFocus?: () => void
  disabled?: boolean
  /** Otherwise the button asks before it removes a text. */
  clearsAtOnce?: boolean
}

/** The notes of an exercise, and the button that opens and clears them. */
export function useExerciseNotes({ notes, onChange, onFocus, disabled, clearsAtOnce }: Options) {
  const { t } = useLocalize()
  const [wasOpened, setWasOpened] = useState(false)

  function toggle() {
    if (notes === undefined) {
      setWasOpened(true)
      return onChange(null)
    }
    if (!notes || clearsAtOnce) return onChange(undefined)
    confirmDestructive({
      title: t('exercise.notes.clear_notes_description').trim(),
      message: notes,
      button: t('exercise.notes.clear_notes_button'),
      onConfirm: () => onChange(undefined),
    })
  }

  return {
    field: notes !== undefined && (
      <NotesRow
        notes={notes}
        // With its first drawing, or the first keys would be lost.
        autoFocus={wasOpened}
        onNotesChange={onChange}
        onFocus={onFocus}
        disabled={disabled}
      />
    ),
    button: <NotesIconButton notes={notes} onPress={toggle} disabled={disabled} />,
  }
}
