/*
 * Chooses between a photo as the caller set it up and one that changes the user's picture. Only
 * the editable variant gets the badge, and it replaces a label or `onPress` from the caller.
 */
import { UserUtils } from '#/auth/accountActions'
import { useLocalize } from '#/localization/LocalizationContext'
import { IconPlus } from './IconPlus'
import { AVATAR_SIDES, ProfilePhotoBase, type ProfilePhotoBaseProps } from './ProfilePhotoBase'

interface Props extends Omit<ProfilePhotoBaseProps, 'children'> {
  /** A press on an editable one picks and uploads the user's new picture. */
  variant?: 'editable' | 'viewable'
}

/**
 * The size is settled here because the badge needs its number too: the default `s` gives 42.
 */
export function ProfilePhoto({ variant, size = 's', ...rest }: Props) {
  const { t } = useLocalize()
  if (variant !== 'editable') return <ProfilePhotoBase {...rest} size={size} />
  return (
    <ProfilePhotoBase
      {...rest}
      size={size}
      aria-label={t('photo.change_photo')}
      onPress={UserUtils.pickAndUploadProfilePicture}
    >
      <IconPlus size={AVATAR_SIDES[size]} />
    </ProfilePhotoBase>
  )
}
