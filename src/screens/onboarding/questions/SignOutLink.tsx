import { StyleSheet, View } from 'react-native'
import { useAuthStore } from '#/auth/authStore'
import { logout } from '#/auth/signOut'
import { afterLogOutQuestion } from '#/auth/userData'
import { useLocalize } from '#/localization/LocalizationContext'
import { LinkButton } from '#/ui'

/**
 * The questions come up by mistake, too: whoever signs in another way than before begins a second
 * account. Without this there is no way back to the first one.
 */
export function SignOutLink() {
  const { t } = useLocalize()
  const isSignedIn = useAuthStore(({ token }) => token !== null)
  if (!isSignedIn) return null
  return (
    <View style={styles.line}>
      <LinkButton title={t('common.log_out')} onPress={() => afterLogOutQuestion(logout)} />
    </View>
  )
}

const styles = StyleSheet.create({
  line: { alignItems: 'center', marginTop: 24 },
})
