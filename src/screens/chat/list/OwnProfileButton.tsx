/*
 * Shows the user's own photo as a button that leads to their public profile, inside a tooltip
 * about completing that profile. Photo, role and open steps come from separate hooks, while the
 * caller decides through `mayHint` whether the hint may appear at all.
 */
import { useRole } from '#/auth/authStore'
import { useUserStore } from '#/auth/userStore'
import { useFinishProfileSteps } from '#/features/people/useFinishProfileSteps'
import { useLocalize } from '#/localization/LocalizationContext'
import { Navigation } from '#/navigation/navigationService'
import { isWeb } from '#/platform/flags'
import { MMKVKeys } from '#/services/storage/settings'
import { Spacing } from '#/ui'
import { ProfilePhotoBase } from '#/ui/components/cards/ProfilePhotoBase'
import { OneTimeTooltip } from '#/ui/components/tooltip/OneTimeTooltip'

/** A browser's header leaves no margin (@react-navigation/elements 2.9). */
const AT_EDGE = { marginStart: Spacing.Horizontal, marginEnd: Spacing.Base }

/**
 * Shared by the photo and the tooltip, so that both lead to the same screen.
 */
const open = () => Navigation.navigate('MyPublicProfile')

/** The user's photo in the header. While the profile has gaps, it says so once. */
export function OwnProfileButton({ mayHint }: { mayHint: boolean }) {
  const { t } = useLocalize()
  const profilePhoto = useUserStore(({ user }) => user.profilePhoto)
  const { role } = useRole()
  const { steps } = useFinishProfileSteps()
  // The hint needs both the caller's leave and a gap: with `mayHint` true but no steps left, 0 > 0
  // is false.
  return (
    <OneTimeTooltip
      mmkvKey={MMKVKeys.TOOLTIP.FINISH_PROFILE_SHOWN}
      condition={mayHint && steps.length > 0}
      popover={{
        title: t('popover.complete_profile.title'),
        description: t('popover.complete_profile.description'),
        onPress: open,
      }}
    >
      <ProfilePhotoBase
        size="header"
        image={profilePhoto}
        role={role}
        onPress={open}
        rootStyle={isWeb && AT_EDGE}
      />
    </OneTimeTooltip>
  )
}
