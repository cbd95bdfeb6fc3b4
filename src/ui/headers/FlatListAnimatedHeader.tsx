/*
 * Puts a picture and an optional component at the head of an animated list, and connects its
 * scrolling to the screen's header. The scroll hook supplies the handler and styles, and the
 * picture goes in as the list's header, so it scrolls away with the rows.
 */
import type { ReactElement } from 'react'
import type { FlatListProps } from 'react-native'
import Animated from 'react-native-reanimated'
import { readableWidth } from '../layout/readableWidth'
import { PictureTop, type PictureTopProps } from './PictureTop'
import { usePictureScroll } from './usePictureScroll'

interface Props<Item>
  extends PictureTopProps,
    Omit<FlatListProps<Item>, 'ListHeaderComponent' | 'onScroll' | 'CellRendererComponent'> {
  /** Stands between the picture and the rows. */
  headerComponent?: ReactElement
  headerTitle?: string
}

/** A list that opens with a picture and scrolls under a header that fades in. */
export function FlatListAnimatedHeader<Item>(props: Props<Item>) {
  // What remains in list is spread after the scroll props and wins over them: a caller's style
  // replaces flex: 1 altogether. That is why the type leaves out onScroll, which would cut off the
  // header's fade.
  const { headerImage, childrenShift, gradientColor, headerComponent, headerTitle, ...list } = props
  const { scrollProps, contentStyle, imageContainerAnimatedStyle } = usePictureScroll({
    headerTitle,
  })
  return (
    <Animated.FlatList
      {...scrollProps}
      {...list}
      contentContainerStyle={[readableWidth, contentStyle, list.contentContainerStyle]}
      ListHeaderComponent={
        <PictureTop {...{ headerImage, childrenShift, gradientColor, imageContainerAnimatedStyle }}>
          {headerComponent}
        </PictureTop>
      }
    />
  )
}
