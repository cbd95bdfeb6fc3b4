/*
 * Shows the profile of the user named in the route. The name is looked up first; the outcome is a
 * redirect to the user's own screen, the profile, or a notice that stands for both loading and
 * failure. What a profile offers depends on two separate things: whether its owner is a coach, and
 * whether the user has a trainer relation with them.
 */
import { useLayoutEffect } from 'react'
import type { PublicProfileBaseDto } from '#/api'
import { useCurrentUserId } from '#/auth/userStore'
import { TrainerInvitationButton } from '#/features/coach/TrainerInvitationButton'
import { isCoachProfile } from '#/features/people/SocialUserNameWithTags'
import { AssignedPlansCarousel } from '#/features/plans/AssignedPlansCarousel'
import { useLocalize } from '#/localization/LocalizationContext'
import { Navigation } from '#/navigation/navigationService'
import type { ScreenProps } from '#/navigation/params/all'
import { ChatUtils } from '#/state/chat/chatUtils'
import { trainerRelationSelector, useTrainerStore } from '#/state/coach/trainerStore'
import { ProfileUtils } from '#/state/profiles/profileUtils'
import { ScreenSpinner, Spacer } from '#/ui'
import { MissingRecord } from '#/ui/components/screens/MissingRecord'
import { EQUAL_SHARE, ProfileButton, ProfileButtons } from './ProfileButtons'
import { PublicProfileHeader } from './PublicProfileHeader'
import { PublicProfileScrollView } from './PublicProfileScrollView'
import { ServicesSection } from './ServicesSection'
import { useProfileNamed } from './useProfileNamed'

export default function PublicProfileScreen({ route, navigation }: ScreenProps<'PublicProfile'>) {
  const { userName } = route.params
  const { t } = useLocalize()
  const { profile, ...lookup } = useProfileNamed(userName)
  const isOwn = useCurrentUserId() === profile?.id

  // Replaces this screen instead of adding one, so that going back doesn't lead here and redirect
  // again. A layout effect does it before the frame is shown.
  useLayoutEffect(() => {
    if (isOwn) navigation.replace('MyPublicProfile')
  }, [isOwn, navigation])

  // Covers the moment until the replacement, so that nobody is offered a chat with themselves.
  if (isOwn) return <ScreenSpinner />
  if (profile) return <Profile user={profile} />
  return <MissingRecord {...lookup} title={t('social.user_not_found')} subtitle={userName} />
}

function Profile({ user }: { user: PublicProfileBaseDto }) {
  const { t } = useLocalize()
  const isCoach = isCoachProfile(user)
  // Looked up by the profile's id. The relation alone is enough for the invitation button, even if
  // the profile isn't a coach's, and it is required for the assigned plans. Services need a coach.
  const cooperation = useTrainerStore(trainerRelationSelector(user.id))
  return (
    <PublicProfileScrollView user={user}>
      <PublicProfileHeader user={user} />
      <ProfileButtons>
        {/* Administrators coach too. */}
        {(isCoach || cooperation) && <TrainerInvitationButton user={user} style={EQUAL_SHARE} />}
        <ProfileButton title={t('messages.chat.sendMessage')} onPress={() => openChatWith(user)} />
      </ProfileButtons>
      {isCoach && <ServicesSection user={user} />}
      <Spacer x={2} />
      {cooperation && <AssignedPlansCarousel trainer={cooperation} />}
    </PublicProfileScrollView>
  )
}

function openChatWith(user: PublicProfileBaseDto) {
  // The chat's id is undefined when the two have no chat yet, so the user's id and name go along
  // in each case.
  Navigation.openInTab('MessagesTab', 'Chat', {
    userId: user.id,
    chatName: ProfileUtils.getUserDisplayName(user),
    chatId: ChatUtils.getChatByUserId(user.id)?.id,
  })
}
