/*
 * Presents the news of a release to the user, with a button to continue and a link to the full
 * changelog. The entries depend on the user's role, and their texts are looked up by feature
 * number. When the news counts as shown differs by platform: with the first focus outside iOS,
 * with the press of the button on iOS. Once the screen is removed, users who have logged a workout
 * are asked for a review.
 */
import { useFocusEffect } from '@react-navigation/native'
import { Fragment, useEffect } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useRole } from '#/auth/authStore'
import { PublicProfileSwitch } from '#/features/people/PublicProfileSwitch'
import { tryAskForReview } from '#/features/support/review'
import { useLocalize } from '#/localization/LocalizationContext'
import type { ScreenProps } from '#/navigation/params/all'
import { isIOS } from '#/platform/flags'
import { Consts } from '#/services/constants'
import { releaseEntries, setWhatsNewShown } from '#/state/whatsNew/whatsNew'
import { Button, LinkButton, readableWidth, Spacer, Spacing, Text, useTheme } from '#/ui'
import { useWorkoutLogStore } from '#/workout/history/historyStore'

export default function WhatsNewScreen({ navigation }: ScreenProps<'WhatsNew'>) {
  const { t } = useLocalize()
  const { top, bottom } = useSafeAreaInsets()
  // A feature number such as 4.1.5 is also the start of its translation key: 4.1.5_title is found
  // under major 4, minor 1, as 5_title. That is the key format releasesOf reads for the changelog,
  // so both screens share the same texts.
  const entries = releaseEntries(useRole())
  const insets = { paddingTop: isIOS ? 0 : top, paddingBottom: bottom + 10 }

  // The callback lives outside the component and so stays the same between renders. An inline
  // function would be a new one each time and would run the effect again after every render.
  useFocusEffect(countAsShown)
  // Listening for the removal covers the button as well as other ways back. Opening the changelog
  // on top doesn't remove this screen and so asks nothing. addListener returns its own unsubscribe
  // function, which the effect passes on as its cleanup.
  useEffect(() => navigation.addListener('beforeRemove', askForReview), [navigation])

  function leave() {
    // Marked before going back, as on iOS nothing else here does it. Elsewhere this repeats what
    // the focus has already done.
    setWhatsNewShown()
    navigation.goBack()
  }

  return (
    <View style={[styles.page, insets]}>
      <ScrollView tabIndex={0} contentContainerStyle={[readableWidth, styles.column]}>
        <Title />
        <View style={styles.entries}>
          {entries.map(({ icon, feature }) => (
            <View key={feature} style={styles.entry}>
              <Text aria-hidden size={26}>
                {icon}
              </Text>
              <View style={styles.texts}>
                <Text weight="bold">{t(`whats_new.changelog.${feature}_title`, NO_TEXT)}</Text>
                <Text variant="subhead" color="inactive">
                  {t(`whats_new.changelog.${feature}_description`, NO_TEXT)}
                </Text>
              </View>
            </View>
          ))}
        </View>
        {/* For the entry on being found. */}
        {entries.some(({ feature }) => feature === '4.1.5') && <PublicProfileSwitch />}
      </ScrollView>
      <View style={[readableWidth, styles.column, styles.footer]}>
        <Button testID="continue" title={t('common.button.continue')} onPress={leave} />
        <Spacer x={2} />
        <View style={styles.link}>
          <LinkButton
            title={t('whats_new.changelog_title')}
            onPress={() => navigation.navigate('Changelog')}
          />
        </View>
      </View>
    </View>
  )
}

/** The changelog is partly a list, whose keys have no type. */
const NO_TEXT = { defaultValue: '' }

/** On iOS the button is the only way out, and the sheet counts when that is pressed. */
function countAsShown() {
  if (!isIOS) setWhatsNewShown()
}

function askForReview() {
  // Someone without a single workout in the history is not asked.
  if (useWorkoutLogStore.getState().history.length === 0) return
  void tryAskForReview({ force: true, showAlertBefore: true })
}

function Title() {
  const { t } = useLocalize()
  const { colors } = useTheme()
  const { appName } = Consts
  // The translated title is cut at the app name so that the name can have its own colour. Each
  // piece after the first stands for one occurrence and is drawn with the name before it. If a
  // translation leaves the name out, rest is empty and first is the whole title.
  const [first, ...rest] = t('whats_new.title', { app_name: appName }).split(appName)
  return (
    <Text
      testID="whats-new-title"
      role="heading"
      variant="largeTitle"
      weight="bold"
      style={styles.title}
    >
      {first}
      {rest.map((piece) => (
        <Fragment key={piece}>
          <Text.Native style={{ color: colors.Primary }}>{appName}</Text.Native>
          {piece}
        </Fragment>
      ))}
    </Text>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  column: { paddingHorizontal: 24 },
  footer: { paddingTop: 12 },
  title: { marginTop: 48, textAlign: 'center' },
  entries: { gap: Spacing.Large, marginVertical: 32 },
  entry: { flexDirection: 'row', alignItems: 'center', gap: Spacing.Large },
  texts: { flex: 1, gap: 2 },
  link: { alignItems: 'center', marginBottom: Spacing.Base },
})
