import { useRef } from 'react'
import { useLocalize } from '#/localization/LocalizationContext'
import { confirmDestructive } from '#/services/feedback/actionSheet'
import { useTimeout } from '#/ui'
import type { TextField } from '#/ui/components/rows/ThemedTextInput'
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

/** A move of the focus waits so long for what it is to land on to be drawn. */
export const UNTIL_DRAWN = 100

/** The notes of an exercise, and the button that opens and clears them. */
export function useExerciseNotes({ notes, onChange, onFocus, disabled, clearsAtOnce }: Options) {
  const { t } = useLocalize()
  const input = useRef<TextField>(null)
  const focusSoon = useTimeout(() => input.current?.focus(), UNTIL_DRAWN)

  function toggle() {
    if (notes === undefined) {
      onChange(null)
      return focusSoon.startTimer()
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
        notesInputRef={input}
        onNotesChange={onChange}
        onFocus={onFocus}
        disabled={disabled}
      />
    ),
    button: <NotesIconButton notes={notes} onPress={toggle} disabled={disabled} />,
  }
}
