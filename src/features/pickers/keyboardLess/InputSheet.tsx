/*
 * Draws a sheet at the bottom of the window through a Portal, with the caller's children between a
 * header and a close button. One motion object from useSheetMotion ties it together: the drag
 * gesture works on it, the animated style reads its position, and onLayout writes the measured
 * height into it. The close button, useScreenBlur and useCloseByBack share its controls.close. The
 * sheet never unmounts itself; that is left to the parent, which also drives it through the ref.
 */
import { type PropsWithChildren, type Ref, useImperativeHandle } from 'react'
import { StyleSheet, View } from 'react-native'
import { GestureDetector } from 'react-native-gesture-handler'
import Animated, { useAnimatedStyle } from 'react-native-reanimated'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { ModalCloseButtonBase, readableWidth } from '#/ui'
import { CLIPPED } from '#/ui/components/clipped'
import { Portal } from '#/ui/components/portal/Portal'
import { BottomSheetBlurBackground } from '#/ui/components/sheets/BottomSheetBlurBackground'
import { BottomSheetHandleComponent } from '#/ui/components/sheets/BottomSheetHandleComponent'
import { SheetHeader } from '#/ui/components/sheets/SheetHeader'
import { useSheetDrag } from '#/ui/components/sheets/useSheetDrag'
import {
  type SheetControls,
  type SheetEvents,
  useSheetMotion,
} from '#/ui/components/sheets/useSheetMotion'
import { useScreenBlur } from '#/ui/components/useScreenBlur'
import { useCloseByBack } from '#/ui/layout/useCloseByBack'

/**
 * The sheet events are collected by the rest parameter of InputSheet and handed to useSheetMotion
 * as they are.
 */
interface Props extends SheetEvents {
  ref: Ref<SheetControls>
  title: string
}

/** Rises when it is drawn. Like a keyboard, and unlike other sheets, it leaves the screen in use. */
export function InputSheet({ ref, title, children, ...events }: PropsWithChildren<Props>) {
  const motion = useSheetMotion(events)
  // The height is written by onLayout below, so it is not measured yet on the first render, and it
  // follows the content if that changes size.
  const { sunk, height, controls } = motion
  const { bottom } = useSafeAreaInsets()
  const drag = useSheetDrag(motion)
  // A percentage in translateY refers to the view's own height, so sunk is a fraction of the
  // sheet: 0 is fully up, 0.25 a quarter down, and 1 just below the window's bottom edge.
  const sliding = useAnimatedStyle(() => ({ transform: [{ translateY: `${sunk.get() * 100}%` }] }))
  // With no dependency list the handle is renewed after each render. React empties the ref when
  // the sheet unmounts, so callers have to allow for null.
  useImperativeHandle(ref, () => controls)
  useScreenBlur(controls.close)
  useCloseByBack(controls.close)

  return (
    <Portal>
      <View style={styles.window}>
        <GestureDetector gesture={drag}>
          <Animated.View
            role="dialog"
            aria-label={title}
            style={[readableWidth, { minHeight: 100, paddingBottom: bottom }, sliding]}
            onLayout={({ nativeEvent }) => height.set(nativeEvent.layout.height)}
          >
            <BottomSheetBlurBackground />
            <BottomSheetHandleComponent />
            <SheetHeader title={title} />
            {children}
            <ModalCloseButtonBase
              color="dark"
              noPadding
              style={styles.close}
              onPress={controls.close}
            />
          </Animated.View>
        </GestureDetector>
      </View>
    </Portal>
  )
}

/**
 * The window covers the whole area, but box-none lets touches beside the sheet reach what lies
 * beneath. With flex-end the sheet rests on the bottom edge.
 */
const styles = StyleSheet.create({
  window: {
    position: 'absolute',
    inset: 0,
    justifyContent: 'flex-end',
    pointerEvents: 'box-none',
    ...CLIPPED,
  },
  close: { position: 'absolute', top: 17, end: 13 },
})
