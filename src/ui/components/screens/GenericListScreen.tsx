import { ScreenFlatList } from '../../lists/ScreenFlatList'
import type { GenericListParams, WithParams } from './params'
import { useHeader } from './useHeader'

/** A list whose items and rows come from whoever opens it. */
export default function GenericListScreen({ route }: WithParams<GenericListParams>) {
  const { title, items, renderItem } = route.params
  useHeader({ title: title || 'Generic List' })
  return <ScreenFlatList data={items} renderItem={renderItem} />
}
