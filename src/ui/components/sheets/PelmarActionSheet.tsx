/*
 * Shows the questions of `actionSheetStore` one after another. Closing marks the store as leaving,
 * and when the slide has ended `showNext` moves the waiting question up. An ordinary or
 * destructive option runs as soon as the slide begins; the cancel option runs after `showNext`,
 * when the sheet is gone.
 */
import { useRef, useState } from 'react'
import { View } from 'react-native'
import { useStore } from 'zustand'
import { type ActionSheetOptions, actionSheetStore } from '#/services/feedback/actionSheet'
import { Button } from '../../buttons/Button'
import { Spacing } from '../../layout/spacing'
import { WHITE } from '../../theme/colors'
import { createStyleSheet, useStyles } from '../../theme/styleSheets'
import { BottomSheetBase, type SheetControls } from './BottomSheetBase'

/** Draws what `ThemedActionSheet` asks. To be mounted once. */
export function PelmarActionSheet() {
  const shown = useStore(actionSheetStore, (state) => state.shown)
  // A question that has waited rises in a sheet of its own.
  const [turn, setTurn] = useState(0)

  function showNext() {
    // `true` replaces the whole state, so `next` and `isLeaving` are dropped with the old
    // question. A merge would keep both, and the same question would come again.
    actionSheetStore.setState(({ next }) => ({ shown: next }), true)
    setTurn(turn + 1)
  }

  // The new key mounts a new `Question`. With the old one, the sheet's phase would still be
  // `closed` and the next question would stay unseen.
  return shown ? <Question key={turn} {...shown} onGone={showNext} /> : null
}

function Question(props: ActionSheetOptions & { onGone: () => void }) {
  // An index of -1 finds no option, so without the two indexes all options are ordinary.
  const { title, message, options, cancelButtonIndex = -1, destructiveButtonIndex = -1 } = props
  const styles = useStyles(themed)
  const controls = useRef<SheetControls>(null)
  // It gets no button of its own: its `onPress` goes to `onCancel`, which runs when the sheet is
  // closed without an answer, as by the backdrop or the grabber.
  const cancel = options[cancelButtonIndex]
  const destructive = options[destructiveButtonIndex]
  const ordinary = options.filter((option) => option !== cancel && option !== destructive)

  // An option may do nothing, but it is an answer.
  const choose = (action = () => {}) => controls.current?.closeWith(action)

  return (
    <BottomSheetBase
      ref={controls}
      testID="action-sheet"
      topNativeView
      isScrollView
      headerOptions={{ title, subtitle: message, shadowVisible: false }}
      onClosing={() => actionSheetStore.setState({ isLeaving: true })}
      onClose={props.onGone}
      onCancel={cancel?.onPress}
    >
      <View style={styles.buttons}>
        {ordinary.map((option) => (
          <Button
            key={option.title}
            title={option.title}
            variant="outline"
            color="gray1"
            textStyle={styles.ordinary}
            onPress={() => choose(option.onPress)}
          />
        ))}
        {destructive && destructive !== cancel && (
          <Button
            title={destructive.title}
            color="red"
            textStyle={styles.destructive}
            onPress={() => choose(destructive.onPress)}
          />
        )}
      </View>
    </BottomSheetBase>
  )
}

const themed = createStyleSheet((colors) => ({
  buttons: { gap: 10, paddingTop: Spacing.Base, paddingHorizontal: 16 },
  ordinary: { color: colors.Font },
  destructive: { color: WHITE },
}))
