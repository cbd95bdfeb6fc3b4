/*
 * Draws a link to a social network as its label above the handle, and opens the profile's address
 * when pressed.
 */
import { StyleSheet } from 'react-native'
import { opener } from '#/platform/opener'
import { reportFailure } from '#/services/feedback/reportFailure'
import { Radius, Text, ThemedTouchable } from '#/ui'
import { bareHandle, profileUrl, type SocialNetwork, socialNetworks } from '../socialNetworks'

export function SocialLink({ type, handle }: { type: SocialNetwork; handle: string }) {
  // Being async, it turns an error thrown while the address is built into a rejection, so the one
  // catch below covers that as well as a failed opening.
  const open = async () => opener.open(profileUrl(type, handle))
  return (
    <ThemedTouchable
      role="link"
      iosVariant="opacity"
      hitSlop={6}
      onPress={() => open().catch(reportFailure)}
      style={styles.link}
    >
      <Text variant="caption1" weight="300">
        {socialNetworks[type].label}
      </Text>
      <Text variant="caption1" weight="bold" numberOfLines={1} style={styles.handle}>
        @{bareHandle(handle)}
      </Text>
    </ThemedTouchable>
  )
}

const styles = StyleSheet.create({
  link: { maxWidth: '100%', alignItems: 'flex-end', borderRadius: Radius.Tiny },
  handle: { maxWidth: '100%' },
})
