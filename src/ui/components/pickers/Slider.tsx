import SystemSlider from '@react-native-community/slider'
import type { SliderProps } from './sliderProps'
import { useSliderColors } from './useSliderColors'

export function Slider(props: SliderProps) {
  return (
    <SystemSlider
      {...props}
      {...useSliderColors(props)}
      accessibilityLabel={props['aria-label']}
      accessibilityValue={{ text: props['aria-valuetext'] }}
      style={{ flex: 1, height: 44 }}
    />
  )
}
