/*
 * Shows the page at PrivacyLink in a web view, under a title in the app's language.
 */
import { useLocalize } from '#/localization/LocalizationContext'
import { PrivacyLink } from '#/services/links'
import { WebViewModalView } from '#/ui/components/media/WebViewModalView'

export default function PrivacyPolicyScreen() {
  const { t } = useLocalize()
  return <WebViewModalView uri={PrivacyLink} title={t('information.privacy_policy')} />
}
