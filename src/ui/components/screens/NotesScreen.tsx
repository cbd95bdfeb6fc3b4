/*
 * Holds a text while it is edited and decides how it gets back to the caller. With `autoSave` each
 * change goes straight to `onChange`, and the button merely leaves. Otherwise the text stays here
 * until the button sends it through `submit`, and leaving earlier raises a question if it has
 * changed.
 */
import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { LongText } from '#/api'
import { useLocalize } from '#/localization/LocalizationContext'
import { ScreenHeight } from '#/platform/flags'
import { Spacing } from '../../layout/spacing'
import { KeyboardAwareScrollView } from '../../lists/ScreenScrollView'
import { HeaderButton } from '../../navHeaders/HeaderButton'
import { ThemedTextInput } from '../rows/ThemedTextInput'
import type { NotesParams, WithParams } from './params'
import { useHeader } from './useHeader'
import { useSubmit } from './useSubmit'
import { useUnsavedQuestion } from './useUnsavedQuestion'

/** One long text, saved with every keystroke or by the header's button. */
export default function NotesScreen({ route }: WithParams<NotesParams>) {
  const { notes, autoSave, onChange, onSubmit, submitText, disableEqualCheck } = route.params
  const { t } = useLocalize()
  const { isBusy, submit, leave } = useSubmit()
  const [text, setText] = useState(notes)
  const title = route.params.title ?? t('workout.notes')
  // A missing text counts as an empty one: with no `notes`, typing a word and deleting it again
  // leaves '' on both sides, so nothing is asked. With `autoSave` there is nothing unsaved to ask
  // about.
  const leaveSaved = useUnsavedQuestion(!autoSave && (text ?? '') !== (notes ?? ''))

  function change(typed: string) {
    setText(typed)
    if (autoSave) onChange?.(typed)
  }

  const save = () =>
    submit(async () => {
      // The order matters: `leaveSaved` switches the question off and closes the screen, so it may
      // run only after the caller's promise has resolved. If that rejects, the line below is
      // skipped, and the text stays on the screen, still guarded.
      await onSubmit?.(text || undefined)
      leaveSaved()
    })

  const button = autoSave
    ? { title: t('common.button.ok'), onPress: leave }
    : {
        title: submitText ?? t('common.button.save'),
        disabled: text === notes && !disableEqualCheck,
        onPress: save,
      }

  useHeader({
    title,
    headerLargeTitleEnabled: false,
    headerRight: () => <HeaderButton isPreferred loading={isBusy} {...button} />,
  })

  return (
    <KeyboardAwareScrollView contentInsetAdjustmentBehavior="automatic">
      <ThemedTextInput
        aria-label={title}
        multiline
        autoFocus
        maxLength={LongText.maxLength}
        scrollEnabled={false}
        // What is typed while the text is on its way would be lost when the screen closes.
        readOnly={isBusy}
        value={text ?? ''}
        onChangeText={change}
        style={styles.field}
      />
    </KeyboardAwareScrollView>
  )
}

const styles = StyleSheet.create({
  field: {
    minHeight: ScreenHeight * 0.2,
    marginTop: 2,
    marginHorizontal: Spacing.Horizontal,
    paddingVertical: 12,
    fontSize: 16,
    lineHeight: 22,
    textAlignVertical: 'top',
  },
})
