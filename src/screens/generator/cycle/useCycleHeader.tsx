/*
 * Sets the header for a step that edits units, and swaps its buttons while exercises are being
 * selected. The keys of the unit on show are read through getUnit at each render, and the marks
 * live in the selection that the caller passes in.
 */
import { keyboardCommands } from '#/features/keyboard/bus'
import { useLocalize } from '#/localization/LocalizationContext'
import type { CycleUnit } from '#/state/generator/records'
import { Header } from '#/ui'
import { useHeader } from '#/ui/components/screens/useHeader'
import { useLeave } from '#/ui/components/screens/useLeave'
import type { Selection } from '../rows/useSelection'

interface Options {
  title: string
  selection: Selection
  /** The unit on show. */
  getUnit(): CycleUnit | undefined
  button: { title: string; disabled: boolean; isPreferred?: boolean; onPress(): void }
}

/** Close and go on; in select mode, mark all and OK. */
export function useCycleHeader({ title, selection, getUnit, button }: Options) {
  const { t } = useLocalize()
  const { isShown, leave } = useLeave()
  const keys = getUnit()?.exercises.map(({ key }) => key) ?? []
  // Compares counts alone, which suffices as long as the marks are keys of the unit on show. With
  // 3 exercises and 2 marks, the button still offers to mark all.
  const hasAll = selection.marked.length === keys.length

  function goOn() {
    // A cell completes its value as it is left.
    keyboardCommands.dismiss()
    // Guards against a tap on a screen that is no longer shown.
    if (isShown()) button.onPress()
  }

  useHeader({
    title,
    headerLeft: () =>
      selection.isSelectMode ? (
        <Header.Button
          direction="left"
          title={t(hasAll ? 'common.select.none' : 'common.select.all')}
          onPress={() => selection.mark(hasAll ? [] : keys)}
        />
      ) : (
        <Header.Close onPress={leave} />
      ),
    headerRight: () =>
      selection.isSelectMode ? (
        <Header.Button isPreferred title={t('common.button.ok')} onPress={selection.end} />
      ) : (
        <Header.Button isPreferred {...button} onPress={goOn} />
      ),
  })
}
