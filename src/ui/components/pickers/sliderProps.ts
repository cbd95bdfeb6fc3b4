/** What each platform's slider understands. It fills the free width of a row. */
export interface SliderProps {
  value: number
  minimumValue?: number
  maximumValue?: number
  /** Without one the slider stops anywhere. */
  step?: number
  /** While it slides. */
  onValueChange?: (value: number) => void
  /** When it is let go. */
  onSlidingComplete?: (value: number) => void
  minimumTrackTintColor?: string
  disabled?: boolean
  testID?: string
  'aria-label'?: string
  'aria-valuetext'?: string
}
