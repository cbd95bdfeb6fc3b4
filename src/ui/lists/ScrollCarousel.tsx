import type { ComponentProps } from 'react'
import { ScrollView, StyleSheet } from 'react-native'
import { isWeb } from '#/platform/flags'
import { SCROLL_SPACING, SNAP_TO_INTERVAL } from './carouselMeasures'
import { dragByMouse } from './dragByMouse'

/** Views as wide as the screen allows, one beside the other. */
export function ScrollCarousel(props: ComponentProps<typeof ScrollView>) {
  return (
    <ScrollView
      horizontal
      pagingEnabled
      decelerationRate={0}
      keyboardShouldPersistTaps="handled"
      showsHorizontalScrollIndicator={false}
      snapToInterval={SNAP_TO_INTERVAL}
      onPointerDown={dragByMouse(SNAP_TO_INTERVAL)}
      style={styles.carousel}
      {...props}
    />
  )
}

const styles = StyleSheet.create({
  // A browser scrolls only what it clips.
  carousel: { marginHorizontal: SCROLL_SPACING, overflow: isWeb ? undefined : 'visible' },
})
