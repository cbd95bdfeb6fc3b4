/*
 * Draws the community slider and makes sure that each finished change reaches onSlidingComplete. A
 * slide held by a finger completes once, at its end; a change that comes without a hold completes
 * right after its onValueChange.
 */
import SystemSlider from '@react-native-community/slider'
import { useRef } from 'react'
import type { SliderProps } from './sliderProps'
import { useSliderColors } from './useSliderColors'

/** On Android no key or screen reader completes the sliding (@react-native-community/slider 5.2). */
export function Slider({ onValueChange, onSlidingComplete, ...props }: SliderProps) {
  // A ref, so that a change straight after the start already reads it, without a render.
  const isHeld = useRef(false)
  return (
    <SystemSlider
      {...props}
      {...useSliderColors(props)}
      onSlidingStart={() => {
        isHeld.current = true
      }}
      onValueChange={(value) => {
        onValueChange?.(value)
        if (!isHeld.current) onSlidingComplete?.(value)
      }}
      onSlidingComplete={(value) => {
        isHeld.current = false
        onSlidingComplete?.(value)
      }}
      accessibilityLabel={props['aria-label']}
      accessibilityValue={{ text: props['aria-valuetext'] }}
      style={{ flex: 1, height: 44 }}
    />
  )
}
