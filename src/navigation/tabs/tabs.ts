/*
 * Describes the tabs as plain data, in array order. An entry joins a route name to a test id, a
 * translation key for the label and the group of screens behind the tab, so a new tab needs an
 * entry here and a key in TabParameters.
 */
import type { TextKey } from '#/localization/translate'
import { type IconSpec, icons } from '#/ui'
import type { RouteGroup } from '../route'
import {
  analyticsScreens,
  logScreens,
  messageScreens,
  profileScreens,
  type TabParameters,
  trenvoScreens,
} from '../routes'

interface Tab {
  /**
   * Because the type is the keys of TabParameters, a name without declared parameters fails the
   * type check.
   */
  name: keyof TabParameters
  testID: string
  label: TextKey
  /** When focused and when not; without them the tab shows the app's own mark. */
  icons?: [IconSpec, IconSpec]
  screens: RouteGroup
}

/**
 * In an icon pair the focused one comes first: icons.person, then icons.personOutline.
 */
export const classicTabs: Tab[] = [
  {
    name: 'ProfileTab',
    testID: 'tab-profile-button',
    label: 'profile.title',
    icons: [icons.person, icons.personOutline],
    screens: profileScreens,
  },
  {
    name: 'LogsTab',
    testID: 'tab-logs-button',
    label: 'logs.header',
    icons: [icons.clock, icons.clockOutline],
    screens: logScreens,
  },
  {
    name: 'Trenvo',
    testID: 'tab-trenvo-button',
    label: 'logs.trainings.one',
    screens: trenvoScreens,
  },
  {
    name: 'AnalyticsTab',
    testID: 'tab-analytics-button',
    label: 'analytics.header',
    icons: [{ name: 'flame' }, { name: 'flame-outline' }],
    screens: analyticsScreens,
  },
  {
    name: 'MessagesTab',
    testID: 'tab-messages-button',
    label: 'messages.chats',
    icons: [icons.chat, icons.chatOutline],
    screens: messageScreens,
  },
]
