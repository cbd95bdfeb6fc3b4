/*
 * Makes one callable component out of the separate row components, so that a screen needs a single
 * import and writes `Row.Switch` or `Row.Item`. `Object.assign` adds the members to the `FlexRow`
 * function itself, which therefore still renders when used as plain `Row`.
 */
import type { ComponentProps } from 'react'
import { View } from 'react-native'
import { SectionHeader } from '../../navHeaders/SectionHeader'
import { CheckboxRow } from './CheckboxRow'
import { DatePickerRow } from './DatePickerRow'
import { Group } from './Group'
import { InputRow } from './InputRow'
import { ItemRow } from './ItemRow'
import { MenuItemRow } from './MenuItemRow'
import { NavigationRow } from './NavigationRow'
import { SegmentedRow } from './SegmentedRow'
import { SheetPickerRow } from './SheetPickerRow'
import { SliderRow } from './SliderRow'
import { SwitchRow } from './SwitchRow'

function FlexRow({ style, ...rest }: ComponentProps<typeof View>) {
  // The caller's style stands last, so it adds to the row direction and may even override it.
  return <View {...rest} style={[{ flexDirection: 'row' }, style]} />
}

/** By itself it lays its children side by side; its members are the rows of settings and forms. */
export const Row = Object.assign(FlexRow, {
  Group,
  Button: NavigationRow,
  Slider: SliderRow,
  Input: InputRow,
  Checkbox: CheckboxRow,
  Switch: SwitchRow,
  DatePicker: DatePickerRow,
  Segmented: SegmentedRow,
  MenuItem: MenuItemRow,
  SheetPicker: SheetPickerRow,
  Section: SectionHeader,
  Item: ItemRow,
})
