import { type ComponentProps, useMemo } from 'react'
import { FlatList, StyleSheet, View, type ViewStyle } from 'react-native'
import { isIOS } from '#/platform/flags'
import { CAROUSEL_ITEM_SPACING, CAROUSEL_ITEM_WIDTH, SCROLL_SPACING } from './carouselMeasures'
import { dragByMouse } from './dragByMouse'

interface Props<Item> extends ComponentProps<typeof FlatList<Item>> {
  /** The cards draw themselves at this width. */
  itemWidth?: number
  itemSpacing?: number
  /** Side padding. */
  scrollSpacing?: number
}

/** Cards side by side, which come to rest at the edge of the screen. */
export function FlatListCarousel<Item>(props: Props<Item>) {
  const {
    itemWidth = CAROUSEL_ITEM_WIDTH,
    itemSpacing = CAROUSEL_ITEM_SPACING,
    scrollSpacing = SCROLL_SPACING,
    style,
    contentContainerStyle,
    ...rest
  } = props
  const Separator = useMemo(() => () => <View style={{ width: itemSpacing }} />, [itemSpacing])
  return (
    <FlatList
      horizontal
      pagingEnabled
      decelerationRate="fast"
      keyboardShouldPersistTaps="handled"
      showsHorizontalScrollIndicator={false}
      snapToInterval={itemWidth + itemSpacing}
      onPointerDown={dragByMouse(itemWidth + itemSpacing)}
      contentContainerStyle={[
        styles.content,
        { paddingHorizontal: scrollSpacing },
        contentContainerStyle,
      ]}
      style={[restAfter(scrollSpacing), style, isIOS && styles.unclipped]}
      ItemSeparatorComponent={Separator}
      {...rest}
    />
  )
}

/** Where browsers let a card come to rest. */
const restAfter = (scrollPaddingInline: number): ViewStyle & { scrollPaddingInline: number } => ({
  scrollPaddingInline,
})

const styles = StyleSheet.create({
  content: { paddingVertical: isIOS ? 0 : 10 },
  // Cards draw their shadows outside of the list.
  unclipped: { overflow: 'visible' },
})
