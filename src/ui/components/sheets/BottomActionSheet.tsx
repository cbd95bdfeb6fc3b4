/*
 * Shows navigation rows in a sheet that draws nothing until its handle's `open` is called. A
 * pressed row goes through `closeWith`, so the sheet has begun to close before the row's own
 * `onPress` runs, and a second press during the slide does nothing.
 */
import type { Ref } from 'react'
import { NavigationRow, type NavigationRowProps } from '../rows/NavigationRow'
import { BottomSheetBase, type BottomSheetBaseProps } from './BottomSheetBase'
import { type SheetHandle, useSheetHandle } from './useSheetHandle'

interface Props extends Omit<BottomSheetBaseProps, 'ref' | 'children'> {
  ref?: Ref<SheetHandle>
  buttons: readonly NavigationRowProps[]
}

/** A sheet of actions: a press closes it and runs the action at once. */
export function BottomActionSheet({ ref, buttons, onClose, ...rest }: Props) {
  const { isShown, sheet, remove } = useSheetHandle(ref, onClose)
  if (!isShown) return null
  return (
    <BottomSheetBase isScrollView {...rest} ref={sheet} onClose={remove}>
      {buttons.map((button) => (
        <NavigationRow
          key={button.title}
          variant="primary"
          {...button}
          onPress={() => sheet.current?.closeWith(button.onPress)}
        />
      ))}
    </BottomSheetBase>
  )
}
