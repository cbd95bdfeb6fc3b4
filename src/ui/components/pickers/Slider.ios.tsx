import SystemSlider from '@react-native-community/slider'
import { View } from 'react-native'
import { isAvailable, isRightToLeft } from '#/localization/languages'
import { app } from '#/platform/app'
import { device } from '#/platform/device'
import { readerSteps } from '../gestures/readerSteps'
import type { SliderProps } from './sliderProps'
import { useSliderColors } from './useSliderColors'

/** VoiceOver can't turn the package's own slider (test: "VoiceOver turns a slider by its steps"). */
export function Slider({ 'aria-label': label, 'aria-valuetext': text, ...slider }: SliderProps) {
  const { value, minimumValue = 0, maximumValue = 1, disabled } = slider
  const { step = (maximumValue - minimumValue) / 10 } = slider

  function moveBy(by: 1 | -1) {
    const reached = Math.min(Math.max(value + by * step, minimumValue), maximumValue)
    if (disabled || reached === value) return
    slider.onValueChange?.(reached)
    slider.onSlidingComplete?.(reached)
  }

  return (
    <View
      accessible
      role="slider"
      aria-label={label}
      aria-valuetext={text}
      aria-disabled={disabled}
      {...readerSteps(moveBy)}
      style={{ flex: 1 }}
    >
      <SystemSlider
        {...slider}
        {...useSliderColors(slider)}
        inverted={app.isRTL() !== isSystemRTL()}
        style={{ height: 44 }}
      />
    </View>
  )
}

/** iOS turns its slider by the language of the system (test: "an iPhone's slider runs in the app's direction"). */
function isSystemRTL() {
  const codes = device.locales().map(({ languageCode }) => languageCode)
  return codes.filter(isAvailable).slice(0, 1).some(isRightToLeft)
}
