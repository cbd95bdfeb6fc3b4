/*
 * Draws a styled range input whose thumb follows the user at once, even where the caller leaves
 * its value alone until the end. Each input event stores its number in sliding, which covers the
 * caller's value, and reports it. The page's change event then reports the final number and lifts
 * the cover.
 */
import { type CSSProperties, useEffect, useEffectEvent, useRef, useState } from 'react'
import type { SliderProps } from './sliderProps'
import { useSliderColors } from './useSliderColors'

/** The browser's own range control, which fingers, keys and screen readers already know. */
export function Slider(props: SliderProps) {
  // The step gets no default: without one, or with 0, the input is given "any", as a range input
  // would otherwise move by whole numbers.
  const { minimumValue = 0, maximumValue = 1, step, onValueChange, onSlidingComplete } = props
  const colors = useSliderColors(props)
  const input = useRef<HTMLInputElement>(null)
  // A caller may take the value only at the end; until then the thumb must follow anyway.
  const [sliding, setSliding] = useState<number>()
  const value = sliding ?? props.value

  // An effect event, so the listener that is attached once still calls the latest
  // onSlidingComplete.
  const complete = useEffectEvent(() => {
    onSlidingComplete?.(input.current!.valueAsNumber)
    // From here the caller's value counts again; if it was not changed, the thumb goes back.
    setSliding(undefined)
  })

  // React 19 calls `onChange` at each "input"; only the page's "change" says that sliding has ended.
  useEffect(() => {
    const element = input.current!
    const listener = () => complete()
    element.addEventListener('change', listener)
    return () => element.removeEventListener('change', listener)
  }, [])

  // From 2 to 10 a value of 4 gives a share of 25%. Equal bounds would divide by 0, so they divide
  // by 1.
  const look = {
    '--share': `${(100 * (value - minimumValue)) / (maximumValue - minimumValue || 1)}%`,
    '--filled': colors.minimumTrackTintColor,
    '--empty': colors.maximumTrackTintColor,
    '--thumb': colors.thumbTintColor,
  }

  return (
    <>
      <style href="slider" precedence="default">
        {CSS}
      </style>
      <input
        ref={input}
        type="range"
        className="slider"
        style={look as CSSProperties}
        min={minimumValue}
        max={maximumValue}
        step={step || 'any'}
        value={value}
        disabled={props.disabled}
        aria-label={props['aria-label']}
        aria-valuetext={props['aria-valuetext']}
        data-testid={props.testID}
        onChange={({ target }) => {
          setSliding(target.valueAsNumber)
          onValueChange?.(target.valueAsNumber)
        }}
      />
    </>
  )
}

/**
 * Goes into two separate rules, as a browser that lacks one of the selectors would drop a joint
 * rule.
 */
const THUMB =
  'appearance:none;width:22px;height:22px;border:0;border-radius:50%;background:var(--thumb)'

const CSS = `
.slider{--towards:right;appearance:none;flex:1;min-width:0;height:44px;margin:0;cursor:pointer;
  outline-offset:-2px;touch-action:pan-y;background:linear-gradient(to var(--towards),
  var(--filled) var(--share),var(--empty) var(--share)) center/100% 4px no-repeat}
.slider:dir(rtl){--towards:left}
.slider:disabled{opacity:.45;cursor:default}
.slider::-webkit-slider-thumb{${THUMB}}
.slider::-moz-range-thumb{${THUMB}}`
