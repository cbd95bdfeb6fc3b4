import { type MouseEvent, type PropsWithChildren, type Ref, useImperativeHandle } from 'react'
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { GestureDetector } from 'react-native-gesture-handler'
import Animated from 'react-native-reanimated'
import { SOLID } from '../../buttons/solid'
import { type RowAction, RowActions } from '../../contexts/rowActions'
import type { IconSpec } from '../../icons/Icon'
import { CLIPPED } from '../clipped'
import { type SwipeAction, SwipePanel } from './SwipePanel'
import type { Side } from './swipeRules'
import { useSwipe } from './useSwipe'

export interface SwipeableHandle {
  close: () => void
  openLeft: () => void
  openRight: () => void
}

interface RowProps extends PropsWithChildren {
  ref?: Ref<SwipeableHandle>
  /** Tells the rows of one `SingleSwipeableProvider` apart. */
  itemKey?: string
  onOpen?: () => void
  containerStyle?: StyleProp<ViewStyle>
  childrenContainerStyle?: StyleProp<ViewStyle>
  /** Says which row a phone's screen reader deletes, where there are rows within this one. */
  name?: string
  /** The sides whose actions a menu of the row offers, too. In a browser Tab stops at the others. */
  passedByTab?: readonly Side[]
  /** What a right click opens: nobody with a mouse thinks of a swipe. */
  byRightClick?: Side
  /** What else a phone's screen reader can do with the row. */
  moreActions?: readonly RowAction[]
}

export interface SwipeableRowProps extends RowProps {
  /** The action of the right panel. */
  onRightSwipe?: () => void
  onLeftSwipe?: () => void
  /** What a screen reader calls `onRightSwipe`, unless it deletes. */
  rightLabel?: string
  /** The same for `onLeftSwipe`, unless it offers more options. */
  leftLabel?: string
  leftIcon?: IconSpec
  rightIcon?: IconSpec
}

interface Props extends RowProps, Partial<Record<Side, SwipeAction>> {
  /** The left action runs at the end of the swipe, without a press. */
  firesLeft?: boolean
}

/**
 * A row with a button beyond each end. The Tab key uncovers them as a swipe does. A phone's screen reader
 * finds their actions at the row itself.
 */
export function Swipeable(props: Props) {
  const { ref, itemKey, left, right, firesLeft, name, moreActions = [], onOpen } = props
  const { byRightClick, children } = props
  const { side, gesture, sliding, open, close } = useSwipe({
    itemKey,
    onOpen,
    hasLeft: Boolean(left),
    hasRight: Boolean(right),
    onLeftFired: firesLeft ? left?.onPress : undefined,
  })

  useImperativeHandle(ref, () => ({
    close,
    openLeft: () => open('left'),
    openRight: () => open('right'),
  }))

  function onContextMenu(event: MouseEvent) {
    const isText = event.target instanceof Element && event.target.matches('input, textarea')
    // A finger that rests asks for a menu, too.
    const isFinger = (event.nativeEvent as PointerEvent).pointerType === 'touch'
    if (!byRightClick || isText || isFinger) return
    event.preventDefault()
    event.stopPropagation()
    if (byRightClick === 'left' && firesLeft) left?.onPress()
    else open(byRightClick)
  }

  const actions = [left, right]
    .filter((action) => action !== undefined)
    .map(({ label, onPress }) => ({ label: name ? `${label}: ${name}` : label, onPress }))

  const panel = (panelSide: Side, action?: SwipeAction) =>
    action && (
      <SwipePanel
        {...action}
        side={panelSide}
        isOpen={side === panelSide}
        isPassedByTab={Boolean(props.passedByTab?.includes(panelSide))}
        onReached={() => open(panelSide)}
        onLeft={close}
        onPress={() => {
          close()
          action.onPress()
        }}
      />
    )

  return (
    <GestureDetector gesture={gesture}>
      <View {...{ onContextMenu }} style={[CLIPPED, props.containerStyle]}>
        <Animated.View style={[props.childrenContainerStyle, sliding]}>
          <RowActions actions={[...actions, ...moreActions]}>
            {children}
            {side && (
              <Pressable
                aria-hidden
                tabIndex={-1}
                style={[StyleSheet.absoluteFill, SOLID]}
                onPress={close}
              />
            )}
            {panel('left', left)}
            {panel('right', right)}
          </RowActions>
        </Animated.View>
      </View>
    </GestureDetector>
  )
}
