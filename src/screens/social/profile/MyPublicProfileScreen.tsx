/*
 * Shows users their own profile, with buttons to edit and share it and the steps that are left to
 * finish it. It draws from the user store, while the role comes from the auth store and the number
 * of workouts from the log on the device. The profile fetched on the side isn't read here.
 */
import { useEffect } from 'react'
import { useRole } from '#/auth/authStore'
import { useUserStore } from '#/auth/userStore'
import { PublicProfileSwitch } from '#/features/people/PublicProfileSwitch'
import { openShareSheet } from '#/features/share/openShareSheet'
import { useLocalize } from '#/localization/LocalizationContext'
import { LinkingBuilder } from '#/navigation/linkingBuilder'
import type { ScreenProps } from '#/navigation/params/all'
import { useFirstDownload } from '#/services/firstDownload'
import { errorReporter } from '#/services/logging/errorReporter'
import { ProfileUtils } from '#/state/profiles/profileUtils'
import { useWorkoutLogStore } from '#/workout/history/historyStore'
import { FinishProfileSetup } from './FinishProfileSetup'
import { ProfileButton, ProfileButtons } from './ProfileButtons'
import { PublicProfileHeader } from './PublicProfileHeader'
import { PublicProfileScrollView } from './PublicProfileScrollView'
import { ServicesSection } from './ServicesSection'

export default function MyPublicProfileScreen({ navigation }: ScreenProps<'MyPublicProfile'>) {
  const { t } = useLocalize()
  const user = useUserStore((state) => state.user)
  // This role and the count below replace those in the user object, because they come after the
  // spread in the header's props.
  const { role, isCoach } = useRole()
  // Selects the length alone, so that edits which leave the count as it was don't draw the screen
  // again.
  const logged = useWorkoutLogStore(({ history }) => history.length)
  const isDownloading = useFirstDownload(({ isRunning }) => isRunning)
  // The backend's count is as old as the start of the app.
  const workoutCount = isDownloading ? user.workoutCount : logged

  // Chats draw the user from the cache of profiles.
  useEffect(() => {
    // Skipped while there is no id, and run again when the id changes. A failure is only logged,
    // as the screen already has its user.
    if (user.id) ProfileUtils.fetchProfileById(user.id).catch(errorReporter.capture)
  }, [user.id])

  return (
    <PublicProfileScrollView user={user}>
      <PublicProfileHeader user={{ ...user, role, workoutCount }} />
      <ProfileButtons>
        <ProfileButton
          title={t('common.button.edit')}
          onPress={() => navigation.navigate('EditProfile')}
        />
        <ProfileButton
          title={t('share.profile.button')}
          onPress={() => openShareSheet({ url: LinkingBuilder.profile(user.userName) })}
        />
      </ProfileButtons>
      <ServicesSection user={user} />
      {isCoach && <PublicProfileSwitch />}
      <FinishProfileSetup />
    </PublicProfileScrollView>
  )
}
