/*
 * Builds the main settings menu, from notifications and themes down to logging out, with the
 * footer below. Rows made with `opening` show their page through Navigation.splitSettings and are
 * marked while that page is the chosen one. Workout and developer settings go through ordinary
 * navigation and get no mark. The role decides whether the developer row appears and which store
 * page the rating row opens.
 */
import { useStore } from 'zustand'
import { useRole } from '#/auth/authStore'
import { logout } from '#/auth/signOut'
import { afterLogOutQuestion } from '#/auth/userData'
import { CoachSwitcherHeader } from '#/features/coach/CoachSwitcherHeader'
import { useLocalize } from '#/localization/LocalizationContext'
import { Navigation } from '#/navigation/navigationService'
import { SettingsDetailsNavigator, type SettingsPage } from '#/navigation/navigator'
import type { ScreenProps } from '#/navigation/params/all'
import { markOf } from '#/navigation/usePaneMark'
import { isIOS } from '#/platform/flags'
import { reportFailure } from '#/services/feedback/reportFailure'
import { Links, StoreLink } from '#/services/links'
import { icons, ScreenScrollView, useTheme } from '#/ui'
import { Row } from '#/ui/components/rows/Row'
import { afterUnsavedQuestion } from '#/ui/components/screens/useUnsavedQuestion'
import { SettingsFooter } from './SettingsFooter'

export default function SettingsScreen({ navigation }: ScreenProps<'Settings'>) {
  const { t } = useLocalize()
  const { colors } = useTheme()
  const { isAdmin, isCoach } = useRole()
  // Picks the function without calling it; the rating row runs it at the press and reports a
  // rejection. That row is left out when StoreLink is empty.
  const rate = isCoach ? Links.openReviewCoachAppPlatformStore : Links.openReviewAppPlatformStore
  // Selecting just the name means that a change in the store renders this menu again only when the
  // name differs. It is undefined while no page is chosen, and then no row is marked.
  const shown = useStore(SettingsDetailsNavigator.chosen, ({ route }) => route?.name)
  // Handler and mark come from the same `page`, so a row cannot open one page and be marked for
  // another. With 'Theme' shown, opening('Theme') has markOf(colors) as its style, and
  // opening('Help') has false.
  const opening = (page: SettingsPage) => ({
    onPress: () => Navigation.splitSettings.navigate(page),
    style: page === shown && markOf(colors),
  })

  // Logging out passes through two steps, each given the next as a callback: the question about
  // unsaved changes first, then the log-out question, which is given `logout`. Calling `logout`
  // directly from the row would skip both. Keep the order too, so that unsaved changes come up
  // before the user is asked about leaving the account.
  return (
    <ScreenScrollView>
      <CoachSwitcherHeader />
      <Row.Group variant="primary">
        <Row.Button
          icon={icons.bell}
          title={t('push_notification.header')}
          {...opening('PushNotifications')}
        />
        <Row.Button
          testID="themes-button"
          icon={icons.palette}
          title={t('themes.title')}
          {...opening('Theme')}
        />
      </Row.Group>
      <Row.Group variant="primary">
        <Row.Button
          testID="profile-settings-button"
          icon={{ type: 'MaterialCommunityIcons', name: 'account-cog-outline' }}
          title={t('settings.profile_settings')}
          {...opening('EditProfile')}
        />
        <Row.Button
          icon={{ name: 'options' }}
          title={t('workout.workout_settings')}
          onPress={() => Navigation.navigate('WorkoutSettings')}
        />
        <Row.Button
          icon={{ type: 'MaterialCommunityIcons', name: 'book-cog-outline' }}
          title={t('settings.logs_settings')}
          {...opening('LogsSettings')}
        />
      </Row.Group>
      <Row.Group variant="primary">
        <Row.Button
          icon={icons.export}
          title={t('settings.export_workouts.export_workout_data')}
          {...opening('ExportWorkoutData')}
        />
        <Row.Button icon={icons.buoy} title={t('help.header')} {...opening('Help')} />
        <Row.Button icon={icons.info} title={t('information.header')} {...opening('Information')} />
        <Row.Button
          icon={icons.privacy}
          title={t('settings.privacy')}
          {...opening('PrivacySettings')}
        />
        {StoreLink !== '' && (
          <Row.Button
            icon={icons.mobileStore}
            title={t('settings.rate_us_on', { store: isIOS ? 'AppStore' : 'Google Play' })}
            onPress={() => rate().catch(reportFailure)}
          />
        )}
      </Row.Group>
      <Row.Group variant="primary">
        <Row.Button
          icon={icons.translate}
          title={t('settings.select_language')}
          {...opening('LanguageList')}
        />
      </Row.Group>
      {isAdmin && (
        <Row.Group>
          <Row.Button
            icon={{ ...icons.code, color: colors.Blue }}
            title={t('settings.developer_settings')}
            onPress={() => navigation.navigate('DeveloperSettings')}
          />
        </Row.Group>
      )}
      <Row.Group variant="danger">
        <Row.Button
          icon={icons.logout}
          title={t('common.log_out')}
          onPress={() => afterUnsavedQuestion(() => afterLogOutQuestion(logout))}
        />
      </Row.Group>
      <SettingsFooter />
    </ScreenScrollView>
  )
}
