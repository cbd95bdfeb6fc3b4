/*
 * Draws a sheet from the `motion` it is given: the backdrop, the panel at the bottom, and in it a
 * dialog with grabber, header and content. `sunk` ties them together: `useSheetMotion` and the two
 * drags write it, and backdrop and panel follow without a new render. The panel's measured height
 * goes back into `motion`, where the drags need it to turn points into shares. The ways out that
 * are set up here lead to the same `close`.
 */
import type { PropsWithChildren, ReactNode } from 'react'
import {
  type DimensionValue,
  KeyboardAvoidingView,
  Pressable,
  StyleSheet,
  View,
} from 'react-native'
import { GestureDetector } from 'react-native-gesture-handler'
import Animated, { useAnimatedStyle, useSharedValue } from 'react-native-reanimated'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useLocalize } from '#/localization/LocalizationContext'
import { isIOS } from '#/platform/flags'
import { PASSED_BY_TAB } from '../../buttons/passedByTab'
import { SOLID } from '../../buttons/solid'
import { Touchable } from '../../buttons/Touchable'
import { Spacing } from '../../layout/spacing'
import { useCloseByBack } from '../../layout/useCloseByBack'
import { useCoveredHeight } from '../../layout/useCoveredHeight'
import { CLIPPED } from '../clipped'
import { usePressBeside } from '../gestures/usePressBeside'
import { BottomSheetBlurBackground } from './BottomSheetBlurBackground'
import { BottomSheetHandleComponent } from './BottomSheetHandleComponent'
import { SheetContentContext } from './BottomSheetScrollView'
import { SheetDialog } from './SheetDialog'
import { useSheetDrag } from './useSheetDrag'
import type { SheetMotion } from './useSheetMotion'

/**
 * In points. A narrower window is filled from side to side; in a wider one `room` centres the
 * panel.
 */
const MAX_WIDTH = 560

export interface SheetPanelProps {
  /** Stays in place while the content scrolls. */
  header?: ReactNode
  /** Without it the sheet is as tall as its content, as far as the window allows. */
  size?: { height: DimensionValue } | { maxHeight: DimensionValue }
  /** False around wheels and the like: then only grabber and header pull the sheet down. */
  enableContentPanningGesture?: boolean
  'aria-label'?: string
  testID?: string
}

/** A sheet on its dimmed backdrop, over all of the window. */
export function SheetPanel(props: PropsWithChildren<SheetPanelProps & { motion: SheetMotion }>) {
  // What remains in `dialog`, such as `aria-label` and `testID`, goes to `SheetDialog`, not to the
  // panel around it.
  const { motion, header, size, enableContentPanningGesture, children, ...dialog } = props
  // `height` is kept at 1 or more when the panel is measured, because the drags and
  // `snapToPosition` divide by it.
  const { phase, sunk, height } = motion
  const { close } = motion.controls
  const { t } = useLocalize()
  // The inset and `Spacing.Large` stay free above the panel, so even the tallest sheet leaves some
  // backdrop to press.
  const { top } = useSafeAreaInsets()
  // Becomes the bottom margin of `room`, which lifts the panel by that much and leaves it less
  // height.
  const coveredHeight = useCoveredHeight()
  // Content without a `BottomSheetScrollView` never writes it. It then stays 0, which counts as
  // being at the top, and the sheet follows the finger at once.
  const scrollOffset = useSharedValue(0)
  // Knows no offset, so grabber and header pull the sheet down even while the list is scrolled.
  const headerDrag = useSheetDrag(motion)
  // With the list at an offset of 30, a pull down moves only the list; the sheet follows once the
  // offset is 0. The same gesture goes into the context, so that the list can scroll alongside it.
  const drag = useSheetDrag(motion, { enabled: enableContentPanningGesture, scrollOffset })
  const pressBeside = usePressBeside(close)
  // From now on an empty `Pressable` covers the panel and catches late presses while it slides
  // away.
  const isClosing = phase === 'closing'

  useCloseByBack(close, !isClosing)

  // At a `sunk` of 0.25 the backdrop has an opacity of 0.75, and a panel 400 points high stands
  // 100 points lower. The percentage refers to the panel's own height, so a `sunk` of 1 hides it
  // even before it is measured.
  const dimming = useAnimatedStyle(() => ({ opacity: 1 - sunk.get() }))
  const sliding = useAnimatedStyle(() => ({ transform: [{ translateY: `${sunk.get() * 100}%` }] }))

  return (
    <KeyboardAvoidingView
      behavior={isIOS ? 'padding' : undefined}
      style={[StyleSheet.absoluteFill, styles.window]}
    >
      {/* It stays while the sheet slides away, and catches the second half of a double tap. */}
      <Animated.View style={[StyleSheet.absoluteFill, styles.backdrop, dimming]}>
        <Pressable
          testID="sheet-backdrop"
          aria-hidden
          tabIndex={-1}
          style={styles.backdropButton}
          onPress={pressBeside}
        />
      </Animated.View>
      <View style={[styles.room, { marginTop: top + Spacing.Large, marginBottom: coveredHeight }]}>
        <Animated.View
          style={[styles.panel, size, sliding]}
          onLayout={({ nativeEvent }) => height.set(Math.max(1, nativeEvent.layout.height))}
        >
          <BottomSheetBlurBackground />
          <SheetDialog {...dialog} isClosing={isClosing} onDismiss={close} style={styles.fitting}>
            <GestureDetector gesture={headerDrag}>
              <View>
                {/* Whoever can't pull the sheet down can press its grabber. A keyboard has Escape. */}
                <Touchable
                  aria-label={t('common.button.close')}
                  {...PASSED_BY_TAB}
                  yieldsToGestures
                  hitSlop={2}
                  onPress={close}
                  style={styles.grabber}
                >
                  <BottomSheetHandleComponent />
                </Touchable>
                {header}
              </View>
            </GestureDetector>
            <GestureDetector gesture={drag}>
              <View style={styles.fitting}>
                <SheetContentContext value={{ drag, scrollOffset }}>{children}</SheetContentContext>
              </View>
            </GestureDetector>
          </SheetDialog>
          {isClosing && (
            <Pressable aria-hidden tabIndex={-1} style={[StyleSheet.absoluteFill, SOLID]} />
          )}
        </Animated.View>
      </View>
    </KeyboardAvoidingView>
  )
}

/**
 * `box-none` lets a press beside the panel through `room` to the backdrop behind it. `panel` and
 * `fitting` must be able to shrink, or tall content would outgrow the room instead of scrolling.
 */
const styles = StyleSheet.create({
  window: CLIPPED,
  backdrop: { backgroundColor: 'rgba(0, 0, 0, 0.5)' },
  backdropButton: { flex: 1, cursor: 'auto' },
  room: { flex: 1, alignItems: 'center', justifyContent: 'flex-end', pointerEvents: 'box-none' },
  panel: { width: '100%', maxWidth: MAX_WIDTH, flexShrink: 1 },
  grabber: { alignSelf: 'center' },
  fitting: { flexGrow: 1, flexShrink: 1 },
})
