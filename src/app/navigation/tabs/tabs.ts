import type { TextKey } from '#/localization/translate'
import type { TabName } from '#/navigation/params/all'
import { type IconSpec, icons } from '#/ui'

interface TabButton {
  testID: string
  label: TextKey
  /** When focused and when not; without them the tab shows the app's own mark. */
  icons?: [IconSpec, IconSpec]
}

export const tabButtons: Record<TabName, TabButton> = {
  ProfileTab: {
    testID: 'tab-profile-button',
    label: 'profile.title',
    icons: [icons.person, icons.personOutline],
  },
  LogsTab: {
    testID: 'tab-logs-button',
    label: 'logs.header',
    icons: [icons.clock, icons.clockOutline],
  },
  Trenvo: { testID: 'tab-trenvo-button', label: 'logs.trainings.one' },
  AnalyticsTab: {
    testID: 'tab-analytics-button',
    label: 'analytics.header',
    icons: [{ name: 'flame' }, { name: 'flame-outline' }],
  },
  MessagesTab: {
    testID: 'tab-messages-button',
    label: 'messages.chats',
    icons: [icons.chat, icons.chatOutline],
  },
  PupilsTab: {
    testID: 'tab-pupils-button',
    label: 'coach.pupils.header',
    icons: [{ name: 'people' }, { name: 'people-outline' }],
  },
  PlansTab: {
    testID: 'tab-plans-button',
    label: 'coach.plans',
    icons: [icons.fileTrayFull, icons.fileTrayFullOutline],
  },
  SettingsTab: {
    testID: 'tab-settings-button',
    label: 'settings.title',
    icons: [icons.settings, icons.settingsOutline],
  },
}
