/*
 * Lays its children in a horizontal scroller and works out every position from the index and the
 * fixed tab width, without measuring the tabs. A change of `selected` or of the measured width
 * moves the underline and scrolls the tab to the middle. Scrolling feeds `scrollAmount`, from
 * which the chevrons at both ends take their width. Distances are counted from the start edge, and
 * `horizontalOffset` converts between them and the scroller's own x.
 */
import { type PropsWithChildren, useEffect, useEffectEvent, useRef, useState } from 'react'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import Animated, {
  clamp,
  useAnimatedRef,
  useAnimatedScrollHandler,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated'
import { app } from '#/platform/app'
import { Radius } from '../../layout/radius'
import { dragByMouse } from '../../lists/dragByMouse'
import { horizontalOffset } from '../../lists/horizontalOffset'
import { createStyleSheet, useStyles } from '../../theme/styleSheets'
import { CLIPPED } from '../clipped'
import { Chevron } from './Chevron'
import { ITEM_SPACING, SCROLL_SPACING, TOTAL_ITEM_WIDTH } from './measures'

interface Props {
  count: number
  selected: number
  disabled?: boolean
  style?: StyleProp<ViewStyle>
}

/** Scrolls tabs of equal width, and keeps the selected one underlined and in the middle. */
export function TabStrip({ count, selected, disabled, style, children }: PropsWithChildren<Props>) {
  const styles = useStyles(themed)
  const strip = useAnimatedRef<Animated.ScrollView>()
  const [width, setWidth] = useState(0)
  const scrollAmount = useSharedValue(0)
  const position = useSharedValue(0)
  // The first centring jumps, so that the strip appears in place; later ones are animated.
  const wasPlaced = useRef(false)
  const isRTL = app.isRTL()
  // Were a tab 100 wide and the spacing 10, five tabs in a width of 300 would give 520 - 300 =
  // 220. Tabs that all fit give 0, and then there are no chevrons.
  const maxScrollX = Math.max(0, count * TOTAL_ITEM_WIDTH + 2 * SCROLL_SPACING - width)

  function scrollTo(offset: number, animated = true) {
    // Tabs near an end can't reach the middle; their offset is cut to the range, so the first tab
    // leaves the strip at 0.
    const way = clamp(offset, 0, maxScrollX)
    strip.current?.scrollTo({ x: horizontalOffset(way, maxScrollX, isRTL), animated })
  }

  // Takes the middle of the tab less half the visible width. With the same numbers, index 2 gives
  // 10 + 250 - 150 = 110. As an effect event it reads the latest `maxScrollX` without making the
  // effect run again when `count` changes.
  const center = useEffectEvent((index: number, within: number) => {
    scrollTo(SCROLL_SPACING + (index + 0.5) * TOTAL_ITEM_WIDTH - within / 2, wasPlaced.current)
    wasPlaced.current = true
  })

  useEffect(() => {
    position.set(withTiming(selected, { duration: 250 }))
    // Before the first layout the width is 0 and nothing can be centred; the effect runs again
    // once the width is known.
    if (width > 0) center(selected, width)
  }, [selected, width, position])

  const onScroll = useAnimatedScrollHandler(({ contentOffset }) => {
    scrollAmount.set(horizontalOffset(contentOffset.x, maxScrollX, isRTL))
  })
  // The underline is placed from `start`, which follows the layout direction, but `translateX`
  // doesn't, so right to left needs the opposite sign.
  const sliding = useAnimatedStyle(() => ({
    transform: [{ translateX: (isRTL ? -1 : 1) * position.get() * TOTAL_ITEM_WIDTH }],
  }))

  return (
    <View style={CLIPPED} onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
      <Animated.ScrollView
        ref={strip}
        horizontal
        bounces={false}
        overScrollMode="never"
        showsHorizontalScrollIndicator={false}
        keyboardShouldPersistTaps="always"
        scrollEventThrottle={16}
        style={[styles.strip, style]}
        contentContainerStyle={styles.content}
        onScroll={onScroll}
        onPointerDown={dragByMouse(1)}
      >
        {children}
        {count > 1 && (
          <Animated.View style={[styles.indicator, disabled && styles.disabled, sliding]} />
        )}
      </Animated.ScrollView>
      {width > 0 && maxScrollX > 0 && (
        <>
          <Chevron edge="start" {...{ scrollAmount, maxScrollX }} onPress={() => scrollTo(0)} />
          <Chevron
            edge="end"
            {...{ scrollAmount, maxScrollX }}
            onPress={() => scrollTo(maxScrollX)}
          />
        </>
      )}
    </View>
  )
}

const themed = createStyleSheet((colors) => ({
  strip: { backgroundColor: colors.Gray(6) },
  content: { paddingHorizontal: SCROLL_SPACING },
  indicator: {
    position: 'absolute',
    bottom: 0,
    start: SCROLL_SPACING + ITEM_SPACING / 2,
    width: TOTAL_ITEM_WIDTH - ITEM_SPACING,
    height: 4,
    borderTopLeftRadius: Radius.Tiny,
    borderTopRightRadius: Radius.Tiny,
    backgroundColor: colors.Primary,
  },
  disabled: { backgroundColor: colors.Inactive },
}))
