/*
 * Declares the profile, the settings and their information pages, along with some modals that open
 * over the rest. The group decides where a page is mounted: menu pages are in 'settings', while
 * the legal texts share 'info' with InfoModal. How some pages open depends on the platform, which
 * is read once, when this module loads.
 */
import type { SettingsParams } from '#/navigation/params/settings'
import { StaticNav } from '#/navigation/presentations'
import { isIOS } from '#/platform/flags'
import type { Routes } from './route'

/** Only on iOS can a page be pulled down. Elsewhere it needs the header's arrow. */
const page = isIOS ? StaticNav.modal : StaticNav.headerModal

/**
 * Most entries name no address, so renaming such a route changes its path and breaks links to it:
 * LogsSettings is reached as `logs-settings`.
 */
export const settingsRoutes = {
  Profile: {
    load: () => import('#/screens/settings/profile/ProfileScreen'),
    groups: ['profile'],
    title: 'profile.title',
  },
  Settings: {
    load: () => import('#/screens/settings/menu/SettingsScreen'),
    groups: ['settings'],
    title: 'settings.title',
  },
  PushNotifications: {
    load: () => import('#/screens/settings/preferences/PushNotificationsScreen'),
    groups: ['settings'],
    title: 'push_notification.header',
  },
  NotificationInterval: {
    // Null, so no link leads here and a reload shows the screen beneath.
    load: () => import('#/screens/settings/preferences/NotificationIntervalScreen'),
    groups: ['settings'],
    address: null,
  },
  Theme: {
    load: () => import('#/screens/settings/preferences/ThemeScreen'),
    groups: ['settings'],
    title: 'themes.title',
  },
  LogsSettings: {
    load: () => import('#/screens/settings/preferences/LogsSettingsScreen'),
    groups: ['settings'],
    title: 'settings.logs_settings',
  },
  LanguageList: {
    load: () => import('#/screens/settings/LanguageScreen'),
    groups: ['settings'],
    title: 'settings.select_language',
  },
  PrivacySettings: {
    load: () => import('#/screens/settings/preferences/PrivacySettingsScreen'),
    groups: ['settings'],
    title: 'settings.privacy',
  },
  ExportWorkoutData: {
    load: () => import('#/screens/settings/ExportWorkoutDataScreen'),
    groups: ['settings'],
    title: 'settings.export_workouts.export_data',
  },
  Help: {
    load: () => import('#/screens/settings/help/HelpScreen'),
    groups: ['settings'],
    title: 'help.header',
  },
  FAQ: {
    // Written out, since a name made of capitals has no word boundaries to turn into hyphens.
    load: () => import('#/screens/settings/help/FAQScreen'),
    groups: ['settings'],
    address: { path: 'faq' },
    options: { title: 'FAQ' },
  },
  Information: {
    load: () => import('#/screens/settings/info/InformationScreen'),
    groups: ['settings'],
    title: 'information.header',
  },
  WhatsNew: {
    // The second spread comes last and so wins over the modal's own settings. On iOS it turns the
    // gesture off, so this page can't be pulled down; elsewhere it sets the animation. The path
    // keeps its capital letter, where the default would be `whats-new`.
    load: () => import('#/screens/settings/whatsNew/WhatsNewScreen'),
    groups: ['rootAuthorized'],
    address: { path: 'whatsNew' },
    options: {
      ...StaticNav.modal,
      ...(isIOS ? { gestureEnabled: false } : { animation: 'slide_from_bottom' }),
    },
  },
  Changelog: {
    // Uses the plain modal on each platform and leaves its gesture as it is, unlike WhatsNew.
    load: () => import('#/screens/settings/whatsNew/ChangelogScreen'),
    groups: ['rootAuthorized'],
    title: 'whats_new.changelog_title',
    options: StaticNav.modal,
  },
  Betas: {
    // Both texts are fixed English words, so they stay the same when the language changes.
    load: () => import('#/screens/settings/preferences/BetasScreen'),
    groups: ['rootAuthorized'],
    header: 'LargeHeader',
    options: { title: 'Betas', headerBackTitle: 'Back' },
  },
  Streak: {
    load: () => import('#/screens/settings/info/StreakScreen'),
    groups: ['rootAuthorized'],
    options: StaticNav.slideFromBottom,
  },
  SearchUser: {
    // The header is switched on here explicitly, so the screen has one even where its group shows
    // none.
    load: () => import('#/screens/settings/SearchUserScreen'),
    groups: ['modal'],
    address: null,
    options: { title: 'Search User', headerShown: true, headerLargeTitleEnabled: false },
  },
  InfoModal: {
    load: () => import('#/screens/settings/info/InfoModalScreen'),
    groups: ['info'],
    address: null,
    options: StaticNav.transparentModal,
  },
  PrivacyPolicy: {
    // This page and the two below share `page`, so a change to it reaches all three. They take no
    // part in 'settings', which lets them be mounted without the menu.
    load: () => import('#/screens/settings/info/PrivacyPolicyScreen'),
    groups: ['info'],
    title: 'information.privacy_policy',
    options: page,
  },
  TermsOfService: {
    load: () => import('#/screens/settings/info/TermsOfServiceScreen'),
    groups: ['info'],
    title: 'information.terms_of_service',
    options: page,
  },
  Licenses: {
    load: () => import('#/screens/settings/info/LicensesScreen'),
    groups: ['info'],
    title: 'information.open_source_libraries',
    options: page,
  },
} satisfies Routes<SettingsParams>
