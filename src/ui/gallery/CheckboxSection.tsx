/*
 * Shows MagicCheckbox twice over: as a row of sets that can be ticked, with their state held in
 * Sets, and as fixed samples.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { MagicCheckbox } from '../checkbox/MagicCheckbox'
import { Spacing } from '../layout/spacing'
import { type GallerySection, Specimen } from './section'

function Sets() {
  // Object keys are strings, so the sequence 1 finds the entry "1" and starts ticked. Sequences
  // without an entry read as undefined and fall back to false. The updater copies the other
  // entries, so a press changes one box alone.
  const [done, setDone] = useState<Record<string, boolean>>({ 1: true })
  return ['W', 1, 2, '3A'].map((sequence) => (
    <MagicCheckbox
      key={sequence}
      sequence={sequence}
      isChecked={done[sequence] ?? false}
      onPress={(isChecked) => setDone((others) => ({ ...others, [sequence]: isChecked }))}
    />
  ))
}

export const checkboxSection: GallerySection = {
  title: 'Checkbox',
  Content: () => (
    <>
      <Specimen name="sets">
        <View style={styles.row}>
          <Sets />
        </View>
      </Specimen>
      <Specimen name="disabled">
        <View style={styles.row}>
          <MagicCheckbox isChecked={false} sequence={1} disabled />
          <MagicCheckbox isChecked sequence={2} disabled />
          <MagicCheckbox isChecked />
        </View>
      </Specimen>
    </>
  ),
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: Spacing.Large },
})
