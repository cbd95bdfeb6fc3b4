import { type StyleProp, StyleSheet, type TextStyle } from 'react-native'
import { useLocalize } from '#/localization/LocalizationContext'
import { opener } from '#/platform/opener'
import { Toast } from '#/services/feedback/toast'
import { PrivacyLink, TermsLink } from '#/services/links'
import { Spacing, Text } from '#/ui'

export function FooterTermsPrivacy({ style }: { style?: StyleProp<TextStyle> }) {
  const { t } = useLocalize()
  return (
    <Text variant="footnote" color="inactive" style={[styles.text, style]}>
      {t('auth.by_signing_up_you_agree_to_our')}{' '}
      <PageLink title={t('information.terms_of_service')} address={TermsLink} /> {t('common.and')}{' '}
      <PageLink title={t('information.privacy_policy')} address={PrivacyLink} />
    </Text>
  )
}

function PageLink({ title, address }: { title: string; address: string }) {
  const open = () => opener.open(address).catch(() => Toast.error())
  return (
    <Text.Native role="link" onPress={open} style={styles.link}>
      {title}
    </Text.Native>
  )
}

const styles = StyleSheet.create({
  text: { textAlign: 'center', marginTop: 10, marginHorizontal: Spacing.Base },
  link: { textDecorationLine: 'underline' },
})
