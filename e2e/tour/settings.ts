/*
 * Gives the settings routes their addresses, which for most is enough. Three begin on another page
 * and go on by steps: the notification interval, the user search and `InfoModal`.
 */
import type { settingsRoutes } from '#/app/routes/settings'
import type { Tour } from './stop'

export const settingsTour: Tour<typeof settingsRoutes> = {
  Profile: { at: '/classic/profile' },
  Settings: { at: '/classic/profile/settings' },
  PushNotifications: { at: '/classic/profile/push-notifications' },
  NotificationInterval: {
    at: '/classic/profile/push-notifications',
    // `getByText` also finds the text within longer ones, and a click needs a single match.
    steps: ({ page, t }) => page.getByText(t('push_notification.repeat')).first().click(),
  },
  Theme: { at: '/classic/profile/theme' },
  LogsSettings: { at: '/classic/profile/logs-settings' },
  LanguageList: { at: '/classic/profile/language-list' },
  PrivacySettings: { at: '/classic/profile/privacy-settings' },
  ExportWorkoutData: { at: '/classic/profile/export-workout-data' },
  Help: { at: '/classic/profile/help' },
  FAQ: { at: '/classic/profile/faq' },
  Information: { at: '/classic/profile/information' },
  WhatsNew: { at: '/whatsNew' },
  Changelog: { at: '/changelog' },
  Betas: { at: '/betas' },
  Streak: { at: '/streak' },
  SearchUser: {
    as: 'administrator',
    at: '/classic/profile/notification-playground',
    // Found by fixed text instead of `t`, so the label has to read the same in any language of the
    // tour.
    steps: ({ page }) => page.getByRole('button', { name: 'Search User' }).click(),
  },
  InfoModal: {
    at: '/classic/training',
    // `at` can't wait for a request, so the plan is looked up here and opened by a second `goto`.
    // The English name is compared whatever the tour's language, and the backend must have a plan
    // called that.
    async steps({ page, sample, press }) {
      const plans = await sample.lifter.api.plans.workoutProgramGet()
      const plan = plans.find(({ name }) => name.en === 'Strength Peak')
      await page.goto(`/classic/training/plan/${plan?.id}`)
      await press('workout_plans.requires_intensity_info.title')
    },
  },
  PrivacyPolicy: { at: '/privacy-policy' },
  TermsOfService: { at: '/terms-of-service', as: 'nobody' },
  Licenses: { at: '/licenses', as: 'nobody' },
}
