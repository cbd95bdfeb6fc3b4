/*
 * Offers the values in a sheet, each with a label made here. On the wheel `onValueChange` follows
 * every turn and the sheet stays open. In the list a press hands the call to `closeWith`, so that
 * choosing and closing are one step.
 */
import { useRef } from 'react'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import { useLocalize } from '#/localization/LocalizationContext'
import { isIOS } from '#/platform/flags'
import { CheckboxRow } from '../rows/CheckboxRow'
import { BottomSheetBase, type SheetControls } from '../sheets/BottomSheetBase'
import { Wheel } from './Wheel'

interface Props<Value> {
  isVisible: boolean
  title?: string
  values: readonly Value[]
  value?: Value
  onValueChange: (value: Value) => void
  onClose?: () => void
  /** The values are keys of the dictionaries. */
  translate?: boolean
  showFunction?: (value: Value) => string
  /** Of the wheel. */
  style?: StyleProp<ViewStyle>
}

/** One of a few values: on iOS on a wheel, elsewhere in a list that closes with the choice. */
export function SheetPicker<Value extends string | number>(props: Props<Value>) {
  const { title = '', value, onValueChange, showFunction, style } = props
  const { t } = useLocalize()
  const sheet = useRef<SheetControls>(null)
  // Stands after the hooks, which have to run in the same order on every render.
  if (!props.isVisible) return null

  const textOf = (one: Value) => String(props.translate ? t(one as Parameters<typeof t>[0]) : one)
  // `showFunction` wins over `translate`; with neither, the value itself is the label, 5 as "5".
  const items = props.values.map((one) => ({ value: one, label: (showFunction ?? textOf)(one) }))

  // The wheel is turned by the same vertical drag that scrolls or moves a sheet, so with it both
  // are switched off. In the list the values serve as React keys, so none may occur twice.
  return (
    <BottomSheetBase
      ref={sheet}
      headerOptions={{ title }}
      isScrollView={!isIOS}
      enableContentPanningGesture={!isIOS}
      onClose={props.onClose}
    >
      {isIOS ? (
        <View style={{ flexDirection: 'row' }}>
          <Wheel {...{ items, value, style }} aria-label={title} onChange={onValueChange} />
        </View>
      ) : (
        items.map((item) => (
          <CheckboxRow
            key={item.value}
            title={item.label}
            checked={item.value === value}
            onPress={() => sheet.current?.closeWith(() => onValueChange(item.value))}
          />
        ))
      )}
    </BottomSheetBase>
  )
}
