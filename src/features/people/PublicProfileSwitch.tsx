import { updatePublicProfile } from '#/auth/accountActions'
import { useUserStore } from '#/auth/userStore'
import { useLocalize } from '#/localization/LocalizationContext'
import { Row } from '#/ui/components/rows/Row'

/** New profiles are private. It also stands wherever the app promises that others will find the user. */
export function PublicProfileSwitch() {
  const { t } = useLocalize()
  const isPublicProfile = useUserStore(({ user }) => user.isPublicProfile)
  return (
    <Row.Group variant="primary">
      <Row.Switch
        icon={{ type: 'MaterialIcons', name: 'public' }}
        title={t('social.public_profile')}
        footerTitle={t('social.public_profile_description')}
        value={isPublicProfile}
        onChange={updatePublicProfile}
      />
    </Row.Group>
  )
}
