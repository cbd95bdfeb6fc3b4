/*
 * Lists the pages about the app itself: the changelog in a group of its own, then the privacy
 * policy, the terms, the licences and a mail for ideas. Pages are opened by name through the
 * shared Navigation service, so the screen takes no navigation prop.
 */
import { SupportMails } from '#/features/support/supportMails'
import { useLocalize } from '#/localization/LocalizationContext'
import { Navigation } from '#/navigation/navigationService'
import { Consts } from '#/services/constants'
import { ScreenScrollView } from '#/ui'
import { Row } from '#/ui/components/rows/Row'

export default function InformationScreen() {
  const { t } = useLocalize()
  // The idea row needs somewhere to send its mail, so an empty Consts.contact leaves it out; the
  // other rows of its group do not depend on that and stay. The row is given the mail function
  // itself, which therefore runs at the press and not during render.
  return (
    <ScreenScrollView>
      <Row.Group variant="primary">
        <Row.Button
          icon={{ type: 'Octicons', name: 'versions' }}
          title={t('whats_new.changelog_title')}
          onPress={() => Navigation.navigate('Changelog')}
        />
      </Row.Group>
      <Row.Group variant="primary">
        <Row.Button
          icon={{ type: 'MaterialIcons', name: 'policy' }}
          title={t('information.privacy_policy')}
          onPress={() => Navigation.navigate('PrivacyPolicy')}
        />
        <Row.Button
          icon={{ type: 'AntDesign', name: 'solution' }}
          title={t('information.terms_of_service')}
          onPress={() => Navigation.navigate('TermsOfService')}
        />
        <Row.Button
          icon={{ type: 'MaterialCommunityIcons', name: 'license' }}
          title={t('information.open_source_libraries')}
          onPress={() => Navigation.navigate('Licenses')}
        />
        {Consts.contact !== '' && (
          <Row.Button
            icon={{ name: 'bulb-sharp' }}
            title={t('information.have_an_idea_share_it')}
            onPress={SupportMails.composeNewIdeaEmail}
          />
        )}
      </Row.Group>
    </ScreenScrollView>
  )
}
