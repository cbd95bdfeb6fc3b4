/*
 * Draws the head of a profile: links to social networks, an invitation banner, the name and a few
 * facts. The layout depends on the photo. With one, the links sit low in a tall row that lies over
 * the picture; without one, they stand beside an avatar. The same header serves the user's own
 * profile and those of others.
 */
import { StyleSheet, View } from 'react-native'
import type { PublicProfileBaseDto } from '#/api'
import { useRole } from '#/auth/authStore'
import { useCurrentUserId } from '#/auth/userStore'
import { InvitationBanner } from '#/features/coach/InvitationBanner'
import { SocialUserNameWithTags } from '#/features/people/SocialUserNameWithTags'
import { useLocalize } from '#/localization/LocalizationContext'
import { Divider, type IconSpec, Spacer, Spacing, Text, ThemedIcon } from '#/ui'
import { ProfilePhoto } from '#/ui/components/cards/ProfilePhoto'
import { workoutsText } from '#/workout/plans/planTexts'
import { bareHandle, socialNetworkKeys } from '../socialNetworks'
import { SocialLink } from './SocialLink'

export function PublicProfileHeader({ user }: { user: PublicProfileBaseDto }) {
  const { profilePhoto, socialLinks, workoutCount, weeklyStreak } = user
  const { t, moment } = useLocalize()
  // This is the role of whoever is looking, not of the profile's owner: only administrators see
  // the weekly streak.
  const { isAdmin } = useRole()
  // Makes the avatar editable, and lets a count of zero be shown. A private profile of somebody
  // else with 0 workouts gets no such line, as the 0 may just mean that the number wasn't told.
  const isOwn = useCurrentUserId() === user.id
  // Of a private profile the backend tells only those who may see the workouts how many there are.
  const isCounted = isOwn || user.isPublicProfile || workoutCount > 0
  return (
    <>
      <View style={[styles.top, profilePhoto ? styles.overPhoto : styles.besideAvatar]}>
        {!profilePhoto && (
          <ProfilePhoto size="xxl" role={user.role} variant={isOwn ? 'editable' : 'viewable'} />
        )}
        <View style={styles.links}>
          {socialNetworkKeys.map((type) => {
            // The links may be missing altogether, and a network whose handle comes out empty gets
            // no link.
            const handle = bareHandle(socialLinks?.[type])
            return handle ? <SocialLink key={type} type={type} handle={handle} /> : null
          })}
        </View>
      </View>
      {!profilePhoto && <Spacer />}
      <InvitationBanner profileId={user.id}>
        {profilePhoto && <Divider spacing={10} withHorizontalSpacing />}
      </InvitationBanner>
      <View style={styles.details}>
        <SocialUserNameWithTags user={user} style={styles.names} />
        <Fact
          icon={{ name: 'calendar-outline' }}
          text={t('social.joined_date', { date: moment(user.createdAt).format('MMMM YYYY') })}
        />
        {isAdmin && weeklyStreak > 0 && (
          <Fact
            icon={{ type: 'MaterialIcons', name: 'bolt' }}
            text={t('profile.weekly_streak', { count: weeklyStreak })}
          />
        )}
        {isCounted && <Fact icon={{ name: 'flame' }} text={workoutsText(workoutCount)} />}
      </View>
    </>
  )
}

const Fact = ({ icon, text }: { icon: IconSpec; text: string }) => (
  <View style={styles.fact}>
    <ThemedIcon {...icon} inactive size={15} />
    <Text variant="subhead" color="inactive">
      {text}
    </Text>
  </View>
)

/**
 * Items are aligned to the end of the row, so over a photo the links lie at the bottom of its 182
 * points, and beside an avatar they line up with its lower edge.
 */
const styles = StyleSheet.create({
  top: { flexDirection: 'row', alignItems: 'flex-end', gap: 10, ...Spacing.HorizontalSpacing },
  overPhoto: { minHeight: 182 },
  besideAvatar: { marginTop: Spacing.Large },
  links: { flex: 1, alignItems: 'flex-end', gap: 6 },
  details: { gap: 4, marginTop: 4, ...Spacing.HorizontalSpacing },
  names: { marginBottom: 4 },
  fact: { flexDirection: 'row', alignItems: 'center', gap: 6 },
})
