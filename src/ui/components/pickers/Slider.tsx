import SystemSlider from '@react-native-community/slider'
import type { SliderProps } from './sliderProps'
import { useSliderColors } from './useSliderColors'

export function Slider(props: SliderProps) {
  return <SystemSlider {...props} {...useSliderColors(props)} style={{ flex: 1, height: 44 }} />
}
