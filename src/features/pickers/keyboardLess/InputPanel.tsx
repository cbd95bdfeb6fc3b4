/*
 * Lays out three keyboard-less fields beside three plain text inputs, then repeats them inside a
 * sheet, so that the handover between wheel sheets, the system's keyboard and a surrounding sheet
 * can be tried. The modal's height doubles as its open flag: null leaves it unmounted, '50%' opens
 * it, and opening one of its fields raises it to '90%'. Its onClosing closes the wheel sheets that
 * are still up, and its onClose sets the height back to null.
 */
import { useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { ModalCloseButtonBase, Spacing } from '#/ui'
import { Row } from '#/ui/components/rows/Row'
import { BottomSheetList } from '#/ui/components/sheets/BottomSheetList'
import { BottomSheetScrollView } from '#/ui/components/sheets/BottomSheetScrollView'
import { SheetHeader } from '#/ui/components/sheets/SheetHeader'
import type { SheetControls } from '#/ui/components/sheets/useSheetMotion'
import { KeyboardLessInput } from './KeyboardLessInput'
import { useActiveInput } from './KeyboardLessInputProvider'

const NUMBERS = [1, 2, 3]

/** For developers: keyboard-less fields beside text fields, on a screen and in a sheet. */
export function InputPanel() {
  // Undefined outside a KeyboardLessInputProvider, hence the optional call in onClosing.
  const register = useActiveInput()
  // The close button goes through the sheet's own close, because setting the height to null would
  // unmount the sheet at once.
  const modal = useRef<SheetControls>(null)
  const [modalHeight, setModalHeight] = useState<'50%' | '90%' | null>(null)

  return (
    <>
      <Fields name="Sheet" />
      <Row.Group>
        {textFields('Input')}
        <Row.Button title="Present Modal" onPress={() => setModalHeight('50%')} />
      </Row.Group>
      {modalHeight && (
        <BottomSheetList
          ref={modal}
          aria-label="TEST"
          header={<SheetHeader title="TEST" />}
          snapPoints={[modalHeight]}
          onClosing={() => register?.closeOthers()}
          onClose={() => setModalHeight(null)}
        >
          <BottomSheetScrollView>
            <Fields name="In Modal Sheet" onWillOpen={() => setModalHeight('90%')} />
            <Row.Group>{textFields('In Modal Input')}</Row.Group>
          </BottomSheetScrollView>
          <ModalCloseButtonBase
            color="dark"
            noPadding
            style={styles.close}
            onPress={() => modal.current?.close()}
          />
        </BottomSheetList>
      )}
    </>
  )
}

/**
 * All three fields get the same onWillOpen, so whichever is opened makes the modal grow. On the
 * screen itself it is left out and nothing is resized.
 */
function Fields({ name, onWillOpen }: { name: string; onWillOpen?: () => void }) {
  return (
    <View style={styles.fields}>
      {NUMBERS.map((number) => (
        <KeyboardLessInput key={number} title={`${name} ${number}`} onWillOpen={onWillOpen} />
      ))}
    </View>
  )
}

/**
 * A plain function and not a component, so the inputs are handed to Row.Group directly, with no
 * component in between.
 */
const textFields = (name: string) =>
  NUMBERS.map((number) => <Row.Input key={number} placeholder={`${name} ${number}`} />)

const styles = StyleSheet.create({
  fields: { gap: Spacing.Base, padding: Spacing.Horizontal },
  close: { position: 'absolute', top: -55, end: 13 },
})
