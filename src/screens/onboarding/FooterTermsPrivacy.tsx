/*
 * Writes the consent sentence below the sign-in buttons, with links to the terms of service and
 * the privacy policy set into the text. Gaps and the joining "and" come from the localization
 * helpers.
 */
import { type StyleProp, StyleSheet, type TextStyle } from 'react-native'
import { useLocalize } from '#/localization/LocalizationContext'
import { gap, spacedAnd } from '#/localization/sentence'
import { useStackNavigation } from '#/navigation/useStackNavigation'
import { Spacing, Text } from '#/ui'

/**
 * The caller's style comes last and so overrides the default margins, as the v3 design does with
 * its narrower sides.
 */
export function FooterTermsPrivacy({ style }: { style?: StyleProp<TextStyle> }) {
  const { t } = useLocalize()
  return (
    <Text variant="footnote" color="inactive" style={[styles.text, style]}>
      {t('auth.by_signing_up_you_agree_to_our')}
      {gap()}
      <PageLink title={t('information.terms_of_service')} page="TermsOfService" />
      {spacedAnd()}
      <PageLink title={t('information.privacy_policy')} page="PrivacyPolicy" />
    </Text>
  )
}

/**
 * The page is both the link's target and a route name, so the type admits just these two.
 */
function PageLink({ title, page }: { title: string; page: 'TermsOfService' | 'PrivacyPolicy' }) {
  const navigation = useStackNavigation()
  return (
    <Text.Native role="link" onPress={() => navigation.navigate(page)} style={styles.link}>
      {title}
    </Text.Native>
  )
}

const styles = StyleSheet.create({
  text: { textAlign: 'center', marginTop: 10, marginHorizontal: Spacing.Large },
  link: { textDecorationLine: 'underline' },
})
