/*
 * Lists packages with the text of their licences, from a generated JSON file. The entries are
 * prepared once, when the module loads, but the line breaks of a text are mended only when its row
 * is rendered.
 */
import { StyleSheet, View } from 'react-native'
import { isIOS } from '#/platform/flags'
import { HeaderBackdrop, ScreenFlatList, Spacing, Text } from '#/ui'
import { typewriter } from '#/ui/text/typewriter'
// Written by `npm run licenses`.
import licenses from './licenses.json'

const packages = Object.entries<{ licenses?: string; license?: string }>(licenses).flatMap(
  ([id, { license }]) =>
    license ? { id, name: id.slice(0, id.lastIndexOf('@')).replaceAll('@', ''), license } : [],
)

/** The files break their lines for a wider page than a phone's. */
const unwrapped = (text: string) => text.replace(/^(.{50,})\n(?=[A-Za-z"])/gm, '$1 ')

/**
 * `unwrapped` joins two lines only if the first has at least 50 characters and the next starts
 * with a letter or a double quote, so blank lines, short headings and indented or numbered lines
 * keep their breaks.
 */
export default function LicensesScreen() {
  return (
    <>
      {isIOS && <HeaderBackdrop />}
      <ScreenFlatList
        tabIndex={0}
        data={packages}
        keyExtractor={({ id }) => id}
        renderItem={({ item }) => (
          <View style={styles.entry}>
            <Text variant="callout" weight="bold" size={13} style={styles.english}>
              {item.name}
            </Text>
            <Text size={12} style={[typewriter, styles.english]}>
              {unwrapped(item.license)}
            </Text>
          </View>
        )}
      />
    </>
  )
}

const styles = StyleSheet.create({
  entry: { gap: 5, paddingTop: Spacing.Large, paddingHorizontal: Spacing.Horizontal },
  english: { textAlign: 'auto' },
})
