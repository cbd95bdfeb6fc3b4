/*
 * Keeps the pupil sorting in storage, by contact date in descending order until something is
 * stored.
 */
import { useStoredText } from '#/services/storage/useStored'

export function usePupilsSorting() {
  const [sortKey = 'contactDate', setSortKey] = useStoredText('pupils_sort_key')
  const [sortOrder = 'desc', setSortOrder] = useStoredText('pupils_sort_order')
  return { sortKey, sortOrder, setSortKey, setSortOrder }
}
