/*
 * Keeps a working order in its state, which each finished drag replaces, and gives it to `onSave`
 * after going back. Leaving by any other way drops it.
 */
import { useState } from 'react'
import { useLocalize } from '#/localization/LocalizationContext'
import { isIOS } from '#/platform/flags'
import { Header } from '../../navHeaders/Header'
import type { ReorderListParams, WithParams } from './params'
import { ReorderList } from './ReorderList'
import { useHeader } from './useHeader'
import { useLeave } from './useLeave'

/** Puts the caller's items into a new order, which only Save hands back. */
export default function ReorderListScreen({ route }: WithParams<ReorderListParams>) {
  const { t } = useLocalize()
  const { leaveWith } = useLeave()
  const [items, setItems] = useState(() => [...route.params.items])

  const save = () => leaveWith(() => route.params.onSave(items))

  useHeader({
    title: t('order.reorder'),
    headerRight: () => <Header.Save onPress={save} />,
    ...(isIOS && { headerLeft: () => <Header.Close /> }),
  })

  // The key uses the item's `index` from the caller's list, not its present place, so it travels
  // with the item, and two items of the same name stay distinct.
  return (
    <ReorderList
      data={items}
      keyExtractor={({ name, index }) => `${name}-${index}`}
      onDragEnd={({ data }) => setItems(data)}
    />
  )
}
