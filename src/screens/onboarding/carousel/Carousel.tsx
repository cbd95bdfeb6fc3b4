/*
 * Shows the onboarding slides in a paged horizontal list, with a row of bars below and the
 * logotype laid over the top. The scroll position goes into one shared value, scrollX, from which
 * the slides and the bars derive their animations without React rendering anew. Pressing a bar
 * scrolls the list, which updates scrollX in turn.
 */
import { StyleSheet, View } from 'react-native'
import Animated, {
  useAnimatedRef,
  useAnimatedScrollHandler,
  useSharedValue,
} from 'react-native-reanimated'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useLocalize } from '#/localization/LocalizationContext'
import { app } from '#/platform/app'
import { useContentWidth } from '#/ui'
import { horizontalOffset } from '#/ui/lists/horizontalOffset'
import { Logotype } from '../Logotype'
import { CarouselItem } from './CarouselItem'
import { Pagination } from './Pagination'
import { slidesInOrder } from './slides'

/** What the app is good for, one slide at a time. It never moves by itself. */
export function Carousel() {
  const { t } = useLocalize()
  const width = useContentWidth()
  const { top } = useSafeAreaInsets()
  const list = useAnimatedRef<Animated.ScrollView>()
  const scrollX = useSharedValue(0)
  const slides = slidesInOrder(t)
  // The offset of the last slide: four slides of 390 give 3 * 390 = 1170.
  const longestWay = (slides.length - 1) * width
  const isRTL = app.isRTL()
  const onScroll = useAnimatedScrollHandler(({ contentOffset }) => {
    // The same conversion, with the same longestWay, turns a slide's offset into a scroll target
    // below. Both directions have to agree, or a pressed bar would lead to another slide than the
    // one it marks.
    scrollX.value = horizontalOffset(contentOffset.x, longestWay, isRTL)
  })

  return (
    <View style={styles.carousel}>
      <Animated.ScrollView
        ref={list}
        horizontal
        pagingEnabled
        tabIndex={0}
        disableIntervalMomentum
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={onScroll}
        contentContainerStyle={styles.slides}
      >
        {slides.map((slide, index) => (
          <CarouselItem key={slide.title} {...{ slide, index, scrollX, width }} />
        ))}
      </Animated.ScrollView>
      <Pagination
        keys={slides.map(({ title }) => title)}
        {...{ scrollX, width }}
        onPress={(index) =>
          list.current?.scrollTo({ x: horizontalOffset(index * width, longestWay, isRTL) })
        }
      />
      <Logotype style={[styles.logotype, { top: top + 4 }]} />
    </View>
  )
}

const styles = StyleSheet.create({
  carousel: { flex: 1 },
  slides: { height: '100%' },
  logotype: { position: 'absolute', start: 12 },
})
