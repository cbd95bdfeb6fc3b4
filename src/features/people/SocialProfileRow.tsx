/*
 * Puts a profile's photo beside its name and tags in a row that can be pressed. It holds no state
 * and does not navigate: what a press does is up to the caller.
 */
import { StyleSheet } from 'react-native'
import type { PublicProfileBaseDto } from '#/api'
import { Spacing, ThemedTouchable } from '#/ui'
import { ProfilePhotoBase } from '#/ui/components/cards/ProfilePhotoBase'
import { SocialUserNameWithTags } from './SocialUserNameWithTags'

interface Props {
  user: PublicProfileBaseDto
  onPress(): void
  /**
   * Passed on to the tags, where it removes the coach tag but not the operating mode or the place.
   */
  hideRole?: boolean
}

/** A public profile in a list, with how and where a coach works. */
export function SocialProfileRow({ user, onPress, hideRole }: Props) {
  return (
    <ThemedTouchable onPress={onPress} style={styles.row}>
      <ProfilePhotoBase image={user.profilePhoto} role={user.role} />
      <SocialUserNameWithTags user={user} hideRole={hideRole} variant="list" style={styles.names} />
    </ThemedTouchable>
  )
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    gap: 10,
    paddingVertical: 10,
    paddingHorizontal: Spacing.Horizontal,
  },
  names: { flex: 1, justifyContent: 'center' },
})
