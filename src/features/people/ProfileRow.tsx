/*
 * Fits a user's profile into the general contact row and adds what depends on who is signed in.
 */
import type { PublicProfileBaseDto } from '#/api'
import { useCurrentUserId } from '#/auth/userStore'
import { ContactRowBase, type ContactRowProps } from './ContactRowBase'
import { openProfile } from './openProfile'

export type ListedUser = Pick<
  PublicProfileBaseDto,
  'id' | 'userName' | 'displayName' | 'profilePhoto' | 'role' | 'bio'
>

interface Props extends Pick<ContactRowProps, 'subtitle' | 'actionButton' | 'onPress'> {
  user: ListedUser
}

/** A user in a list of people. Unless told otherwise, a press opens the profile. */
export function ProfileRow({ user, subtitle, actionButton, onPress }: Props) {
  // Nobody can act on themselves, so the user's own row loses its button but can still be pressed.
  // The given `subtitle` only steps in when `displayName` is null or undefined.
  const isOwn = useCurrentUserId() === user.id
  return (
    <ContactRowBase
      image={user.profilePhoto}
      role={user.role}
      userName={user.userName}
      subtitle={user.displayName ?? subtitle}
      footer={user.bio}
      actionButton={isOwn ? undefined : actionButton}
      onPress={onPress ?? (() => openProfile(user))}
    />
  )
}
