/*
 * Lists what the settings and information screens must be given. Several of the names also stand
 * among the roots of the settings pane in `navigator.ts`, which decide whether a page replaces the
 * pane's content or stacks on it, so a renamed route has to be renamed there too.
 */
import type { PublicProfileBaseDto } from '#/api'
import type { ReminderId } from '#/state/reminders/reminderStore'

export interface InfoModalParams {
  title: string
  subtitle?: string
  content: readonly { title: string; description: string }[]
  footnote?: string
}

export interface SettingsParams {
  Profile: undefined
  Settings: undefined
  PushNotifications: undefined
  NotificationInterval: { header: string; notificationId: ReminderId }
  Theme: undefined
  LogsSettings: undefined
  LanguageList: undefined
  PrivacySettings: undefined
  ExportWorkoutData: undefined
  Help: undefined
  FAQ: undefined
  Information: undefined
  WhatsNew: undefined
  Changelog: undefined
  Betas: undefined
  Streak: undefined
  SearchUser: { onSelect(profile: PublicProfileBaseDto): void }
  InfoModal: InfoModalParams
  PrivacyPolicy: undefined
  TermsOfService: undefined
  Licenses: undefined
}
