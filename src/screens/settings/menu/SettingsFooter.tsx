/*
 * Closes the settings menu with a line that tells the app's name, edition and version, above a row
 * of links to its social pages. The edition follows the user's role, the version comes from the
 * device's build, and a CodePush label is added if there is one. An empty EnvConfig.WEBSITE_URL
 * hides the links but not the version.
 */
import { StyleSheet, View } from 'react-native'
import { useRole } from '#/auth/authStore'
import { device } from '#/platform/device'
import { EnvConfig } from '#/services/config'
import { Consts } from '#/services/constants'
import { reportFailure } from '#/services/feedback/reportFailure'
import { Links } from '#/services/links'
import { useCodePushMetadata } from '#/services/useCodePushMetadata'
import { type IconSpec, Radius, Spacing, Text, ThemedIcon, ThemedTouchable } from '#/ui'

/**
 * The functions are stored here and called at the press, where a rejection goes to reportFailure.
 * The service name is both the React key and the spoken label, which the link needs because it
 * shows only an icon.
 */
const pages: [service: string, icon: IconSpec, open: () => Promise<void>][] = [
  ['Instagram', { type: 'AntDesign', name: 'instagram' }, Links.openInstagram],
  ['Reddit', { type: 'MaterialCommunityIcons', name: 'reddit' }, Links.openReddit],
  ['Facebook', { type: 'MaterialCommunityIcons', name: 'facebook' }, Links.openFacebook],
  ['Twitter', { type: 'AntDesign', name: 'twitter' }, Links.openTwitter],
]

export function SettingsFooter() {
  const { isAdmin, isCoach } = useRole()
  const { appVersion, buildNumber } = device.build
  // An admin who is also a coach sees ' Admin'. The leading space belongs to the text, so that no
  // edition leaves no double space.
  const edition = isAdmin ? ' Admin' : isCoach ? ' Coach' : ''
  // Without metadata the line ends after the build number. The label 'v12' becomes ' - 12', so
  // version 3.4.0 with build 56 reads 'v3.4.0 (56) - 12'.
  const update = useCodePushMetadata()?.label.replace('v', ' - ') ?? ''

  return (
    <View style={styles.footer}>
      <Text variant="footnote" color="inactive">
        {`${Consts.appName}${edition} v${appVersion} (${buildNumber})${update}`}
      </Text>
      {EnvConfig.WEBSITE_URL !== '' && (
        <View style={styles.pages}>
          {pages.map(([service, icon, open]) => (
            <ThemedTouchable
              key={service}
              role="link"
              aria-label={service}
              iosVariant="opacity"
              onPress={() => open().catch(reportFailure)}
              style={styles.page}
            >
              <ThemedIcon inactive {...icon} size={27} />
            </ThemedTouchable>
          ))}
        </View>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  footer: { alignItems: 'center', gap: Spacing.Base, marginVertical: Spacing.Large },
  pages: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: Spacing.Base },
  page: { padding: 10, borderRadius: Radius.Full },
})
