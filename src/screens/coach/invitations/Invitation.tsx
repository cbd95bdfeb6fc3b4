/*
 * Draws the invitation from the coach's public profile: photo, title, bio, what is offered, the
 * buttons and a footnote. It keeps no state and sends nothing, since both presses go to the
 * callbacks of the parent. Once accepted, the title shrinks to the coach's name and the accept
 * button goes. Parts for which the profile has nothing are left out.
 */
import { StyleSheet, View } from 'react-native'
import Animated, { FadeIn } from 'react-native-reanimated'
import type { PublicProfileBaseDto } from '#/api'
import { useLocalize } from '#/localization/LocalizationContext'
import { keepDirection } from '#/localization/lineStart'
import { operatingModeEmojis, trainerServiceEmojis } from '#/services/profileLists'
import { ProfileUtils } from '#/state/profiles/profileUtils'
import { Button, ScreenScrollView, Spacing, Text } from '#/ui'
import { ProfilePhotoBase } from '#/ui/components/cards/ProfilePhotoBase'

interface Props {
  coach: PublicProfileBaseDto
  /** An accepted invitation can only be ended. */
  isAccepted: boolean
  onAccept(): void
  /**
   * Stays available after acceptance, when it is the way to end the cooperation, so the caller has
   * to tell the two cases apart.
   */
  onReject(): void
}

/** Who invites, what they offer, and what accepting lets them see. */
export function Invitation({ coach, isAccepted, onAccept, onReject }: Props) {
  const { t } = useLocalize()
  // All three can be missing. The checks on bio and services end in null instead of using &&,
  // because a services length of 0 would otherwise be drawn as a bare number in a View, and React
  // Native allows text only inside Text.
  const { bio, operatingMode: mode, services } = coach
  const coachName = ProfileUtils.getUserDisplayName(coach)

  return (
    <ScreenScrollView disableBottomTabHeight>
      <Animated.View entering={FadeIn} style={styles.column}>
        <View style={styles.person}>
          <ProfilePhotoBase size="xxl" image={coach.profilePhoto} role={coach.role} />
          <Text role="heading" variant="title2" weight="700" style={styles.centered}>
            {isAccepted ? coachName : keepDirection(t('coach.invitation_title', { coachName }))}
          </Text>
          {bio ? (
            <Text variant="subhead" color="inactive" style={styles.centered}>
              {bio}
            </Text>
          ) : null}
        </View>
        {mode && (
          <Offer
            title={t('settings.operating_mode')}
            lines={[`${operatingModeEmojis[mode]} ${t(`enums.operating_mode.${mode}.title`)}`]}
          />
        )}
        {services?.length ? (
          <Offer
            title={t('settings.services')}
            lines={services.map(
              (service) =>
                `${trainerServiceEmojis[service]} ${t(`enums.trainer_services.${service}`)}`,
            )}
          />
        ) : null}
        <View style={styles.buttons}>
          <Button
            variant="outline"
            title={t('common.button.reject')}
            onPress={onReject}
            style={styles.button}
          />
          {!isAccepted && (
            <Button title={t('common.button.accept')} onPress={onAccept} style={styles.button} />
          )}
        </View>
        <Text variant="footnote" color="inactive" style={styles.centered}>
          {t('coach.invitation_footer_description', { coachName })}
        </Text>
      </Animated.View>
    </ScreenScrollView>
  )
}

/**
 * The text of a line is also its key, so the lines of one offer must differ from each other.
 */
function Offer({ title, lines }: { title: string; lines: string[] }) {
  return (
    <View style={styles.offer}>
      <Text role="heading" aria-level={2} variant="headline">
        {title}
      </Text>
      {lines.map((line) => (
        <Text key={line} variant="callout">
          {line}
        </Text>
      ))}
    </View>
  )
}

/**
 * The column fills a phone but stops at 480 on wider screens: in a parent 800 wide it leaves 160
 * free on either side.
 */
const styles = StyleSheet.create({
  column: {
    width: '100%',
    maxWidth: 480,
    alignSelf: 'center',
    gap: 20,
    paddingVertical: 32,
    paddingHorizontal: Spacing.Horizontal,
  },
  person: { alignItems: 'center', gap: 12 },
  centered: { textAlign: 'center' },
  offer: { gap: 6 },
  buttons: { flexDirection: 'row', gap: 12, marginTop: Spacing.Base },
  button: { flex: 1 },
})
