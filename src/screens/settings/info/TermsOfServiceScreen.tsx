/*
 * Shows the page at TermsLink in a web view, under a title in the app's language.
 */
import { useLocalize } from '#/localization/LocalizationContext'
import { TermsLink } from '#/services/links'
import { WebViewModalView } from '#/ui/components/media/WebViewModalView'

export default function TermsOfServiceScreen() {
  const { t } = useLocalize()
  return <WebViewModalView uri={TermsLink} title={t('information.terms_of_service')} />
}
