/*
 * Lets a user who answered the short questions without a session register. It greets them by the
 * name they gave and passes the converted answers to `AuthFooter` as the model. When an attempt
 * ends, the stores decide whether the user stays here or goes back to the name step.
 */
import { StyleSheet } from 'react-native'
import { AuthAction } from '#/api'
import { useAuthStore } from '#/auth/authStore'
import { useUserStore } from '#/auth/userStore'
import { useLocalize } from '#/localization/LocalizationContext'
import type { ScreenProps } from '#/navigation/params/all'
import { Spacing } from '#/ui'
import { AuthFooter } from '../AuthFooter'
import { AuthLogo } from '../AuthLogo'
import { Appearing } from '../questions/Appearing'
import { toUserInfo } from '../questions/toUserInfo'
import { OV3_MARGIN, Ov3Form } from './Ov3Form'

export default function Ov3SignUpScreen({ route, navigation }: ScreenProps<'Ov3SignUp'>) {
  const { t } = useLocalize()
  const { data } = route.params

  /** The account exists but the answers did not arrive. The last step can send them again. */
  function resumeIfUnfinished() {
    // Read from the stores at this moment, since the attempt may have changed them after the last
    // render. Without a token there is no session to resume, and a user who has passed onboarding
    // has nothing left to send.
    if (!useAuthStore.getState().token || useUserStore.getState().user.passedOnboarding) return
    // `replace` takes this screen off the stack. The name step now finds a token, so it sends the
    // answers instead of opening this screen again.
    navigation.replace('Ov3UserName', { data })
  }

  return (
    <Ov3Form
      title="auth.hi"
      titleValues={{ username: data.fullName ?? '' }}
      subtitle={t('auth.auth_complete_registration_subtitle')}
      bottomOffset={Spacing.Large}
      header={
        <Appearing style={styles.logo}>
          <AuthLogo style={styles.centred} />
        </Appearing>
      }
    >
      <Appearing delay={100} style={styles.footer}>
        <AuthFooter
          action={AuthAction.REGISTER}
          model={toUserInfo(data)}
          onAttemptEnd={resumeIfUnfinished}
          textStyle={styles.links}
        />
      </Appearing>
    </Ov3Form>
  )
}

/**
 * The footer's negative margin cancels the page's side padding of 30, and the links bring their
 * own 20.
 */
const styles = StyleSheet.create({
  logo: { flexGrow: 1, minHeight: 220 },
  centred: { marginTop: 0, justifyContent: 'center' },
  footer: { marginHorizontal: -OV3_MARGIN },
  links: { marginHorizontal: 20 },
})
