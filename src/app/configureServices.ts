// Ends a session that the backend refuses.
import '#/auth/signOut'
// Follows the list of pupils, also of somebody who becomes a coach later.
import '#/state/coach/pupilRecords'
import { sessionEvents } from '#/auth/session'
import { configureSignIn } from '#/auth/signIn'
import { setUserData } from '#/auth/userData'
import { handleNotification } from '#/features/notifications/pushRouting'
import { i18n } from '#/localization/i18n'
import { LinkingBuilder } from '#/navigation/linkingBuilder'
import { ai } from '#/platform/ai'
import { analytics } from '#/platform/analytics'
import { app } from '#/platform/app'
import { crash } from '#/platform/crash'
import { network } from '#/platform/network'
import { push } from '#/platform/push'
import { BranchEvents } from '#/services/branchEvents'
import { EnvConfig } from '#/services/config'
import { LocalNotifications } from '#/services/notifications/localNotifications'
import { useMeasurementStore } from '#/state/body/measurementStore'
import { realtimeServer } from '#/state/chat/pusherUtils'
import { adoptReminders } from '#/state/reminders/reminderStore'
import { surround } from '#/workout/surroundings'
import { adoptTrainingSettings } from '#/workout/trainingSettings'
import { restoreUserData } from './restored'
import { surroundings } from './surroundings'
import { userData } from './userData'

/** Once per process, before anything is drawn. */
export function configureServices() {
  // The user data and the surroundings are handed over first, so that they are there when
  // restoreUserData runs further down.
  setUserData(userData)
  surround(surroundings)
  // The three session listeners are registered before the restoring and the sign-in set-up, so an
  // event raised by either of those finds them.
  sessionEvents.on('signedIn', adoptReminders)
  sessionEvents.on('signedIn', adoptTrainingSettings)
  // The store is looked up when the event comes, not when the listener is registered.
  sessionEvents.on('onboarded', ({ weightMeasurement }) =>
    useMeasurementStore.getState().setWeightLocally(weightMeasurement),
  )
  restoreUserData()
  configureSignIn()
  network.configure({
    url: `${EnvConfig.API_URL}/health`,
    method: 'GET',
    status: 200,
    timeout: 10_000,
  })
  // Not awaited, so the first drawing does not wait for notifications. textOf is passed as a
  // function, which looks a text up in the language that is set at the time of the call.
  void LocalNotifications.start({
    textOf: (key) => i18n.t(key),
    workoutLink: LinkingBuilder.workout(true),
  })
  ai.configure({ url: EnvConfig.AI_URL })
  push.configure(realtimeServer, EnvConfig.PUSH_SERVICE)
  // Set here and not in a component, because a push can arrive while no screen is mounted.
  push.setBackgroundHandler(handleNotification)
  BranchEvents.configure()
  crash.start({
    endpoint: EnvConfig.SENTRY_DNS,
    environment: EnvConfig.SENTRY_ENV,
    breadcrumbs: 150,
    interval: 120_000,
    traceRate: 0.5,
  })
  // Only the exact text 'true' counts, so a start without this argument keeps analytics and
  // warnings on.
  if (app.startArgument('detox') === 'true') {
    analytics.setEnabled(false)
    app.silenceWarnings()
  }
}
