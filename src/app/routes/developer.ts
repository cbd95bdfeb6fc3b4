/*
 * Describes the tools for developers, from settings and message tests to playgrounds for
 * components. They share the group 'developer', which some screens of the exercise table join as
 * well, so this table is not the whole of that group. Importing it loads none of the screens: a
 * module is fetched when its load function is called. Most titles are plain text in options.title
 * instead of a text key in title.
 */
import type { DeveloperParams } from '#/navigation/params/developer'
import { StaticNav } from '#/navigation/presentations'
import type { Routes } from './route'

export const developerRoutes = {
  DeveloperSettings: {
    // The one entry here whose title is a text key.
    load: () => import('#/screens/developer/menu/DeveloperSettingsScreen'),
    groups: ['developer'],
    title: 'settings.developer_settings',
    options: { headerShadowVisible: false },
  },
  MuscleSizeIndicator: {
    // The title is a fixed Polish text, so it does not follow the language of the app.
    load: () => import('#/screens/developer/playgrounds/MuscleSizeIndicatorScreen'),
    groups: ['developer'],
    options: { title: 'Wskaźnik Wielkości Mięśni' },
  },
  ReduxSettings: {
    // Name and title differ here, as they do for some entries below. A search for the words on the
    // screen leads to options.title, not to the key that navigation uses.
    load: () => import('#/screens/developer/session/ReduxSettingsScreen'),
    groups: ['developer'],
    options: { title: 'Store' },
  },
  WelcomeCoach: {
    load: () => import('#/screens/developer/messaging/WelcomeCoachScreen'),
    groups: ['developer'],
    options: { title: 'Welcome Coach' },
  },
  WidgetManager: {
    load: () => import('#/screens/developer/playgrounds/WidgetManagerScreen'),
    groups: ['developer'],
    options: { title: 'Widget Manager' },
  },
  ASOKeyTool: {
    // This path is also the beginning of 'aso-key-tool-splitter' below, so the two can be told
    // apart only by comparing whole paths.
    load: () => import('#/screens/developer/marketing/ASOKeyToolScreen'),
    groups: ['developer'],
    address: { path: 'aso-key-tool' },
    options: { title: 'ASO Keys Manager' },
  },
  ASOKeyToolSplitter: {
    load: () => import('#/screens/developer/marketing/ASOKeyToolSplitterScreen'),
    groups: ['developer'],
    address: { path: 'aso-key-tool-splitter' },
    options: { title: 'ASO Key Splitter' },
  },
  ZustandPlayground: {
    load: () => import('#/screens/developer/playgrounds/ZustandPlaygroundScreen'),
    groups: ['developer'],
    options: { title: 'Zustand Playground' },
  },
  TestVisualization: {
    // No title is given here, neither as a text key nor in options. The same goes for UsersCounter
    // and Tooltip.
    load: () => import('#/screens/developer/playgrounds/TestVisualizationScreen'),
    groups: ['developer'],
  },
  NotificationManager: {
    load: () => import('#/screens/developer/messaging/NotificationManagerScreen'),
    groups: ['developer'],
    options: { title: 'Notification Manager' },
  },
  ChangeUserContext: {
    load: () => import('#/screens/developer/session/ChangeUserContextScreen'),
    groups: ['developer'],
    options: { title: 'User Context' },
  },
  SocialMediaUtils: {
    load: () => import('#/screens/developer/marketing/SocialMediaUtilsScreen'),
    groups: ['developer'],
    options: { title: 'Social Media Utils' },
  },
  ToastManager: {
    load: () => import('#/screens/developer/sandboxes/ToastManagerScreen'),
    groups: ['developer'],
    options: { title: 'Toast Manager' },
  },
  TwitterScreenshots: {
    load: () => import('#/screens/developer/marketing/TwitterScreenshotsScreen'),
    groups: ['developer'],
    options: { title: 'Social Post Screenshoter' },
  },
  VersionManager: {
    load: () => import('#/screens/developer/backend/VersionManagerScreen'),
    groups: ['developer'],
    options: { title: 'Version Manager' },
  },
  Foundation: {
    load: () => import('#/screens/developer/sandboxes/FoundationScreen'),
    groups: ['developer'],
    options: { title: 'Component Playground' },
  },
  NotificationPlayground: {
    load: () => import('#/screens/developer/messaging/NotificationPlayground'),
    groups: ['developer'],
    options: { title: 'Admin Push 📲' },
  },
  Crashlytics: {
    load: () => import('#/screens/developer/playgrounds/CrashlyticsScreen'),
    groups: ['developer'],
    options: { title: 'Crashlytics' },
  },
  ErrorBoundary: {
    // The crash screen lies in the app folder, not among the developer screens. It is shown
    // without header and tab bar, so it has the whole height to itself.
    load: () => import('../crash/CrashScreen'),
    groups: ['developer'],
    options: { headerShown: false },
    hidesTabBar: true,
  },
  UsersCounter: {
    load: () => import('#/screens/developer/backend/UsersCounterScreen'),
    groups: ['developer'],
  },
  OfflineMode: {
    load: () => import('#/screens/developer/session/OfflineModeScreen'),
    groups: ['developer'],
    options: { title: 'Offline Mode' },
  },
  PerceivedExertionDeveloper: {
    // The tab bar leaves while this screen is the last one in the focused tab, and comes back when
    // another without hidesTabBar takes its place.
    load: () => import('#/screens/developer/library/PerceivedExertionDeveloperScreen'),
    groups: ['developer'],
    options: { title: 'Perceived Exertion' },
    hidesTabBar: true,
  },
  ComponentLibrary: {
    load: () => import('#/screens/developer/library/ComponentLibraryScreen'),
    groups: ['developer'],
    options: { title: 'Component Library' },
  },
  Sandbox: {
    load: () => import('#/screens/developer/sandboxes/SandboxScreen'),
    groups: ['developer'],
    options: { title: 'Sandbox' },
  },
  FolderListDeveloper: {
    load: () => import('#/screens/developer/sandboxes/FolderListDeveloper'),
    groups: ['developer'],
    options: { title: 'Folder List' },
  },
  MagicPicker: {
    // The preset object itself is used here. To add a title, spread it into a new object first, or
    // the other screens with headerModal would change too.
    load: () => import('#/screens/developer/library/MagicPickerScreen'),
    groups: ['developer'],
    options: StaticNav.headerModal,
    hidesTabBar: true,
  },
  BottomSheetPanel: {
    load: () => import('#/screens/developer/sandboxes/BottomSheetPanelScreen'),
    groups: ['developer'],
    options: { title: 'Input Panel' },
    hidesTabBar: true,
  },
  Tooltip: {
    load: () => import('#/screens/developer/sandboxes/TooltipScreen'),
    groups: ['developer'],
  },
} satisfies Routes<DeveloperParams>
