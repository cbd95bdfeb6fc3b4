import { FlashList, type FlashListProps, type FlashListRef } from '@shopify/flash-list'
import {
  Fragment,
  type Ref,
  useCallback,
  useImperativeHandle,
  useLayoutEffect,
  useRef,
  useState,
} from 'react'
import { View } from 'react-native'
import { readableWidth } from '../layout/readableWidth'
import { ROOM_FOR_SCROLL_BAR } from '../layout/scrollBar'
import { useRestAboveTabBar } from '../layout/tabBarHeight'
import { inBrowser } from '../layout/unlayered'
import { ListCell } from './ListCell'
import { listScroller } from './listScroller'
import { useListTop } from './listTop'
import { IN_FEW_PASSES, useDrawDistance } from './useGrowth'
import { type ScreenListOptions, useScreenInsets } from './useScreenInsets'

interface Props<Item> extends FlashListProps<Item>, ScreenListOptions {
  ref?: Ref<FlashListRef<Item>>
  /** What the items were searched for. The finds of each new search are read from their top. */
  searchText?: string
}

const FIRST_ROWS = 20
/** What takes the focus from below comes to rest under the header that sticks, not behind it. */
const BELOW_HEADER = [inBrowser({ scrollPaddingTop: 48 }), ROOM_FOR_SCROLL_BAR]
/** A header that sticks lies over the list, as far from the edge as the headers within. */
const STICKY_HEADER = [ROOM_FOR_SCROLL_BAR, inBrowser({ overflow: 'hidden' })]

export function ScreenFlatList<Item>({ ref, searchText, ...props }: Props<Item>) {
  const { data, renderItem, keyExtractor, initialScrollIndex } = props
  const { onScroll, onCommitLayoutEffect } = props
  // The list reuses the rows that leave the screen. The key gives each item a row of its own, or an
  // open or half-typed row would come back with another item.
  const renderOwnRow: typeof renderItem = useCallback(
    (info: Parameters<NonNullable<typeof renderItem>>[0]) => (
      <Fragment key={keyExtractor?.(info.item, info.index) ?? info.index}>
        {/* A header that sticks is drawn outside of the content and its width. */}
        {info.target === 'StickyHeader' ? (
          <View style={STICKY_HEADER}>
            <View style={readableWidth}>{renderItem?.(info)}</View>
          </View>
        ) : (
          renderItem?.(info)
        )}
      </Fragment>
    ),
    [renderItem, keyExtractor],
  )

  // The rows that were drawn tell how high the others may be. Guessing before any was drawn leaves
  // holes in a long list.
  const [hasMeasured, setMeasured] = useState(Boolean(initialScrollIndex))
  const isEmpty = !data?.length
  const measure = useCallback(() => {
    if (!isEmpty) setMeasured(true)
    onCommitLayoutEffect?.()
  }, [isEmpty, onCommitLayoutEffect])

  // Rows above the visible ones may turn out higher than guessed, which must not push those away. At
  // the top, though, a new first row has to show.
  const [isAtTop, setAtTop] = useState(true)
  const offset = useRef(Number.NEGATIVE_INFINITY)
  const scroll: typeof onScroll = (event) => {
    offset.current = event.nativeEvent.contentOffset.y
    setAtTop(offset.current <= 0)
    onScroll?.(event)
  }

  const list = useRef<FlashListRef<Item>>(null)
  useImperativeHandle(ref, () => list.current!)
  const [shownSearch, setShownSearch] = useState(searchText)
  if (searchText !== shownSearch) {
    setShownSearch(searchText)
    setAtTop(true)
  }
  const top = useListTop()
  // biome-ignore lint/correctness/useExhaustiveDependencies: each new search is read from its top
  useLayoutEffect(() => {
    if (offset.current > top) list.current?.scrollToOffset({ offset: top, animated: false })
  }, [searchText])

  const restAboveTabBar = useRestAboveTabBar()

  return (
    <FlashList
      CellRendererComponent={ListCell}
      renderScrollComponent={listScroller}
      drawDistance={useDrawDistance(hasMeasured)}
      // Or iOS would refuse the offset of `useListTop`.
      scrollToOverflowEnabled={searchText !== undefined}
      maintainVisibleContentPosition={{ disabled: isAtTop || Boolean(searchText) }}
      overrideProps={{
        ...IN_FEW_PASSES,
        style: [restAboveTabBar, props.stickyHeaderIndices && BELOW_HEADER],
      }}
      {...useScreenInsets(props)}
      ref={list}
      data={hasMeasured ? data : data?.slice(0, FIRST_ROWS)}
      renderItem={renderOwnRow}
      onScroll={scroll}
      onCommitLayoutEffect={measure}
    />
  )
}
