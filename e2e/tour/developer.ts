/*
 * Lists the developer screens, which are all opened as administrator under the profile address.
 * One helper builds each stop from the last part of its path, and a single screen needs further
 * steps after that.
 */
import type { developerRoutes } from '#/app/routes/developer'
import type { Stop, Tour } from './stop'

/**
 * For example, 'foundation' becomes /classic/profile/foundation. The path is written out for each
 * screen and isn't derived from the key.
 */
const tool = (path: string): Stop => ({ as: 'administrator', at: `/classic/profile/${path}` })

export const developerTour: Tour<typeof developerRoutes> = {
  DeveloperSettings: tool('developer-settings'),
  MuscleSizeIndicator: tool('muscle-size-indicator'),
  ReduxSettings: tool('redux-settings'),
  WelcomeCoach: tool('welcome-coach'),
  WidgetManager: tool('widget-manager'),
  ASOKeyTool: tool('aso-key-tool'),
  ASOKeyToolSplitter: tool('aso-key-tool-splitter'),
  ZustandPlayground: tool('zustand-playground'),
  TestVisualization: tool('test-visualization'),
  NotificationManager: tool('notification-manager'),
  ChangeUserContext: tool('change-user-context'),
  SocialMediaUtils: tool('social-media-utils'),
  ToastManager: tool('toast-manager'),
  TwitterScreenshots: tool('twitter-screenshots'),
  VersionManager: tool('version-manager'),
  Foundation: tool('foundation'),
  NotificationPlayground: tool('notification-playground'),
  Crashlytics: tool('crashlytics'),
  ErrorBoundary: tool('error-boundary'),
  UsersCounter: tool('users-counter'),
  OfflineMode: tool('offline-mode'),
  PerceivedExertionDeveloper: tool('perceived-exertion-developer'),
  ComponentLibrary: tool('component-library'),
  Sandbox: tool('sandbox'),
  FolderListDeveloper: {
    ...tool('folder-list-developer'),
    // These steps are added to the role and address that the helper returns. The menu button is
    // found by its text key, the entry by fixed text that doesn't change with the language.
    async steps({ page, press }) {
      await press('common.more_options')
      await page.getByText('NestableDraggableFlatList').click()
    },
  },
  MagicPicker: tool('magic-picker'),
  BottomSheetPanel: tool('bottom-sheet-panel'),
  Tooltip: tool('tooltip'),
}
