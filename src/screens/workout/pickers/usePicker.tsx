import { useHeaderSearch } from '#/features/search/useHeaderSearch'
import { Header } from '#/ui'
import { useHeader } from '#/ui/components/screens/useHeader'
import { useLeave } from '#/ui/components/screens/useLeave'

/** What a searchable list needs that closes itself and hands the choice to whoever opened it. */
export function usePicker<Item>(items: readonly Item[], onSelect: (item: Item) => void) {
  const { leaveWith } = useLeave()
  const search = useHeaderSearch({
    hideNavigationBar: true,
    isAbsent: items.length === 0,
  })
  useHeader({ headerLeft: () => <Header.Close /> })

  const pick = (item: Item) => leaveWith(() => onSelect(item))
  return { search, pick }
}
