/*
 * Takes the keywords already in use and a second list to merge, and yields the ones from the
 * second list that are not yet in use. Both fields parse their text with readKeys into arrays held
 * here, and the output is derived from them on each render, so it needs no state of its own.
 * Nothing is stored beyond the life of the screen.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import type { ScreenProps } from '#/navigation/params/all'
import {
  Button,
  LinkButton,
  ScreenScrollView,
  Spacing,
  Text,
  ThemedIcon,
  ThemedTouchable,
} from '#/ui'
import { Row } from '#/ui/components/rows/Row'
import { copy } from '../copy'
import { readKeys, without } from './keywords'

export default function ASOKeyToolScreen({ navigation }: ScreenProps<'ASOKeyTool'>) {
  const [current, setCurrent] = useState<string[]>([])
  const [source, setSource] = useState<string[]>([])
  // Matching is exact, including case: source squat, row against current row leaves squat. The
  // result is shown one per line but copied with commas.
  const output = without(source, current)

  return (
    <ScreenScrollView>
      <Row.Group>
        <Row.Button
          title="Podział Kluczy"
          onPress={() => navigation.navigate('ASOKeyToolSplitter')}
        />
      </Row.Group>
      <KeysInput title="Aktualne klucze" separator={'\n'} keys={current} onChange={setCurrent} />
      <LinkButton title="Clear" containerStyle={styles.link} onPress={() => setCurrent([])} />
      <KeysInput title="Klucze do złączenia" separator="," keys={source} onChange={setSource} />
      <View style={styles.output}>
        <Text variant="title3">Output</Text>
        <Text selectable>{output.join('\n')}</Text>
        <Button
          title={`Copy output keys. Count: ${output.length}`}
          onPress={() => copy(output.join(','))}
        />
      </View>
    </ScreenScrollView>
  )
}

interface InputProps {
  title: string
  /**
   * Splits plain text only; text that readKeys recognises as CSV goes by its columns instead.
   */
  separator: '\n' | ','
  keys: string[]
  onChange(keys: string[]): void
}

/**
 * The field shows the parsed keys, not the raw text, so a pasted export turns into a
 * comma-separated list at once. Blank text is not passed to onChange, which is why emptying the
 * current keys goes through the Clear link.
 */
function KeysInput({ title, separator, keys, onChange }: InputProps) {
  const joined = keys.join(',')
  return (
    <View>
      <Row.Group largeTitle={title} footerTitle={`Keys Count: ${keys.length}`}>
        <Row.Input
          multiline
          autoCapitalize="none"
          autoCorrect={false}
          clearButtonMode="while-editing"
          style={styles.keys}
          value={joined}
          onChangeText={(text) => text.trim() && onChange(readKeys(text, separator))}
        />
      </Row.Group>
      <ThemedTouchable
        aria-label={`Copy ${title}`}
        style={styles.copy}
        onPress={() => copy(joined)}
      >
        <ThemedIcon type="MaterialCommunityIcons" name="content-copy" size={20} />
      </ThemedTouchable>
    </View>
  )
}

const styles = StyleSheet.create({
  keys: { fontSize: 13, fontWeight: '300' },
  copy: { position: 'absolute', top: Spacing.Base, end: Spacing.Horizontal, padding: 12 },
  link: { alignSelf: 'center' },
  output: { gap: Spacing.Base, padding: Spacing.Horizontal },
})
