/*
 * Splits one list of keywords into a competition list and a category list, by ticking them in
 * bottom sheets. The full list and both parts are stored records under their own names, and the
 * two parts share one hook and one component. The category can also be filled in one go with
 * whatever the competition list leaves over.
 */
import { useRef } from 'react'
import { StyleSheet } from 'react-native'
import { useStoredRecord } from '#/services/storage/useStored'
import { Button, LinkButton, ScreenScrollView, Spacing } from '#/ui'
import { Row } from '#/ui/components/rows/Row'
import { BottomPickerSheet } from '#/ui/components/sheets/BottomPickerSheet'
import type { SheetHandle } from '#/ui/components/sheets/BottomSheet'
import { distinct } from '#/utils/lists'
import { copy } from '../copy'
import { toggleKey, without } from './keywords'

/**
 * Bundles what one part needs, so the screen can spread it into KeyList. The ref is created here
 * because the button that opens the sheet sits in the screen, while the sheet itself is rendered
 * by KeyList.
 */
function useKeyList(title: string, storedAs: string) {
  // The default covers a record that has no value yet.
  const [keys = [], setKeys] = useStoredRecord<string[]>(storedAs)
  return { title, keys, setKeys, sheet: useRef<SheetHandle>(null) }
}

export default function ASOKeyToolSplitterScreen() {
  const [all = [], setAll] = useStoredRecord<string[]>('key_splitter_all')
  const competition = useKeyList('Competition', 'key_splitter_competition')
  // The button below replaces this list rather than adding to it: with a, b, c in full and b as
  // competition, the category becomes a, c whatever was ticked before.
  const category = useKeyList('Category', 'key_splitter_category')

  return (
    <ScreenScrollView>
      <Row.Group>
        <Row.Input
          placeholder="Wklej klucze podzielone przecinkiem"
          autoCapitalize="none"
          autoCorrect={false}
          value={all.join(',')}
          onChangeText={(text) => setAll(text.split(','))}
        />
        <Row.Button
          title="Wybierz klucze konkurencji"
          onPress={() => competition.sheet.current?.open()}
        />
        <Row.Button
          title="Wybierz klucze kategorii"
          onPress={() => category.sheet.current?.open()}
        />
      </Row.Group>
      <Button
        title="Apply rest keys to category"
        style={styles.button}
        onPress={() => category.setKeys(without(all, competition.keys))}
      />
      <KeyList {...competition} all={all} />
      <KeyList {...category} all={all} />
    </ScreenScrollView>
  )
}

function KeyList(props: ReturnType<typeof useKeyList> & { all: string[] }) {
  const { title, keys, setKeys, sheet, all } = props
  const joined = keys.join(',')
  return (
    <>
      <Row.Group largeTitle={title}>
        <Row.Input multiline readOnly value={joined} />
      </Row.Group>
      <LinkButton title="Copy" containerStyle={styles.link} onPress={() => copy(joined)} />
      <BottomPickerSheet
        ref={sheet}
        isMultiselect
        headerOptions={{ title }}
        buttons={distinct(all).map((key) => ({
          title: key,
          checked: keys.includes(key),
          // Ticking a key sorts the whole list again, and unticking removes its repeats too. The
          // buttons come from distinct keys, so a keyword pasted twice gets one row.
          onPress: () => setKeys(toggleKey(keys, key)),
        }))}
      />
    </>
  )
}

const styles = StyleSheet.create({
  button: { margin: Spacing.Horizontal },
  link: { alignSelf: 'center' },
})
