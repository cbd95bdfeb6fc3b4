/*
 * Offers a button for each kind of toast and dialog, so that they can be opened by hand or by a
 * test. Both groups are plain records from a title to an action, which Choices turns into buttons.
 * Toasts are fire and forget, while Dialogs collects what was answered and prints the list below
 * its buttons.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import type { ToastOptions } from '#/services/feedback/toast'
import { Button } from '../buttons/Button'
import { Alert, AlertPrompt } from '../feedback/alerts/alert'
import { Toast } from '../feedback/toast/Toast'
import { Spacing } from '../layout/spacing'
import { Text } from '../text/Text'
import { type GallerySection, Specimen } from './section'

/**
 * The keys become the button titles. The samples differ in which options they leave out:
 * Unexpected has a type and no text, and Lasting turns autoHide off and carries an action that
 * raises a second toast when pressed.
 */
const toasts: Record<string, ToastOptions> = {
  Plain: { text: 'Copied to clipboard' },
  Success: { type: 'success', text: 'Workout saved', description: 'Bench press, squat and 3 more' },
  Info: { type: 'info', text: 'Anna sent you a plan' },
  Warning: { type: 'warning', text: 'You are offline', description: 'Sets are kept here.' },
  Unexpected: { type: 'error' },
  Lasting: {
    type: 'error',
    text: 'The workout could not be sent',
    description: 'It stays on this device until the connection is back.',
    autoHide: false,
    primaryAction: { label: 'Report', onPress: () => Toast.success({ text: 'Reported' }) },
  },
}

function Dialogs() {
  const [answers, setAnswers] = useState<string[]>([])
  // Appends through an updater, because a dialog may answer long after the render that opened it.
  // With a plain setAnswers([...answers, answer]), an older callback would drop the answers given
  // since.
  const note = (answer: string) => setAnswers((others) => [...others, answer])
  // Shared by the Discard, Choose and Password dialogs. The const assertion keeps the style as the
  // literal 'cancel' instead of widening it to string.
  const cancel = { text: 'Cancel', style: 'cancel' as const, onPress: () => note('cancelled') }
  const dialogs = {
    Discard: () =>
      Alert.alert('Discard workout?', 'The sets you have done so far will be lost.', [
        cancel,
        { text: 'Discard', style: 'destructive', onPress: () => note('discarded') },
      ]),
    Choose: () =>
      Alert.alert('Unfinished sets', 'Two sets are still open.', [
        { text: 'Complete the missing sets', onPress: () => note('completed') },
        { text: 'Remove them', onPress: () => note('removed') },
        cancel,
      ]),
    Notice: () => Alert.notImplemented(),
    Rename: () => AlertPrompt('Enter Folder Name', undefined, (text) => note(`named "${text}"`)),
    // Only cancelling leaves a trace here: "Go on" has no handler, so the typed password isn't
    // printed among the answers.
    Password: () =>
      AlertPrompt('Password', 'To delete your account', [cancel, { text: 'Go on' }], 'secure-text'),
    'Two at once': () => {
      // The second prompt is requested right after the first, without waiting for its answer. The
      // prefixes "first" and "second" in the printed list tell which prompt answered, and in which
      // order.
      AlertPrompt('First', undefined, (text) => note(`first "${text}"`))
      AlertPrompt('Second', undefined, (text) => note(`second "${text}"`))
    },
  }
  return (
    <>
      <Choices of={dialogs} />
      <Text testID="answers">{answers.join(', ')}</Text>
    </>
  )
}

/**
 * The title is also the React key, which is unique because an object can't hold the same key
 * twice.
 */
function Choices(props: { of: Record<string, () => void> }) {
  return (
    <View style={styles.row}>
      {Object.entries(props.of).map(([title, onPress]) => (
        <Button key={title} size="small" variant="outline" title={title} onPress={onPress} />
      ))}
    </View>
  )
}

export const feedbackSection: GallerySection = {
  title: 'Feedback',
  // Turns each toast into a function of its own, so Toast.show runs on the press and not while the
  // buttons are being built.
  Content: () => (
    <>
      <Specimen name="toasts">
        <Choices
          of={Object.fromEntries(
            Object.entries(toasts).map(([title, toast]) => [title, () => Toast.show(toast)]),
          )}
        />
      </Specimen>
      <Specimen name="dialogs">
        <Dialogs />
      </Specimen>
    </>
  ),
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: Spacing.Base },
})
