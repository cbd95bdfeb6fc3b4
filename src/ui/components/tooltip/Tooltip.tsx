/*
 * Wraps children as the anchor of a tooltip and decides what opens it: a press, a long press, the
 * `visible` prop or the handle in `ref`. `useTooltip` holds the open state and measures the
 * anchor. While it reports an anchor, fade-out included, a `TooltipLayer` is drawn through the
 * portal.
 */
import {
  type PropsWithChildren,
  type Ref,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useRef,
} from 'react'
import { type Insets, type StyleProp, View, type ViewStyle } from 'react-native'
import { OpacityTouchable } from '../../buttons/OpacityTouchable'
import { Portal } from '../portal/Portal'
import { LongPressArea } from './LongPressArea'
import type { PopoverProps } from './PopoverView'
import { TooltipLayer } from './TooltipLayer'
import { type DismissMode, onTouchBegin } from './TooltipProvider'
import { useTooltip } from './useTooltip'

export interface TooltipHandle {
  open: () => void
  close: () => void
}

export interface TooltipProps extends PropsWithChildren<PopoverProps> {
  ref?: Ref<TooltipHandle>
  /**
   * With 'none' the children get no touch handling from here, and only `visible` or the handle
   * opens the tooltip.
   */
  actionType?: 'press' | 'longPress' | 'none'
  /** Opens by itself, `delay` milliseconds after this has become true. */
  visible?: boolean
  delay?: number
  dismissMode?: DismissMode
  /** Dims the screen around the anchor. */
  showOverlay?: boolean
  /**
   * Has an effect only together with `showOverlay`: it covers the copy of the children, not the
   * children themselves.
   */
  disableChildInteraction?: boolean
  onOpen?: () => void
  onClose?: () => void
  rootStyles?: StyleProp<ViewStyle>
  hitSlop?: Insets | number
  androidGesture?: 'gesture'
}

/** Explains its children in a bubble beside them. */
export function Tooltip(props: TooltipProps) {
  const { actionType = 'press', dismissMode = 'unrestricted', visible, delay, hitSlop } = props
  const { isOpen, anchor, anchorRef, open, close } = useTooltip({ ...props, dismissMode })
  // The touch that closes the tooltip must not open it again as it ends.
  const wasOpenAtTouch = useRef(false)

  useImperativeHandle(props.ref, () => ({ open, close }))

  // `open` is a new function on each render. As a dependency it would restart the delay each time.
  const openByItself = useEffectEvent(open)
  // When `visible` turns false, a pending opening is cancelled, but a tooltip that is already open
  // stays.
  useEffect(() => {
    if (!visible) return
    const timer = setTimeout(openByItself, delay)
    return () => clearTimeout(timer)
  }, [visible, delay])

  // A touch on the anchor of an open 'unrestricted' tooltip has closed it through the provider
  // before the press arrives. `isOpen` is false by then, and the noted value makes this a close
  // instead of a new opening. With 'closePress' a press just opens, measuring the anchor again.
  function press() {
    const closes = dismissMode === 'unrestricted' && (isOpen || wasOpenAtTouch.current)
    wasOpenAtTouch.current = false
    if (closes) close()
    else open()
  }

  const noting = onTouchBegin(() => {
    wasOpenAtTouch.current = isOpen
  })

  // `collapsable={false}` keeps Android from flattening the view away, which would leave nothing
  // to measure.
  return (
    <View ref={anchorRef} collapsable={false} style={props.rootStyles} {...noting}>
      {actionType === 'none' && props.children}
      {actionType === 'longPress' && (
        <LongPressArea hitSlop={hitSlop} onLongPress={() => isOpen || press()}>
          {props.children}
        </LongPressArea>
      )}
      {actionType === 'press' && (
        <OpacityTouchable
          aria-expanded={isOpen}
          hitSlop={hitSlop}
          yieldsToGestures={props.androidGesture === 'gesture'}
          onPress={press}
        >
          {props.children}
        </OpacityTouchable>
      )}
      {anchor && (
        <Portal>
          <TooltipLayer
            isOpen={isOpen}
            anchor={anchor}
            close={close}
            popover={props.popover}
            button={props.button}
            hasCross={dismissMode === 'closePress'}
            anchorCopy={props.showOverlay && props.children}
            disableChildInteraction={props.disableChildInteraction}
          />
        </Portal>
      )}
    </View>
  )
}
