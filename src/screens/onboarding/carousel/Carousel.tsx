import { StyleSheet, View } from 'react-native'
import Animated, {
  useAnimatedRef,
  useAnimatedScrollHandler,
  useSharedValue,
} from 'react-native-reanimated'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useLocalize } from '#/localization/LocalizationContext'
import { app } from '#/platform/app'
import { isWeb } from '#/platform/flags'
import { useContentWidth } from '#/ui'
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
  // Browsers count to the left of the start in negative numbers.
  const towardsEnd = isWeb && app.isRTL() ? -1 : 1
  const onScroll = useAnimatedScrollHandler(({ contentOffset }) => {
    scrollX.value = towardsEnd * contentOffset.x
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
          list.current?.scrollTo({ x: towardsEnd * index * width, animated: true })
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
