/*
 * Opens each kind of sheet from a button and logs what was chosen. The notes, post and metric
 * sheets stay mounted and are opened through refs, whereas the contact list is mounted only while
 * a flag is true. The question is a `ThemedActionSheet` call, and the routes that delete something
 * lead to a second such call for confirmation.
 */
import { useRef, useState } from 'react'
import { StyleSheet } from 'react-native'
import { ThemedActionSheet } from '#/services/feedback/actionSheet'
import { Button } from '../buttons/Button'
import { Row } from '../components/rows/Row'
import { BottomActionSheet } from '../components/sheets/BottomActionSheet'
import { BottomPickerSheet } from '../components/sheets/BottomPickerSheet'
import { BottomSheet, type SheetHandle } from '../components/sheets/BottomSheet'
import { BottomSheetList } from '../components/sheets/BottomSheetList'
import { BottomSheetFlatList } from '../components/sheets/BottomSheetScrollView'
import { icons } from '../icons/icons'
import { Spacing } from '../layout/spacing'
import { Text } from '../text/Text'
import type { GallerySection } from './section'
import { useLog } from './useLog'

export const sheetsSection: GallerySection = { title: 'Sheets', Content: Sheets }

const metrics = ['Weight', 'Repetitions', 'Time']
const contacts = Array.from({ length: 60 }, (_, index) => `Contact ${index + 1}`)

function Sheets() {
  // `log(text)` returns a handler instead of logging at once, so it can be passed straight to
  // `onPress`. `logged` is rendered above the buttons.
  const [log, logged] = useLog()
  const notes = useRef<SheetHandle>(null)
  const post = useRef<SheetHandle>(null)
  const picker = useRef<SheetHandle>(null)
  const [note, setNote] = useState('')
  // Set numbers, which also act as keys. Sets are only appended, each numbered one above the
  // current length, so [1] becomes [1, 2] and no number repeats.
  const [sets, setSets] = useState([1])
  const [isMultiselect, setMultiselect] = useState(false)
  const [chosen, setChosen] = useState(['Weight'])
  const [isListShown, setListShown] = useState(false)

  // Both indexes are positions in `options`: 0 is "Yes" and 1 is "No". Reordering the options
  // means changing the indexes too.
  const confirm = () =>
    ThemedActionSheet({
      title: 'Are you sure?',
      options: [{ title: 'Yes', onPress: log('deleted') }, { title: 'No' }],
      destructiveButtonIndex: 0,
      cancelButtonIndex: 1,
    })

  // "Delete" does not log anything itself; it goes on to `confirm`. The cancel option stands in
  // the middle here, at index 1, with "Archive" after it.
  const ask = () =>
    ThemedActionSheet({
      title: 'Push day',
      message: 'A deleted routine cannot be brought back.',
      options: [
        { title: 'Delete', onPress: confirm },
        { title: 'Cancel', onPress: log('cancelled') },
        { title: 'Archive', onPress: log('archived') },
      ],
      destructiveButtonIndex: 0,
      cancelButtonIndex: 1,
    })

  // Returns a handler for one of two buttons that share a single picker sheet. The mode is set
  // along with opening, so the same sheet serves both.
  const pick = (several: boolean) => () => {
    setMultiselect(several)
    picker.current?.open()
  }

  return (
    <>
      {logged}
      <Button title="Question" onPress={ask} />
      <Button title="Notes" onPress={() => notes.current?.open()} />
      <Button title="Post" onPress={() => post.current?.open()} />
      <Button title="One metric" onPress={pick(false)} />
      <Button title="Several metrics" onPress={pick(true)} />
      <Button title="Contacts" onPress={() => setListShown(true)} />

      <BottomSheet
        ref={notes}
        isScrollView
        headerOptions={{
          title: 'Bench press',
          subtitle: 'Barbell',
          onSubmit: () => notes.current?.close(),
        }}
      >
        <Row.Input title="Note" value={note} onChangeText={setNote} />
        <Row.Button title="Add set" onPress={() => setSets([...sets, sets.length + 1])} />
        <Row.Button title="More" onPress={ask} />
        {sets.map((set) => (
          <Text key={set} style={styles.line}>
            Set {set}
          </Text>
        ))}
      </BottomSheet>
      <BottomActionSheet
        ref={post}
        headerOptions={{ title: 'Your post' }}
        buttons={[
          { title: 'Share', label: 'With your coach', icon: icons.share, onPress: log('shared') },
          { title: 'Remove', icon: icons.trash, onPress: confirm },
        ]}
      />
      <BottomPickerSheet
        ref={picker}
        isMultiselect={isMultiselect}
        headerOptions={{ title: 'Metrics' }}
        buttons={metrics.map((title) => ({
          title,
          checked: chosen.includes(title),
          // `wasChecked` is the state before the press. With several allowed, pressing "Time"
          // turns ['Weight'] into ['Weight', 'Time'], and pressing "Weight" then leaves ['Time'].
          // With one allowed, `others` is empty, so a new choice replaces the old one and pressing
          // the checked entry leaves none.
          onPress(wasChecked) {
            log(title)()
            const others = isMultiselect ? chosen.filter((other) => other !== title) : []
            setChosen(wasChecked ? others : [...others, title])
          },
        }))}
      />
      {isListShown && (
        <BottomSheetList
          aria-label="Contacts"
          snapPoints={['50%']}
          enableDynamicSizing
          onClose={() => setListShown(false)}
        >
          <BottomSheetFlatList
            data={contacts}
            renderItem={({ item }) => <Text style={styles.line}>{item}</Text>}
          />
        </BottomSheetList>
      )}
    </>
  )
}

const styles = StyleSheet.create({
  line: { paddingVertical: 12, paddingHorizontal: Spacing.Large },
})
