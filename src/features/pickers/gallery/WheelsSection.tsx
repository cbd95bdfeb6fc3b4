/*
 * Shows the pickers in sections of a gallery, most of them in a `Reporting` frame that plays the
 * part of the caller. The frame keeps what a picker reports, passes the last value back and prints
 * the whole list, so that repeated or missing reports can be seen. The pieces in `Wheels` follow
 * the value they are handed; those in `Scales` ignore it and start from a default or from their
 * own minimum.
 */
import { type ReactNode, useRef, useState } from 'react'
import { Button, Text } from '#/ui'
import type { SheetHandle } from '#/ui/components/sheets/BottomSheet'
import { type GallerySection, Specimen } from '#/ui/gallery/section'
import { range } from '#/utils/lists'
import { displayDuration } from '#/workout/arithmetic/durations'
import { InputPanel } from '../keyboardLess/InputPanel'
import { MagicBodyWeightInput } from '../MagicBodyWeightInput'
import { RestTimePickerSheet } from '../RestTimePickerSheet'
import { Ruler } from '../Ruler'
import { SheetDurationTimePicker } from '../SheetDurationTimePicker'
import { MagicSlider } from '../slider/MagicSlider'
import { MagicPicker, magicPickerStyle } from '../wheel/MagicPicker'
import { MagicPickerNextButton } from '../wheel/MagicPickerNextButton'
import { WideMagicPicker } from '../wheel/WideMagicPicker'

const NUMBERS = range(30).map((index) => index + 1)
/**
 * Runs from 5 to 150 in steps of 5, so the 60 that the duration starts with is one of the items.
 */
const MINUTES = NUMBERS.map((number) => 5 * number)

interface ReportingProps {
  name: string
  /**
   * The value until something is reported. It is no report itself, so the list begins as a dash.
   */
  first: number
  /**
   * A function and not an element, because the piece needs the present value as well as a way to
   * report the next one.
   */
  children: (value: number, report: (value: number) => void) => ReactNode
}

/** Holds the value of a piece, and lists all that it has reported. */
function Reporting({ name, first, children }: ReportingProps) {
  // Repeats stay in the list: after 12, 15 and 12 again it reads `12 15 12`, and the piece is
  // handed 12.
  const [reports, setReports] = useState<number[]>([])
  // Appending to `before` keeps both of two reports made before the next render. With `??` a
  // reported 0 counts as a value and does not fall back to `first`.
  return (
    <Specimen name={name}>
      {children(reports.at(-1) ?? first, (value) => setReports((before) => [...before, value]))}
      <Text variant="footnote" numberOfLines={1} testID="reports">
        {reports.join(' ') || '-'}
      </Text>
    </Specimen>
  )
}

function Wheels() {
  const restSheet = useRef<SheetHandle>(null)
  // The duration sheet is mounted by this flag, whereas the rest sheet is opened through its
  // handle. `onClose` has to reset the flag, or the button would set true on true and open
  // nothing.
  const [isChoosingDuration, setChoosingDuration] = useState(false)
  // The next button reports 0, which is no item of `NUMBERS`, so the first wheel can also be given
  // a value outside its list.
  return (
    <>
      <Reporting name="live" first={10}>
        {(value, report) => (
          <MagicPicker
            {...magicPickerStyle.large}
            label="Days"
            items={NUMBERS}
            value={value}
            onChangeValue={report}
            AccessoryComponent={<MagicPickerNextButton size={45} onPress={() => report(0)} />}
          />
        )}
      </Reporting>
      <Reporting name="wide" first={4}>
        {(value, report) => (
          <WideMagicPicker
            title="Weeks"
            subtitle="Of one cycle"
            items={NUMBERS}
            value={value}
            onChangeValue={report}
          />
        )}
      </Reporting>
      <Reporting name="body weight" first={80}>
        {(value, report) => (
          <MagicBodyWeightInput value={value} weightUnit="KG" onValueChange={report} />
        )}
      </Reporting>
      <Reporting name="rest" first={0}>
        {(value, report) => (
          <>
            <Button title="Choose the rest" onPress={() => restSheet.current?.open()} />
            <RestTimePickerSheet ref={restSheet} value={value} onValueChange={report} />
          </>
        )}
      </Reporting>
      <Reporting name="duration" first={60}>
        {(value, report) => (
          <>
            <Button title="Choose the duration" onPress={() => setChoosingDuration(true)} />
            <SheetDurationTimePicker
              visible={isChoosingDuration}
              timestamp={value}
              values={MINUTES}
              display={displayDuration}
              setValue={report}
              onClose={() => setChoosingDuration(false)}
            />
          </>
        )}
      </Reporting>
    </>
  )
}

function Scales() {
  // Shared by both sliders, which differ in their default and in `disabled`. `as const` keeps the
  // range a pair instead of an array of any length.
  const slider = { steps: 10, safeRange: [40, 60] } as const
  // The ruler gets only `onChangeEnd`, so its list shows where a scroll ended and not the readings
  // on the way. Its scale runs from 50 to 80 cm; the `first` of 0 never reaches it.
  return (
    <>
      <Reporting name="slider" first={0}>
        {(_, report) => (
          <MagicSlider {...slider} label="Effort" defaultValue={0} onChangeValue={report} />
        )}
      </Reporting>
      <Reporting name="disabled slider" first={0}>
        {(_, report) => (
          <MagicSlider
            {...slider}
            label="Effort"
            defaultValue={85}
            disabled
            onChangeValue={report}
          />
        )}
      </Reporting>
      <Reporting name="ruler" first={0}>
        {(_, report) => <Ruler min={500} max={800} onChangeEnd={report} />}
      </Reporting>
    </>
  )
}

/**
 * `InputPanel` is listed directly and gets no `Reporting` frame here.
 */
export const pickerSections: GallerySection[] = [
  { title: 'Wheels', Content: Wheels },
  { title: 'Slider and ruler', Content: Scales },
  { title: 'Keyboard-less inputs', Content: InputPanel },
]
