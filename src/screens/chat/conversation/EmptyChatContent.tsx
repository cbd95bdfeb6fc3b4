/*
 * Fills a chat without messages with the other person's bio from the profile store, fading it in
 * and out. It doesn't fetch the profile itself.
 */
import { HeaderHeightContext } from '@react-navigation/elements'
import { use } from 'react'
import { StyleSheet, View } from 'react-native'
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated'
import { isIOS } from '#/platform/flags'
import { useProfilesStore } from '#/state/profiles/profileStore'
import { readableWidth, Spacing, Spinner, Text } from '#/ui'

/** Until the first message, the other person's bio fills the chat. */
export function EmptyChatContent({ profileId }: { profileId: string }) {
  const profile = useProfilesStore(({ profiles }) => profiles[profileId])
  const headerHeight = use(HeaderHeightContext) ?? 0
  // An absent profile means waiting; a profile without a bio ends the spinner and leaves the space
  // blank.
  if (!profile) return <Spinner size="small" style={styles.fill} />
  // On iOS the content starts beneath the header, so its height is added: a header of 100 gives a
  // padding of 120, elsewhere it is 20.
  return (
    <View style={[styles.fill, readableWidth, { paddingTop: (isIOS ? headerHeight : 0) + 20 }]}>
      <Animated.View entering={FadeIn} exiting={FadeOut}>
        <Text variant="callout" color="inactive" style={styles.bio}>
          {profile.bio}
        </Text>
      </Animated.View>
    </View>
  )
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  bio: { textAlign: 'center', paddingHorizontal: Spacing.Horizontal },
})
