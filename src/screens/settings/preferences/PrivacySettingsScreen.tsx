/*
 * Lets the user decide on a public profile and on the kinds of mail to receive. The mail switches
 * hold no state here: they show userConsents from the auth store, and a change goes to
 * updateConsent with the name of the consent. The footer row takes its design from the theme's
 * appStyle.
 */
import { updateConsent } from '#/auth/accountActions'
import { useAuthStore } from '#/auth/authStore'
import { PublicProfileSwitch } from '#/features/people/PublicProfileSwitch'
import { useLocalize } from '#/localization/LocalizationContext'
import { ScreenScrollView, useTheme } from '#/ui'
import { FooterRow } from '#/ui/components/rows/FooterRow'
import { Row } from '#/ui/components/rows/Row'

export default function PrivacySettingsScreen() {
  const { t } = useLocalize()
  const { appStyle } = useTheme()
  // The selector limits the subscription to the consents, so other changes in the auth store do
  // not render this screen again. The fields are read without a check, so userConsents must be set
  // by the time the screen opens.
  const consents = useAuthStore(({ userConsents }) => userConsents)
  // In each switch the field that is read and the name that is sent must belong together, such as
  // monthlyReports and 'MONTHLY_REPORTS'; otherwise it would show one consent and change another.
  return (
    <ScreenScrollView>
      <PublicProfileSwitch />
      <Row.Group variant="primary">
        <Row.Switch
          icon={{ name: 'analytics' }}
          title={t('newsletter.monthly_reports')}
          footerTitle={t('newsletter.monthly_reports_description')}
          value={consents.monthlyReports}
          onChange={(isOn) => updateConsent('MONTHLY_REPORTS', isOn)}
        />
        <Row.Switch
          icon={{ type: 'Entypo', name: 'new' }}
          title={t('newsletter.app_news')}
          footerTitle={t('newsletter.app_news_description')}
          value={consents.applicationNews}
          onChange={(isOn) => updateConsent('APPLICATION_NEWS', isOn)}
        />
        <Row.Switch
          icon={{ type: 'MaterialIcons', name: 'local-offer' }}
          title={t('newsletter.trenvo_offers')}
          footerTitle={t('newsletter.trenvo_offers_description')}
          value={consents.specialOffers}
          onChange={(isOn) => updateConsent('SPECIAL_OFFERS', isOn)}
        />
      </Row.Group>
      <FooterRow isNewDesign={appStyle === 'v2'}>{t('newsletter.footer')}</FooterRow>
    </ScreenScrollView>
  )
}
