/*
 * Shows the kinds of `Row` in three groups: pressable rows, controls and form fields. Each group
 * is a component with its own state, so the rows answer to input without a store behind them.
 * `Content` wraps each group in `Rows`, and draws the controls a second time, disabled, on a
 * secondary background; the two copies share no state.
 */
import { type PropsWithChildren, useState } from 'react'
import { View } from 'react-native'
import { Row } from '../components/rows/Row'
import { NavigationThemeProvider } from '../contexts/navigationThemeType'
import { icons } from '../icons/icons'
import { Spacing } from '../layout/spacing'
import { useTheme } from '../theme/ThemeContext'
import { type GallerySection, Specimen } from './section'

/** Rows bring their own side margins. */
function Rows({ name, children }: PropsWithChildren<{ name: string }>) {
  // The negative margin widens the box by `Spacing.Horizontal` on both sides, which makes room for
  // the margins that the rows add themselves.
  return (
    <Specimen name={name}>
      <View style={{ marginHorizontal: -Spacing.Horizontal }}>{children}</View>
    </Specimen>
  )
}

function Buttons() {
  const [presses, setPresses] = useState(0)
  // Controls whether the waiting row is rendered. A right swipe sets it to false, and the row
  // returns only when the component is mounted again.
  const [isQueued, setQueued] = useState(true)
  // Shared by several rows, so the number beside "Presses" also grows when, for example, "Export"
  // or "Delete" is pressed.
  const press = () => setPresses(presses + 1)
  return (
    <Row.Group largeTitle="Settings" title="Account" footerTitle="Changes reach all your devices.">
      <Row.Button title="Presses" icon={icons.bell} value={presses} onPress={press} />
      <Row.Button
        title="Export"
        label="All workouts, as a table"
        icon={icons.export}
        variant="primary"
        isPreferred
        onPress={press}
      />
      <Row.Button title="Disabled" icon={icons.share} value="Off" disabled onPress={press} />
      <Row.Button
        title="A title so long that it needs a second line"
        value="and a value that is long as well"
      />
      {isQueued && (
        <Row.Item
          title="Waiting upload"
          label="Swipe to remove"
          onPress={press}
          onRightSwipe={() => setQueued(false)}
        />
      )}
      <Row.Button
        headerTitle="Danger"
        title="Delete"
        icon={icons.trash}
        variant="danger"
        onPress={press}
      />
    </Row.Group>
  )
}

/**
 * `disabled` goes to the group only, not to the single rows. When it is left out, the group gets
 * undefined.
 */
function Controls({ disabled }: { disabled?: boolean }) {
  const [isOn, setOn] = useState(true)
  const [isChecked, setChecked] = useState(false)
  const [scale, setScale] = useState('RPE')
  const [step, setStep] = useState(2.5)
  // `step` follows the slider while it moves, and `saved` changes only when the sliding ends.
  // Dragging from 2.5 to 4 keeps "Saved: 2.5" in the footer until release, then shows "Saved: 4".
  // The argument counts for the first render only, so later changes of `step` do not reach `saved`
  // by themselves.
  const [saved, setSaved] = useState(step)
  return (
    <Row.Group disabled={disabled}>
      <Row.Switch
        title="Rest timer"
        label="Starts after each set"
        icon={icons.clock}
        variant="primary"
        value={isOn}
        onChange={setOn}
      />
      <Row.Checkbox
        title="Warm-up"
        icon={icons.repeat}
        checked={isChecked}
        onPress={(was) => setChecked(!was)}
      />
      <Row.Segmented
        title="Intensity"
        icon={icons.chart}
        values={['RPE', 'RIR']}
        value={scale}
        onPress={setScale}
      />
      <Row.Slider
        title="Increment"
        footerTitle={`Saved: ${saved}`}
        value={step}
        maximumValue={10}
        step={0.5}
        onValueChange={setStep}
        onSlidingComplete={setSaved}
      />
    </Row.Group>
  )
}

/**
 * Title and value are the same string, so the chosen values can be joined for display without a
 * lookup.
 */
const muscles = ['Chest', 'Back', 'Legs'].map((title) => ({ title, value: title }))

function Form() {
  const [unit, setUnit] = useState<string>()
  // Months count from zero in this constructor, so this is 31 January 2024, 18:30 local time.
  // Likewise the latest day allowed below is 10 March 2025.
  const [date, setDate] = useState(new Date(2024, 0, 31, 18, 30))
  const [muscle, setMuscle] = useState('Back')
  // Undefined until the first choice, which leaves `displayValue` undefined too. Choosing chest
  // and legs gives "Chest, Legs".
  const [chosen, setChosen] = useState<string[]>()
  // Spread into all three date rows, so they edit one date: a new time under "Reminder" also shows
  // under "Start".
  const picker = { value: date, onChange: setDate }
  return (
    <Row.Group title="Form">
      <Row.Input placeholder="0" title="Weight" inputMode="decimal" />
      <Row.Input placeholder="Description" multiline />
      <Row.MenuItem
        title="Unit"
        placeholder="Choose"
        value={unit}
        actions={['kg', 'lb'].map((title) => ({ title, onPress: () => setUnit(title) }))}
      />
      <Row.DatePicker title="Day" {...picker} maximumDate={new Date(2025, 2, 10, 23)} />
      <Row.DatePicker title="Reminder" mode="time" {...picker} />
      <Row.DatePicker title="Start" mode="datetime" rowVariant="input" {...picker} />
      <Row.SheetPicker title="Main muscle" items={muscles} value={muscle} onSelect={setMuscle} />
      <Row.SheetPicker
        title="Other muscles"
        isMultiselect
        items={muscles}
        value={chosen}
        displayValue={chosen?.join(', ')}
        onSelect={setChosen}
      />
    </Row.Group>
  )
}

/**
 * The colours are read here, above `NavigationThemeProvider`, so the wrapping view sets the
 * secondary background explicitly.
 */
function Content() {
  const { colors } = useTheme()
  return (
    <>
      <Rows name="buttons">
        <Buttons />
      </Rows>
      <Rows name="controls">
        <Controls />
      </Rows>
      <Rows name="form">
        <Form />
      </Rows>
      <Rows name="disabled, on a secondary background">
        <NavigationThemeProvider themeType="secondary">
          <View style={{ backgroundColor: colors.BackgroundSecondary }}>
            <Controls disabled />
          </View>
        </NavigationThemeProvider>
      </Rows>
    </>
  )
}

export const rowsSection: GallerySection = { title: 'Rows', Content }
