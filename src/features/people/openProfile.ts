/*
 * Opens a profile by comparing `id` with the current user's, since one's own has a separate
 * screen.
 */
import { getCurrentUserId } from '#/auth/userStore'
import { Navigation } from '#/navigation/navigationService'

export const openOwnProfile = () => Navigation.navigate('MyPublicProfile')

export function openProfile({ id, userName }: { id: string; userName: string }) {
  if (id === getCurrentUserId()) openOwnProfile()
  else Navigation.push('PublicProfile', { userName })
}
