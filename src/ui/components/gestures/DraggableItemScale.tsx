import { type PropsWithChildren, useEffect, useRef } from 'react'
import { Pressable, type StyleProp, type ViewStyle } from 'react-native'
import { createAnimatedComponent } from 'react-native-reanimated'
import { isWeb } from '#/platform/flags'
import { HapticFeedback } from '#/services/haptics'
import { useDraggableAccordion } from '../../lists/DraggableAccordionProvider'
import type { DraggableRowInfo } from '../../lists/DraggableRow'
import { placeSlider } from '../../lists/placeSlider'
import { useLift } from '../../lists/useLift'

interface Props {
  drag: () => void
  isActive: boolean
  disabled?: boolean
  onPressOut?: () => void
  style?: StyleProp<ViewStyle>
  'aria-label': string
  /** For a row without controls of its own: a phone's screen reader can then move it. */
  place?: Pick<DraggableRowInfo<unknown>, 'index' | 'step'>
}

const AnimatedPressable = createAnimatedComponent(Pressable)

/** A row of a draggable list: a long press lifts it, after the sections around have folded. */
export function DraggableItemScale(props: PropsWithChildren<Props>) {
  const { drag, isActive, disabled, onPressOut, place, style, 'aria-label': label, ...rest } = props
  const accordion = useDraggableAccordion()
  const pending = useRef<ReturnType<typeof setTimeout>>(undefined)
  const lift = useLift(isActive, 10)

  useEffect(
    () => () => {
      if (pending.current === undefined) return
      clearTimeout(pending.current)
      accordion?.setIsDragging(false)
    },
    [accordion],
  )

  function hold() {
    HapticFeedback.TriggerIos('impactMedium')
    if (!accordion) return drag()
    accordion.setIsDragging(true)
    pending.current = setTimeout(drag, accordion.delayToDrag)
  }

  function release() {
    // The list unfolds the sections only after a drag that has begun.
    if (pending.current !== undefined && !isActive) accordion?.setIsDragging(false)
    clearTimeout(pending.current)
    pending.current = undefined
    onPressOut?.()
  }

  // On iOS nothing within an accessible view can be reached, and on Android no text within one that can be
  // pressed.
  const isElement = isWeb || place !== undefined

  return (
    <AnimatedPressable
      role="group"
      accessible={isElement}
      {...rest}
      aria-label={isElement ? label : undefined}
      {...(!isWeb && place && placeSlider(label, place))}
      // Not `disabled`, which would be said of the controls in the row as well.
      tabIndex={disabled || !isElement ? -1 : 0}
      delayLongPress={accordion?.delayToDrag}
      // Folding moves the row away from under the finger.
      pressRetentionOffset={10_000}
      style={[lift, style]}
      onLongPress={disabled ? undefined : hold}
      onPressOut={release}
    />
  )
}
