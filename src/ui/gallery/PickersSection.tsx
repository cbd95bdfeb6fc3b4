/*
 * Shows the pickers and the bare form controls with state that lives in `Content`. One boolean
 * drives the checkbox, the switch, the selectable container and the card together, so pressing one
 * of them redraws the others. The version, the number of sets and the workout type each have a
 * state of their own, fed by the picker's callback.
 */
import { type ComponentProps, useState } from 'react'
import { Button } from '../buttons/Button'
import { InfoBox } from '../components/pickers/InfoBox'
import { SearchHandle } from '../components/pickers/SearchHandle'
import { SelectableContainer } from '../components/pickers/SelectableContainer'
import { SelectCardButton } from '../components/pickers/SelectCardButton'
import { SheetPicker } from '../components/pickers/SheetPicker'
import { ThemedLargeInput } from '../components/pickers/ThemedLargeInput'
import { VersionPicker } from '../components/pickers/VersionPicker'
import { WeightThemedInput } from '../components/pickers/WeightThemedInput'
import { WorkoutTypePicker } from '../components/pickers/WorkoutTypePicker'
import { BaseRowWrapper } from '../components/rows/BaseRowWrapper'
import { Checkbox, CheckboxAndroid } from '../components/rows/Checkbox'
import { Row } from '../components/rows/Row'
import { ThemedSwitch } from '../components/rows/ThemedSwitch'
import { Text } from '../text/Text'
import { type GallerySection, Specimen } from './section'

function Content() {
  const [version, setVersion] = useState('1.2.3')
  // Shared by several specimens, and inverted for the container: while it is true the checkbox is
  // checked and the card is selected with value 1, but the container is not selected. After one
  // `toggle` the card has value 0 and the container is selected.
  const [isOn, setOn] = useState(true)
  // The type is taken from the picker's own `selected` prop, so the state follows that component
  // if its choices change. It starts undefined, with no workout type chosen.
  const [type, setType] = useState<ComponentProps<typeof WorkoutTypePicker>['selected']>()
  // Starts at 3, which is one of the `values` offered by the sheet; the button title reads it back
  // as "3 sets".
  const [sets, setSets] = useState(3)
  const [isPicking, setPicking] = useState(false)
  // Ignores whatever a press passes and flips the current value. The checkbox and the switch take
  // `setOn` directly instead, because their callbacks hand over the new value.
  const toggle = () => setOn(!isOn)
  return (
    <>
      <Specimen name="version">
        <VersionPicker initValue={version} onValueChange={setVersion} />
        <Text tabular>{version}</Text>
      </Specimen>
      <Specimen name="bare controls">
        <Row style={{ alignItems: 'center', gap: 12 }}>
          <Checkbox aria-label="Checkbox" checked={isOn} onPress={setOn} />
          <CheckboxAndroid aria-label="Some" status="indeterminate" disabled />
          <ThemedSwitch aria-label="Switch" value={isOn} onValueChange={setOn} />
          <WeightThemedInput placeholder="20" />
        </Row>
        <SelectableContainer selected={!isOn} onPress={toggle}>
          <Text color={isOn ? undefined : 'appearance'}>Selectable</Text>
        </SelectableContainer>
        <ThemedLargeInput placeholder="Your name" />
        <SearchHandle />
        <BaseRowWrapper headerTitle="Header" footerTitle="Footer">
          <InfoBox content="A drop set follows the set before it without a rest." />
        </BaseRowWrapper>
      </Specimen>
      <Specimen name="sheet picker">
        <Button title={`${sets} sets`} onPress={() => setPicking(true)} />
        <SheetPicker
          title="Sets"
          isVisible={isPicking}
          values={[3, 4, 5]}
          value={sets}
          onValueChange={setSets}
          onClose={() => setPicking(false)}
        />
      </Specimen>
      <Specimen name="cards">
        <SelectCardButton
          icon="💪"
          title="Get stronger"
          subtitle="Heavy sets, long rests"
          value={isOn ? 1 : 0}
          selected={isOn}
          onPress={toggle}
        />
        <WorkoutTypePicker animated selected={type} onSelect={setType} />
      </Specimen>
    </>
  )
}

export const pickersSection: GallerySection = { title: 'Pickers', Content }
