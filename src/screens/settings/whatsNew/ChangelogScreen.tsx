/*
 * Lists the app's releases, each with its version number and the titles and descriptions of its
 * features. The whole changelog is one translated object, which releasesOf turns into the rows of
 * the list. On iOS the screen has no close button and no padding at the top; elsewhere it brings
 * both itself.
 */
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useLocalize } from '#/localization/LocalizationContext'
import { isIOS } from '#/platform/flags'
import { ModalCloseButton, ScreenDivider, ScreenFlatList, Spacing, Text } from '#/ui'
import { typewriter } from '#/ui/text/typewriter'
import { oncePerObject } from '#/utils/oncePerObject'
import { releasesOf } from './releases'

/**
 * Wrapped once for the module, not inside the component, so that what the wrapper remembers
 * outlasts a render and the closing of the screen.
 */
const releasesIn = oncePerObject(releasesOf)

export default function ChangelogScreen() {
  const { t } = useLocalize()
  const { top, bottom } = useSafeAreaInsets()
  // Version numbers can serve as keys because they are built from the object's own major and minor
  // keys, which can't repeat. Within a release, a feature is told apart by its title and
  // description together, so two features may share a title but not both texts.
  return (
    <ScreenFlatList
      data={releasesIn(t('whats_new.changelog'))}
      keyExtractor={({ versionNumber }) => versionNumber}
      contentContainerStyle={{ paddingTop: isIOS ? 0 : top, paddingBottom: bottom }}
      ListHeaderComponent={
        <View>
          <Text role="heading" variant="largeTitle" weight="600" style={[typewriter, styles.title]}>
            {t('whats_new.changelog_title')}
          </Text>
          {!isIOS && <ModalCloseButton style={styles.close} />}
          <ScreenDivider />
        </View>
      }
      ItemSeparatorComponent={ScreenDivider}
      renderItem={({ item: { versionNumber, features } }) => (
        <View style={styles.release}>
          <Text size={22} weight="bold" style={typewriter}>
            {versionNumber}
          </Text>
          {features.map(({ title, description }) => (
            <View key={`${title} ${description}`}>
              <Text size={16} weight="bold" style={typewriter}>
                {title}
              </Text>
              <Text size={14} style={typewriter}>
                {description}
              </Text>
            </View>
          ))}
        </View>
      )}
    />
  )
}

const styles = StyleSheet.create({
  title: { margin: Spacing.Horizontal, marginEnd: 60 },
  close: { marginEnd: 0 },
  release: { gap: 12, padding: Spacing.Horizontal },
})
