import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { MagicCheckbox } from '../checkbox/MagicCheckbox'
import { Spacing } from '../layout/spacing'
import { type GallerySection, Specimen } from './section'

function Sets() {
  const [done, setDone] = useState<Record<string, boolean>>({ 1: true })
  return ['W', 1, 2, '3A'].map((sequence) => (
    <MagicCheckbox
      key={sequence}
      sequence={sequence}
      isChecked={done[sequence] ?? false}
      onPress={(isChecked) => setDone((others) => ({ ...others, [sequence]: isChecked }))}
      style={styles.cell}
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
          <MagicCheckbox isChecked={false} sequence={1} disabled style={styles.cell} />
          <MagicCheckbox isChecked sequence={2} disabled style={styles.cell} />
          <MagicCheckbox isChecked style={styles.cell} />
        </View>
      </Specimen>
    </>
  ),
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: Spacing.Large },
  cell: { height: 34, justifyContent: 'center' },
})
