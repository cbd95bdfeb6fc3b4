/*
 * Draws the buttons at the end of the profile header: the notification bell, followed by a
 * settings button that is left out in the coach view.
 */
import { StyleSheet, View } from 'react-native'
import { useIsCoachView } from '#/auth/coachView'
import { NotificationBell } from '#/features/notifications/NotificationBell'
import { useLocalize } from '#/localization/LocalizationContext'
import { Navigation } from '#/navigation/navigationService'
import { Header, icons, Spacing } from '#/ui'

export function HeaderButtons() {
  const { t } = useLocalize()
  // In the coach view this header offers no way to Settings, so a new entry there needs a place of
  // its own.
  const isCoachView = useIsCoachView()
  return (
    <View style={styles.buttons}>
      <NotificationBell />
      {!isCoachView && (
        <Header.Icon
          {...icons.settingsOutline}
          testID="settings-button"
          aria-label={t('settings.title')}
          onPress={() => Navigation.navigate('Settings')}
        />
      )}
    </View>
  )
}

const styles = StyleSheet.create({ buttons: { flexDirection: 'row', gap: Spacing.Base } })
