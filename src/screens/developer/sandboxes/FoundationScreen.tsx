import { type ComponentType, Fragment, useState } from 'react'
import { View } from 'react-native'
import {
  type IconSpec,
  icons,
  NavigationThemeProvider,
  Row,
  ScreenScrollView,
  Spacing,
  useTheme,
} from '../kit'

interface Variant {
  title: string
  largeTitle?: string
  footerTitle?: string
  label?: string
  icon?: IconSpec
}

const FILLER =
  'lorem ipsum dolor sit amet consectetur adipiscing elit sed do eiusmod tempor incididunt ut labore et dolore magna aliqua'
const icon = icons.sliders

const VARIANTS: Variant[] = [
  { title: 'Basic' },
  { title: 'with large title', largeTitle: 'Large Title' },
  { title: 'with label', label: FILLER },
  { title: 'with icon', icon },
  { title: 'with icon and label', icon, label: FILLER },
  { title: 'with footer', footerTitle: FILLER },
  {
    title: 'with all options',
    icon,
    label: FILLER,
    footerTitle: FILLER,
    largeTitle: 'All Options',
  },
]

function NavigationSample(variant: Variant) {
  return <Row.Button {...variant} onPress={() => {}} />
}

function CheckboxSample(variant: Variant) {
  const [isChecked, setChecked] = useState(true)
  return <Row.Checkbox {...variant} checked={isChecked} onPress={() => setChecked(!isChecked)} />
}

function SwitchSample(variant: Variant) {
  const [isOn, setOn] = useState(true)
  return <Row.Switch {...variant} value={isOn} onChange={setOn} />
}

// Fields and sliders have room for neither an icon nor a label.
function InputSample({ icon: _icon, label: _label, ...variant }: Variant) {
  return <Row.Input {...variant} placeholder={variant.title} />
}

function SliderSample({ icon: _icon, label: _label, ...variant }: Variant) {
  const [value, setValue] = useState(50)
  return (
    <Row.Slider
      {...variant}
      minimumValue={0}
      maximumValue={100}
      step={1}
      value={value}
      onValueChange={setValue}
    />
  )
}
// A group asks its children's types how to lay them out.
SliderSample.hasTitleAbove = Row.Slider.hasTitleAbove

const KINDS: Record<string, ComponentType<Variant>> = {
  'Navigation Row Group': NavigationSample,
  'Checkbox Row Group': CheckboxSample,
  'Switch Row Group': SwitchSample,
  'Input Row Group': InputSample,
  'Slider Row Group': SliderSample,
}

export default function FoundationScreen() {
  const { colors } = useTheme()
  const secondary = { marginVertical: Spacing.Large, backgroundColor: colors.BackgroundSecondary }
  return (
    <ScreenScrollView>
      {Object.entries(KINDS).map(([title, Sample]) => {
        const rows = VARIANTS.map((variant) => <Sample key={variant.title} {...variant} />)
        const group = <Row.Group largeTitle={title}>{rows}</Row.Group>
        return (
          <Fragment key={title}>
            {rows}
            {group}
            <NavigationThemeProvider themeType="secondary">
              <View style={secondary}>{group}</View>
            </NavigationThemeProvider>
          </Fragment>
        )
      })}
    </ScreenScrollView>
  )
}
