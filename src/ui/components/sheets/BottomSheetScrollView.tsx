/*
 * Lets a list and the sheet around it share one finger. `SheetPanel` provides its drag and an
 * offset through the context; the scroll view writes its position there, and the drag reads it to
 * tell whether the list or the sheet should move.
 */
import { type ComponentProps, createContext, type ReactElement, use, useState } from 'react'
import { FlatList, type FlatListProps, ScrollView } from 'react-native'
import { GestureDetector, type PanGesture, useNativeGesture } from 'react-native-gesture-handler'
import type { SharedValue } from 'react-native-reanimated'
import { isWeb } from '#/platform/flags'

export const SheetContentContext = createContext<
  { drag: PanGesture; scrollOffset: SharedValue<number> } | undefined
>(undefined)

/** Scrolls inside a sheet. Pulled down at its top, it takes the sheet along. */
export function BottomSheetScrollView(props: ComponentProps<typeof ScrollView>) {
  const content = use(SheetContentContext)
  // Both start at 0, so nothing scrolls before it is measured. One point is tolerated: content of
  // 400.5 in a height of 400 stays still, 402 scrolls.
  const [height, setHeight] = useState(0)
  const [contentHeight, setContentHeight] = useState(0)
  const list = (
    <ScrollView
      bounces={false}
      keyboardShouldPersistTaps="handled"
      scrollEventThrottle={16}
      {...props}
      // Or a browser would take the touch from the sheet's drag, with nothing to scroll (Chromium 156).
      scrollEnabled={contentHeight > height + 1}
      onLayout={(event) => {
        // These handlers stand after the spread props and replace the caller's, so each calls the
        // caller's too. `FlatList` needs that, as it measures through them.
        setHeight(event.nativeEvent.layout.height)
        props.onLayout?.(event)
      }}
      onContentSizeChange={(width, newHeight) => {
        setContentHeight(newHeight)
        props.onContentSizeChange?.(width, newHeight)
      }}
      onScroll={(event) => {
        content?.scrollOffset.set(event.nativeEvent.contentOffset.y)
        props.onScroll?.(event)
      }}
    />
  )
  return isWeb ? list : <SharingTouches drag={content?.drag}>{list}</SharingTouches>
}

/**
 * Without `simultaneousWith`, the native scrolling and the sheet's pan would shut each other out.
 */
function SharingTouches({ drag, children }: { drag?: PanGesture; children: ReactElement }) {
  const scrolling = useNativeGesture({ simultaneousWith: drag })
  return <GestureDetector gesture={scrolling}>{children}</GestureDetector>
}

/** The same for long lists. */
export function BottomSheetFlatList<Item>(props: FlatListProps<Item>) {
  return (
    <FlatList {...props} renderScrollComponent={(list) => <BottomSheetScrollView {...list} />} />
  )
}
