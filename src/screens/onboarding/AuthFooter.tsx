/*
 * Offers the Apple and Google sign-in buttons with the terms and privacy links below them. Both
 * buttons start from the same intent, made of the action and the optional answers, and report back
 * through onAttemptEnd when the sign-in promise resolves. The platform decides nothing but the
 * order of the two.
 */
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native'
import type { AuthAction, OnboardingUserInfo } from '#/api'
import { appleSignIn, googleSignIn } from '#/auth/signIn'
import { useLocalize } from '#/localization/LocalizationContext'
import { isIOS } from '#/platform/flags'
import { Divider, Icon, type IconSpec, Spacing, Text, ThemedTouchable } from '#/ui'
import { FooterTermsPrivacy } from './FooterTermsPrivacy'

interface Props {
  action: AuthAction
  /** Answers given before the account exists; sent right after the sign-in. */
  model?: OnboardingUserInfo
  /** After a sign-in, however it went. */
  onAttemptEnd?(): void
  /**
   * Reaches only the terms text, not the buttons.
   */
  textStyle?: StyleProp<TextStyle>
}

/** The one place where people sign in or register. */
export function AuthFooter({ action, model, onAttemptEnd, textStyle }: Props) {
  const { t } = useLocalize()
  // The answers travel with the sign-in itself, so the caller has nothing to send afterwards.
  // Without a model they are undefined.
  const intent = { action, answers: model }
  const apple = (
    <SignUpButton
      title={t('auth.sign_up_with', { provider: 'Apple' })}
      icon={{ type: 'FontAwesome', name: 'apple' }}
      onPress={() => appleSignIn(intent).then(onAttemptEnd)}
      testId="apple-auth-button"
    />
  )
  // Both buttons are built up front as elements, so the layout below can swap them: Apple stands
  // first on iOS, Google elsewhere. A missing onAttemptEnd is harmless, since then(undefined) just
  // passes the result on.
  const google = (
    <SignUpButton
      title={t('auth.sign_up_with', { provider: 'Google' })}
      icon={{ type: 'AntDesign', name: 'google' }}
      onPress={() => googleSignIn(intent).then(onAttemptEnd)}
      testId="google-auth-button"
    />
  )
  return (
    <View>
      <Divider />
      {isIOS ? apple : google}
      <Divider style={styles.indented} />
      {isIOS ? google : apple}
      <Divider />
      <FooterTermsPrivacy style={textStyle} />
    </View>
  )
}

interface SignUpButtonProps {
  title: string
  icon: IconSpec
  onPress: () => void
  testId: string
}

/**
 * One row shared by both providers, so their size and spacing stay equal. The icon's own fields
 * are spread first, and the fixed size of 26 wins over any size among them.
 */
function SignUpButton({ title, icon, onPress, testId }: SignUpButtonProps) {
  return (
    <ThemedTouchable role="button" onPress={onPress} testID={testId} style={styles.button}>
      <Icon {...icon} size={26} style={styles.icon} />
      <Text variant="subhead" weight="500">
        {title}
      </Text>
    </ThemedTouchable>
  )
}

const styles = StyleSheet.create({
  indented: { marginStart: Spacing.Horizontal },
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.Base,
    paddingVertical: 8,
    paddingStart: Spacing.Horizontal,
    minHeight: 48,
  },
  // The signs of others are never mirrored.
  icon: { width: 26, textAlign: 'center', transform: [] },
})
