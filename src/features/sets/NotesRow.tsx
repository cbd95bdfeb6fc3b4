/*
 * Draws the text field for notes with a line under it. The text belongs to the owner and comes
 * back through `onNotesChange`; only the focus is kept here, where it colours both the text and
 * the line.
 */
import { useState } from 'react'
import { View } from 'react-native'
import { LongText } from '#/api'
import { keyboardCommands } from '#/features/keyboard/bus'
import { useLocalize } from '#/localization/LocalizationContext'
import { Divider, useTheme } from '#/ui'
import { ThemedTextInput } from '#/ui/components/rows/ThemedTextInput'
import { weRowStyles } from './cellStyles'

interface Props {
  notes?: string | null
  /**
   * Gets an empty string when the text is deleted, not undefined, so `useExerciseNotes` keeps the
   * field open.
   */
  onNotesChange: (notes: string) => void
  onFocus?: () => void
  autoFocus?: boolean
  disabled?: boolean
}

export function NotesRow({ notes, onNotesChange, onFocus, autoFocus, disabled }: Props) {
  const { t } = useLocalize()
  const { colors } = useTheme()
  const [isFocused, setFocused] = useState(false)

  function focus() {
    setFocused(true)
    // Sent before `onFocus`, so the owner's handler runs after the dismissal has been asked for.
    keyboardCommands.dismiss()
    onFocus?.()
  }

  return (
    <View>
      <View style={weRowStyles.notesRoot}>
        <ThemedTextInput
          autoFocus={autoFocus}
          multiline
          scrollEnabled={false}
          maxLength={LongText.maxLength}
          readOnly={disabled}
          placeholder={t('workout.notes')}
          value={notes ?? ''}
          onChangeText={onNotesChange}
          onFocus={focus}
          onBlur={() => setFocused(false)}
          style={[weRowStyles.notesText, NO_OUTLINE, !isFocused && { color: colors.Inactive }]}
        />
      </View>
      <Divider color={isFocused ? colors.Primary : undefined} />
    </View>
  )
}

/** The line under the field marks the focus. */
const NO_OUTLINE = { outlineWidth: 0, outlineStyle: 'solid' } as const
