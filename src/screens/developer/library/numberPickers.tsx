/*
 * Shows three sample pickers for the component library: a rest time, a work and rest interval, and
 * a body weight. Each component holds its own values in local state and hands them to controlled
 * pickers, so nothing is kept after unmounting. Picked times are plain numbers of seconds, which
 * the formatter turns into text.
 */
import { useState } from 'react'
import { MagicBodyWeightInput } from '#/features/pickers/MagicBodyWeightInput'
import { displayRestTimeValue, restPickerValues } from '#/features/pickers/restTimes'
import { MagicPicker } from '#/features/pickers/wheel/MagicPicker'
import { WideMagicPicker } from '#/features/pickers/wheel/WideMagicPicker'
import { range } from '#/utils/lists'
import { displayDurationSeconds } from '#/workout/arithmetic/durations'
import { Divider, Text } from '../kit'

/**
 * The values and their formatter travel together, so the rest picker and both interval pickers
 * spread the same pair and cannot drift apart.
 */
const durations = { items: restPickerValues, displayValue: displayRestTimeValue }
/**
 * Built once when the module loads, so renders pass the picker the same array.
 */
const COUNTS = range(60)

export function RestTimePicker() {
  const [rest, setRest] = useState(0)
  return (
    <>
      <MagicPicker
        {...durations}
        label="Rest time"
        height={385}
        value={rest}
        onChangeValue={setRest}
      />
      <Divider />
      <Text weight="600" tabular>
        Duration: {displayDurationSeconds(rest)}
      </Text>
      <Text color="inactive">Select rest time between sets</Text>
    </>
  )
}

export function IntervalPicker() {
  const [work, setWork] = useState(0)
  const [rest, setRest] = useState(0)
  // Starts at 1 so that the total equals one work phase plus one rest phase. The rest after the
  // last round counts too: 40 s work, 20 s rest and 3 intervals make (40 + 20) * 3 = 180 s.
  const [intervals, setIntervals] = useState(1)
  return (
    <>
      <Text variant="title1">Plank</Text>
      <Text tabular>
        Start the interval when you're ready to perform this exercise, and follow the work and rest
        phases on screen. Interval duration will be{' '}
        {displayDurationSeconds((work + rest) * intervals)} min
      </Text>
      <WideMagicPicker
        {...durations}
        title="Work"
        subtitle="Duration of work intervals"
        value={work}
        onChangeValue={setWork}
      />
      <WideMagicPicker
        {...durations}
        title="Rest"
        subtitle="Duration of rest intervals"
        value={rest}
        onChangeValue={setRest}
      />
      <WideMagicPicker
        title="Intervals"
        subtitle="Number of times to repeat"
        items={COUNTS}
        value={intervals}
        onChangeValue={setIntervals}
      />
    </>
  )
}

export function BodyWeightPicker() {
  const [weight, setWeight] = useState(30)
  return (
    <>
      <Text size={37} weight="bold">
        What's your current weight?
      </Text>
      <Text color="inactive">Kilos</Text>
      <MagicBodyWeightInput weightUnit="KG" value={weight} onValueChange={setWeight} />
    </>
  )
}
