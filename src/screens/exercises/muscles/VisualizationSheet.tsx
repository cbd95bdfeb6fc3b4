/*
 * Shows the involved muscles on a body figure in a sheet at the bottom of the screen, which can be
 * lowered to a strip and raised again. One shared value, sunk, holds the position from 0 (raised)
 * to 1 (lowered). Dragging writes it directly, while a release or a press on the handle goes
 * through settle, which animates it to one of the two ends. The heights come from a hook of their
 * own, so that the screen beneath can reserve the same room.
 */
import { useState } from 'react'
import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native'
import { GestureDetector, usePanGesture } from 'react-native-gesture-handler'
import Animated, {
  clamp,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useLocalize } from '#/localization/LocalizationContext'
import { curve, readableWidth, useTheme } from '#/ui'
import { CLIPPED } from '#/ui/components/clipped'
import { flingSpeed } from '#/ui/components/gestures/flingSpeed'
import { swallowClick } from '#/ui/components/gestures/swallowClick'
import { BottomSheetBlurBackground } from '#/ui/components/sheets/BottomSheetBlurBackground'
import { BottomSheetHandleComponent } from '#/ui/components/sheets/BottomSheetHandleComponent'
import { bodyOnPage } from '#/visualization/onLight'
import { FullVisualization } from '#/visualization/Visualization'
import type { MuscleInvolvementMap } from '#/workout/muscles/involvement'

const HANDLE = 30
/** What stays in sight of a lowered sheet. */
const PEEK = 50
const MARGIN = 10
/** A fling counts as the way it would go in so many seconds. */
const MOMENTUM = 0.15

/**
 * With a window 800 high and a bottom inset of 34, the figure is 280, the whole sheet 30 + 280 +
 * 10 + 34 = 354 and the travel 354 - 50 - 34 = 270. Lowered, 84 stay on screen: PEEK plus the
 * inset.
 */
export function useSheetHeights() {
  const figure = useWindowDimensions().height * 0.35
  const { bottom } = useSafeAreaInsets()
  const whole = HANDLE + figure + MARGIN + bottom
  return { figure, whole, travel: whole - PEEK - bottom }
}

/** Unlike the app's other sheets it leaves the screen usable, and can only be lowered. */
export function VisualizationSheet({ involvement }: { involvement: MuscleInvolvementMap }) {
  const { t } = useLocalize()
  const { colors } = useTheme()
  const { figure, whole, travel } = useSheetHeights()
  // Serves the handle's press and its aria-expanded; the position itself is read from sunk. Both
  // must change together, which is why settle sets them in one place.
  const [isRaised, setRaised] = useState(true)
  /** The share of its travel by which it is lowered. */
  const sunk = useSharedValue(0)

  function settle(raised: boolean) {
    setRaised(raised)
    sunk.set(withTiming(raised ? 0 : 1, { duration: 250, easing: curve }))
  }

  // The callbacks run on the JS thread because settle sets React state. The pan starts only after
  // 10 points of vertical movement, which leaves a plain press to the handle.
  const pan = usePanGesture({
    runOnJS: true,
    activeOffsetY: [-10, 10],
    onActivate: swallowClick,
    // The finger's movement becomes a share of the travel: 27 points of 270 add 0.1. The clamp
    // keeps the sheet from rising above its raised place or sinking below the strip.
    onUpdate: ({ changeY }) => sunk.set(clamp(sunk.get() + changeY / travel, 0, 1)),
    // The fling is added to the position before the halfway test. At 0.4 with a fling speed of 300
    // and a travel of 270, 45 / 270 adds about 0.17, so the sheet goes down although it was
    // released above the middle.
    onDeactivate: ({ velocityY }) =>
      settle(sunk.get() + (flingSpeed(velocityY) * MOMENTUM) / travel < 0.5),
  })
  const sliding = useAnimatedStyle(() => ({ transform: [{ translateY: sunk.get() * travel }] }))

  return (
    <View style={[StyleSheet.absoluteFill, styles.room]}>
      <GestureDetector gesture={pan}>
        <Animated.View style={[readableWidth, { height: whole }, sliding]}>
          <BottomSheetBlurBackground />
          <FullVisualization
            height={figure}
            involvement={involvement}
            style={bodyOnPage(colors)}
            containerStyle={styles.figures}
          />
          <Pressable
            role="button"
            aria-label={t('visualization.header')}
            aria-expanded={isRaised}
            onPress={() => settle(!isRaised)}
            style={styles.handle}
          >
            <BottomSheetHandleComponent />
          </Pressable>
        </Animated.View>
      </GestureDetector>
    </View>
  )
}

/**
 * The room fills the screen, and box-none lets touches outside the sheet reach the rows beneath.
 */
const styles = StyleSheet.create({
  room: { ...CLIPPED, justifyContent: 'flex-end', pointerEvents: 'box-none' },
  figures: { marginTop: HANDLE, justifyContent: 'space-evenly' },
  handle: { position: 'absolute', top: 0, start: 0, end: 0, height: PEEK },
})
