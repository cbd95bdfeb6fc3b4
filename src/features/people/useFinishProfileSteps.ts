/*
 * Lists what the user can still add to the public profile, each item with its texts, an icon and a
 * button that starts adding it. Two constant tables hold the steps for coaches and for everybody;
 * the hook joins them by role, drops those whose `isFinished` accepts the stored user, and
 * translates the rest. No progress is saved here: a step disappears when the user in the store
 * changes.
 */
import { UserUtils } from '#/auth/accountActions'
import { useRole } from '#/auth/authStore'
import { type User, useUserStore } from '#/auth/userStore'
import { useLocalize } from '#/localization/LocalizationContext'
import { Navigation } from '#/navigation/navigationService'
import type { GlyphName } from '#/ui/icons/families'

export interface FinishProfileStep {
  title: string
  description: string
  icon: { name: GlyphName<'Ionicons'> }
  button: { title: string; onPress(): void }
}

/**
 * `word` is a part of three translation keys, for the title, the description and the button, so a
 * new step needs all three texts.
 */
const coachSteps = [
  {
    word: 'add_services',
    icon: 'bag-outline',
    onPress: () => Navigation.navigate('EditServices'),
    // An empty list is as unfinished as a missing one.
    isFinished: ({ services }: User) => Boolean(services?.length),
  },
  {
    word: 'add_operating_mode',
    icon: 'time-outline',
    onPress: () => Navigation.navigate('EditOperatingMode'),
    isFinished: ({ operatingMode }: User) => Boolean(operatingMode),
  },
  {
    word: 'add_cooperation_place',
    icon: 'location-outline',
    onPress: () => Navigation.navigate('EditCooperationPlace'),
    isFinished: ({ cooperationPlace }: User) => Boolean(cooperationPlace),
  },
] as const

const commonSteps = [
  {
    word: 'add_profile_photo',
    icon: 'person-circle-outline',
    onPress: UserUtils.pickAndUploadProfilePicture,
    isFinished: ({ profilePhoto }: User) => Boolean(profilePhoto),
  },
  {
    word: 'add_bio',
    icon: 'chatbubble-outline',
    onPress: () => Navigation.navigate('EditBio'),
    // Whoever has saved an empty bio wants none.
    isFinished: ({ bio }: User) => typeof bio === 'string',
  },
  {
    word: 'add_display_name',
    icon: 'person-outline',
    onPress: () => Navigation.navigate('EditDisplayName'),
    // As with the bio, a saved empty name counts as finished.
    isFinished: ({ displayName }: User) => typeof displayName === 'string',
  },
  {
    word: 'add_social_links',
    icon: 'link-outline',
    onPress: () => Navigation.navigate('EditSocialLinks'),
    // One filled link is enough; an object with nothing but empty values counts as no links.
    isFinished: ({ socialLinks }: User) => Object.values(socialLinks ?? {}).some(Boolean),
  },
] as const

/** What the user's public profile still lacks. */
export function useFinishProfileSteps() {
  const { t } = useLocalize()
  const user = useUserStore((state) => state.user)
  const all = useRole().isCoach ? [...coachSteps, ...commonSteps] : [...commonSteps]
  const steps: FinishProfileStep[] = all
    .filter(({ isFinished }) => !isFinished(user))
    .map(({ word, icon, onPress }) => ({
      title: t(`social.complete_profile.${word}_title`),
      description: t(`social.complete_profile.${word}_description`),
      icon: { name: icon },
      button: { title: t(`social.complete_profile.${word}_button`), onPress },
    }))
  // The total includes finished steps, 7 for a coach and 4 for others, so the number already done
  // is the total less `steps.length`.
  return { steps, totalStepsCount: all.length }
}
