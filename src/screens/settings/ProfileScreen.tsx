/*
 * Shows the signed-in user's names and email, with rows for the language, logging out and deleting
 * the account. The user comes from the user store, so a change there shows up here. The rows hand
 * over to navigation and the account functions, and the screen keeps no state of its own.
 */
import { StyleSheet, View } from 'react-native'
import { UserUtils } from '#/auth/accountActions'
import { logout } from '#/auth/signOut'
import { useUserStore } from '#/auth/userStore'
import { useLocalize } from '#/localization/LocalizationContext'
import { Navigation } from '#/navigation/navigationService'
import { icons, Spacing, Text } from '#/ui'
import { ScreenScrollView } from '#/ui/lists/ScreenScrollView'
import { RowGroup, SettingsRow } from './SettingsRow'

/** Who is signed in, and what belongs to the account. */
export default function ProfileScreen() {
  const { t } = useLocalize()
  // The user is taken apart at once, so the store has to hold an object while this screen is
  // shown. An empty displayName falls back to userName just as a missing one does, and userName is
  // also what the deletion is given.
  const { userName, displayName, email } = useUserStore(({ user }) => user)
  return (
    <ScreenScrollView testID="scrollView" contentContainerStyle={styles.page}>
      <View style={styles.names}>
        <Text variant="title2">{displayName || userName}</Text>
        <Text variant="subhead" color="inactive">
          {email}
        </Text>
      </View>
      <RowGroup>
        <SettingsRow
          icon={icons.translate}
          title={t('settings.select_language')}
          onPress={() => Navigation.navigate('LanguageList')}
        />
      </RowGroup>
      <RowGroup>
        <SettingsRow icon={icons.logout} title={t('common.log_out')} onPress={() => logout()} />
        <SettingsRow
          icon={icons.trash}
          isDestructive
          title={t('settings.delete_my_account')}
          onPress={() => UserUtils.onDeleteAccountPress(userName)}
        />
      </RowGroup>
    </ScreenScrollView>
  )
}

const styles = StyleSheet.create({
  page: { paddingHorizontal: Spacing.Horizontal, gap: Spacing.Large, paddingTop: Spacing.Large },
  names: { gap: 2 },
})
