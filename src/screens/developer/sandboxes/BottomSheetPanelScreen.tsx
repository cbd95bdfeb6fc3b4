import { InputPanel } from '#/features/pickers/keyboardLess/InputPanel'
import { ScreenScrollView } from '#/ui'

export default function BottomSheetPanelScreen() {
  return (
    <ScreenScrollView>
      <InputPanel />
    </ScreenScrollView>
  )
}
