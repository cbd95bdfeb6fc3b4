/*
 * Derives from the state of a page the props that a list of records needs at its end and when it
 * is empty. Reaching the end and pressing retry both call the same `loadMore`.
 */
import { StyleSheet, View } from 'react-native'
import type { PupilPage } from '#/state/pupilPages'
import { EmptyListPlaceholder, Spacing, Spinner } from '#/ui'
import { Unreachable } from '#/ui/components/screens/Unreachable'

/** The two ends of a list of a pupil's records, which arrive page by page. */
export function listEnds(page: PupilPage<unknown>, loadMore: () => void) {
  const { items, currentPage, totalPages, isLoading, failure } = page
  // `currentPage` may equal `totalPages` and still be due: of 3 pages, 3 means more to come and 4
  // means the end.
  const hasMore = items.length > 0 && currentPage <= totalPages
  // Still at page 1 with nothing under way, an empty list means that the records didn't arrive,
  // not that there are none.
  const isUnloaded = currentPage === 1 && !isLoading
  const nextPage = failure ? (
    <Unreachable isBelowRecords failure={failure} onRetry={loadMore} />
  ) : (
    <Spinner size="small" />
  )
  return {
    scrollEnabled: items.length > 0,
    onEndReached: loadMore,
    ListEmptyComponent: isUnloaded ? (
      <Unreachable failure={failure} onRetry={loadMore} />
    ) : (
      <EmptyListPlaceholder loading={isLoading} noQueryData />
    ),
    ListFooterComponent: <View style={styles.footer}>{hasMore && nextPage}</View>,
  }
}

const styles = StyleSheet.create({ footer: { alignItems: 'center', padding: Spacing.Large } })
