/*
 * Shows a user's display name, user name, coach tags and bio, leaving out what is empty. The
 * `list` variant is tighter, cuts the bio to three lines and has no heading; without it the bio is
 * shown in full and one of the names is the heading. Tags are drawn only for a role that
 * `isCoachProfile` accepts.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import type { PublicProfileBaseDto } from '#/api'
import { useLocalize } from '#/localization/LocalizationContext'
import { Spacing, Tag, Text } from '#/ui'

interface Props {
  user: Pick<
    PublicProfileBaseDto,
    'userName' | 'displayName' | 'bio' | 'role' | 'operatingMode' | 'cooperationPlace'
  >
  /** Where everybody is a coach, that needs no tag. */
  hideRole?: boolean
  /**
   * Left out where the component stands on the profile itself.
   */
  variant?: 'list'
  style?: StyleProp<ViewStyle>
}

/** Of other people. An administrator has a coach's screens, but offers no coaching. */
export const isCoachProfile = ({ role }: { role: string }) => role.includes('coach')

export function SocialUserNameWithTags({ user, hideRole, variant, style }: Props) {
  const { displayName, userName, bio } = user
  const isListed = variant === 'list'
  // The profile itself has no other title.
  const title = isListed ? undefined : ('heading' as const)
  // Only one of the two names takes `title`: the display name if there is one, otherwise the user
  // name. Giving it to both would announce two headings for one person.
  return (
    <View style={[{ gap: isListed ? Spacing.Base / 2 : Spacing.Base }, style]}>
      <View style={styles.line}>
        {displayName ? (
          <Text role={title} variant="callout" weight="600" style={styles.item}>
            {displayName}
          </Text>
        ) : null}
        {userName ? (
          <Text
            role={displayName ? undefined : title}
            variant="callout"
            weight="600"
            color="inactive"
            style={styles.item}
          >
            @{userName}
          </Text>
        ) : null}
        {isCoachProfile(user) && <TrainerTags user={user} hideRole={hideRole} />}
      </View>
      {bio ? (
        <Text variant={isListed ? 'footnote' : 'subhead'} numberOfLines={isListed ? 3 : undefined}>
          {bio}
        </Text>
      ) : null}
    </View>
  )
}

const TAG = { size: 'medium', color: 'tertiary' } as const

/**
 * Each tag has its own condition, so `hideRole` leaves the operating mode and the place alone. The
 * width limit on the line keeps a long place within the row.
 */
function TrainerTags({ user: { operatingMode, cooperationPlace }, hideRole }: Props) {
  const { t } = useLocalize()
  return (
    <View style={[styles.line, styles.item]}>
      {!hideRole && <Tag.Rounded {...TAG}>{t('enums.account_type.TRAINER.title')}</Tag.Rounded>}
      {operatingMode && (
        <Tag.Rounded {...TAG}>{t(`enums.public_operating_mode.${operatingMode}`)}</Tag.Rounded>
      )}
      {cooperationPlace ? (
        <Tag.Rounded {...TAG} icon={{ name: 'location' }}>
          {cooperationPlace}
        </Tag.Rounded>
      ) : null}
    </View>
  )
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 6 },
  item: { maxWidth: '100%' },
})
