/*
 * Joins a navigation row to a bottom sheet of checkbox entries. A press on the row opens the sheet
 * through its ref; `entryOf` gives each entry its mark and its handler, which calls `onSelect`.
 * The choice itself lives with the caller and returns as `value`, for a single one or a list
 * alike.
 */
import { type ReactNode, useRef } from 'react'
import { toggled } from '#/utils/lists'
import { BottomPickerSheet } from '../sheets/BottomPickerSheet'
import type { SheetHandle } from '../sheets/BottomSheet'
import type { SheetHeaderOptions } from '../sheets/SheetHeader'
import type { CheckboxRowProps } from './CheckboxRow'
import { NavigationRow, type NavigationRowProps } from './NavigationRow'

export interface PickerItem<Value> extends Omit<CheckboxRowProps, 'checked' | 'onPress'> {
  title: string
  value: Value
}

/**
 * `isMultiselect` decides whether `value` and `onSelect` deal in one value or a list. The two must
 * change together, which the union enforces.
 */
type Choice<Value> =
  | { isMultiselect?: false; value?: Value; onSelect: (value: Value) => void }
  | { isMultiselect: true; value?: readonly Value[]; onSelect: (values: Value[]) => void }

interface Props<Value> extends Omit<NavigationRowProps, 'value' | 'onPress'> {
  items: readonly PickerItem<Value>[]
  /** Before the sheet opens. */
  onOpen?: () => void
  /** Stands in the row instead of the value; a list is shown only through it. */
  displayValue?: string
  /** Stands under the entries. */
  footerComponent?: ReactNode
  headerOptions?: SheetHeaderOptions
}

/** Shows a choice, and opens the sheet in which it is made. */
export function SheetPickerRow<Value>(props: Props<Value> & Choice<NoInfer<Value>>) {
  const { items, value, isMultiselect, onSelect, onOpen, displayValue, ...others } = props
  const { footerComponent, headerOptions, ...row } = others
  const sheet = useRef<SheetHandle>(null)
  // Lists, objects and booleans have no text of their own here, so the row shows them only by
  // `displayValue`. A 0 passes, as the type is tested and not the truth.
  const plainValue = typeof value === 'string' || typeof value === 'number' ? value : undefined

  function open() {
    onOpen?.()
    sheet.current?.open()
  }

  return (
    <>
      <NavigationRow {...row} hideArrow value={displayValue ?? plainValue} onPress={open} />
      <BottomPickerSheet
        ref={sheet}
        isMultiselect={isMultiselect}
        headerOptions={{ title: row.title, ...headerOptions }}
        footer={footerComponent}
        buttons={items.map(({ value, ...item }) => ({ ...item, ...entryOf(value, props) }))}
      />
    </>
  )
}

SheetPickerRow.displayName = 'Row.SheetPicker'

/**
 * Takes the whole props, because `isMultiselect` narrows the type of `onSelect` only while both
 * sit in one object. A single choice is compared by identity: an object must be the same one as in
 * `items`.
 */
function entryOf<Value>(value: Value, choice: Choice<Value>) {
  if (!choice.isMultiselect) {
    return { checked: choice.value === value, onPress: () => choice.onSelect(value) }
  }
  // A press hands over the complete new list, computed from the one last rendered.
  const chosen = choice.value ?? []
  return { checked: chosen.includes(value), onPress: () => choice.onSelect(toggled(chosen, value)) }
}
