/*
 * Lists options with check marks and hands the choice back through the callbacks in its
 * parameters. With `multiple`, each press toggles a key and reports the whole selection while the
 * screen stays open; otherwise a press goes back first and then reports. The header's button,
 * there only with `onSubmit`, hands over the keys ticked so far.
 */
import { useState } from 'react'
import { useLocalize } from '#/localization/LocalizationContext'
import { isWeb } from '#/platform/flags'
import { toggled } from '#/utils/lists'
import { ScreenFlatList } from '../../lists/ScreenFlatList'
import { HeaderButton } from '../../navHeaders/HeaderButton'
import { CheckboxRow } from '../rows/CheckboxRow'
import { LargeHeaderRow } from '../rows/LargeHeaderRow'
import { useListedRows } from '../rows/useListedRows'
import type { CheckboxListParams, OptionKey, WithParams } from './params'
import { useHeader } from './useHeader'
import { useLeave } from './useLeave'

/** One or several choices among the options of whoever opens it. */
export default function CheckboxListScreen({ route: { params } }: WithParams<CheckboxListParams>) {
  const { title, options, selected, onSubmit, headerButtonTitle } = params
  const { t } = useLocalize()
  const { leaveWith } = useLeave()
  const placeOf = useListedRows(options.length)
  // Brings the forms of `selected` to one array: 5 becomes [5], [1, 2] keeps its keys, and null or
  // undefined gives []. It is read only once, so a later change of the parameter does not move the
  // ticks.
  const [ticked, setTicked] = useState<OptionKey[]>(() => [selected ?? []].flat())

  // A phone's header has one line, and beside its button would cut off the number of a week.
  const isTitleInPage = !isWeb && onSubmit !== undefined

  useHeader({
    title: isTitleInPage ? '' : title || 'Checkbox List',
    headerRight:
      onSubmit &&
      (() => (
        <HeaderButton
          isPreferred
          title={headerButtonTitle ?? t('common.button.submit')}
          disabled={ticked.length === 0}
          onPress={() => onSubmit(ticked)}
        />
      )),
  })

  function press(key: OptionKey) {
    if (params.multiple) {
      const keys = toggled(ticked, key)
      setTicked(keys)
      params.onSelect?.(keys)
    } else {
      // Pressing the ticked row takes the choice back, hence undefined. `ticked` is left as it
      // was, since the screen is closing.
      leaveWith(() => params.onSelect?.(ticked.includes(key) ? undefined : key))
    }
  }

  return (
    <ScreenFlatList
      data={options}
      ListHeaderComponent={isTitleInPage ? <LargeHeaderRow isNewDesign title={title} /> : null}
      keyExtractor={({ key }) => String(key)}
      renderItem={({ item: { key, title, label, largeTitle, footerTitle }, index }) => (
        <CheckboxRow
          {...placeOf(index)}
          {...{ title, label, largeTitle, footerTitle }}
          checked={ticked.includes(key)}
          onPress={() => press(key)}
        />
      )}
    />
  )
}
