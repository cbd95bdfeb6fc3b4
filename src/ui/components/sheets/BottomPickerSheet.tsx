/*
 * Shows check rows and an optional footer in a sheet drawn from its handle's `open` until the
 * slide has ended. A press hands the new value to the row's own `onPress`.
 */
import type { ReactNode, Ref } from 'react'
import { CheckboxRow, type CheckboxRowProps } from '../rows/CheckboxRow'
import { BottomSheetBase, type BottomSheetBaseProps } from './BottomSheetBase'
import { type SheetHandle, useSheetHandle } from './useSheetHandle'

interface Props extends Omit<BottomSheetBaseProps, 'ref' | 'children'> {
  ref?: Ref<SheetHandle>
  buttons: readonly CheckboxRowProps[]
  /** The sheet stays open after a press. */
  isMultiselect?: boolean
  footer?: ReactNode
}

/** A sheet of check rows, whose marks its owner keeps. */
export function BottomPickerSheet(props: Props) {
  const { ref, buttons, isMultiselect, footer, onClose, ...rest } = props
  const { isShown, sheet, remove } = useSheetHandle(ref, onClose)
  if (!isShown) return null
  // `closeWith` drops a second press during the slide. The row's `onPress` comes wrapped in a
  // function, so even a row without one counts as an answer and `onCancel` stays silent.
  const choose = (action: () => void) =>
    isMultiselect ? action() : sheet.current?.closeWith(action)
  return (
    <BottomSheetBase isScrollView {...rest} ref={sheet} onClose={remove}>
      {buttons.map((button) => (
        <CheckboxRow
          key={button.title}
          {...button}
          onPress={(checked) => choose(() => button.onPress?.(checked))}
        />
      ))}
      {footer}
    </BottomSheetBase>
  )
}
