/*
 * Lays the given sections out on a scrolling page, below three rows of choices for the palette,
 * the app style and the section. The address is read for the first selection only; after that the
 * choice lives in component state. Palette names go to storage and the app style to the theme
 * context, so those two choices reach beyond this page.
 */
import { useEffect, useState } from 'react'
import { Pressable, ScrollView, StyleSheet, View } from 'react-native'
import { app } from '#/platform/app'
import { MMKVKeys } from '#/services/storage/settings'
import { useStoredText } from '#/services/storage/useStored'
import { Spacing } from '../layout/spacing'
import { Text } from '../text/Text'
import { Themes } from '../theme/palettes'
import { type AppStyle, useTheme } from '../theme/ThemeContext'
import type { GallerySection } from './section'

/**
 * All pieces of the kit on one page, for development and for the browser tests. The address names
 * the section: "/gallery?section=Text".
 */
export function Gallery({ sections }: { sections: GallerySection[] }) {
  const { colors, setAppStyle } = useTheme()
  // Where there is no location, as on a phone, search is undefined, the parameters are empty and
  // get returns null.
  const wanted = new URLSearchParams(globalThis.location?.search).get('section')
  const [selected, select] = useState(wanted)
  // The empty dependency list hides the launch screen once, after the first render has been
  // committed.
  useEffect(() => {
    app.hideLaunchScreen({ fade: false })
  }, [])
  // Null or an empty string shows all sections. A title that matches none, compared with exact
  // case, leaves just the choices on the page.
  const shown = selected ? sections.filter(({ title }) => title === selected) : sections
  return (
    <ScrollView
      style={{ backgroundColor: colors.Background }}
      contentContainerStyle={styles.page}
      testID="gallery"
    >
      <Choices options={Object.keys(Themes)} onChoose={usePalette()} />
      <Choices options={['v1', 'v2']} onChoose={(style) => setAppStyle(style as AppStyle)} />
      <Choices options={sections.map(({ title }) => title)} onChoose={select} />
      {shown.map(({ title, Content }) => (
        <View key={title} style={styles.section}>
          <Text variant="title2">{title}</Text>
          <Content />
        </View>
      ))}
    </ScrollView>
  )
}

/**
 * A hook that Gallery calls inside its JSX. It has to stay unconditional there, because it calls
 * useStoredText twice on each render.
 */
function usePalette() {
  const [, setDark] = useStoredText(MMKVKeys.THEME.DARK)
  const [, setLight] = useStoredText(MMKVKeys.THEME.LIGHT)
  // Writes the same name under both keys, so the choice doesn't depend on whether the dark or the
  // light setting is in use.
  return (name: string) => {
    setDark(name)
    setLight(name)
  }
}

function Choices(props: { options: string[]; onChoose: (option: string) => void }) {
  return (
    <View style={styles.choices}>
      {props.options.map((option) => (
        <Pressable key={option} role="button" onPress={() => props.onChoose(option)}>
          <Text variant="footnote" color="primary">
            {option}
          </Text>
        </Pressable>
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  page: { padding: Spacing.Horizontal, gap: Spacing.Large },
  section: { gap: Spacing.Base },
  choices: { flexDirection: 'row', flexWrap: 'wrap', gap: Spacing.Large },
})
