import { Api, type JsonWebToken, SocialProvider } from '#/api'
import { i18n } from '#/localization/i18n'
import { analytics } from '#/platform/analytics'
import { localLog } from '#/platform/localLog'
import { notifications } from '#/platform/notifications'
import { push } from '#/platform/push'
import { quickActions } from '#/platform/quickActions'
import { signIn } from '#/platform/signIn'
import { timers } from '#/platform/timers'
import { Betas } from '#/services/betas'
import { BranchEvents } from '#/services/branchEvents'
import { DeviceUtils } from '#/services/deviceUtils'
import { GlobalSpinner } from '#/services/feedback/globalSpinner'
import { Toast } from '#/services/feedback/toast'
import { attempt } from '#/services/logging/attempt'
import { errorReporter } from '#/services/logging/errorReporter'
import { isReturning, putAside } from '#/services/storage/aside'
import { setOwner } from '#/services/storage/owners'
import { globalMMKV, MMKVKeys } from '#/services/storage/settings'
import { useAuthStore } from './authStore'
import { endSession, sessionEvents, sessionSignal, writesAnswered } from './session'
import { ownWork, resetUserData, userDataLoaded, userDataSent } from './userData'
import { type User, useUserStore } from './userStore'

interface SignOut {
  /** False when the backend no longer knows the account or its tokens. */
  revoke?: boolean
  /** See `SessionEnd`. */
  isDeleted?: boolean
  isRefused?: boolean
}

/** Nobody waits longer than this to be signed out, however slow the network is. */
const PATIENCE = 5000

let running: Promise<void> | undefined

sessionEvents.on('refused', async () => {
  // A user who is signing out needs no notice.
  if (running) return
  if (await attempt(() => logout({ revoke: false, isRefused: true }))) return
  Toast.info({
    text: i18n.t('errors.logged_out'),
    description: i18n.t('errors.logged_out_description'),
    autoHide: false,
  })
})

sessionEvents.on('signedIn', Toast.hide)

/** Signs out, whatever fails on the way. Whoever calls while it runs gets the same run. */
export function logout(options: SignOut = {}): Promise<void> {
  running ??= leave(options).finally(() => {
    running = undefined
  })
  return running
}

async function leave({ revoke = true, ...end }: SignOut) {
  GlobalSpinner.show()
  try {
    const { token } = useAuthStore.getState()
    const { user } = useUserStore.getState()
    if (token && revoke) {
      // Unsent, a message would be lost, and on a borrowed device a workout may wait for its owner in vain.
      const farewell = Promise.all([userDataSent(), writesAnswered(), revokeTokens(token)])
      await Promise.race([farewell, delay(PATIENCE)])
    }
    if (end.isRefused || (isReturning(user.id) && !end.isDeleted)) await keepForReturn(user)
    endSession()
    setOwner('')
    useAuthStore.dispatch({ type: '@auth/RESET' })
    resetUserData({ ...end, userId: user.id })
    await forgetUserOnDevice()
    if (user.provider === SocialProvider.GOOGLE) {
      await attempt(signIn.google.revokeAccess)
      await attempt(signIn.google.signOut)
    }
  } finally {
    GlobalSpinner.hide()
  }
}

/** Before the token goes: wherever the app is killed, the data is in one place or the other. */
async function keepForReturn(user: User) {
  const session = sessionSignal()
  await userDataLoaded()
  // Another window has signed out meanwhile, and has emptied the stores.
  session.throwIfAborted()
  putAside(user, ownWork())
}

/** The access token outlives the refresh token, so all other requests still have a login. */
async function revokeTokens({ refreshToken }: JsonWebToken) {
  const session = sessionSignal()
  await Promise.all([
    attempt(() => Api.Account.accountTokenRevokePost(refreshToken)),
    attempt(async () => {
      // Without the device's name this would silence the phone that the user has signed in on since.
      const device = await push.getToken()
      session.throwIfAborted()
      await Api.Notification.notificationTokenDelete(device ?? undefined)
    }),
  ])
}

const delay = (milliseconds: number) =>
  new Promise((resolve) => timers.setTimeout(() => resolve(undefined), milliseconds))

export async function forgetUserOnDevice() {
  const steps = [
    push.deleteToken,
    DeviceUtils.resetDeviceInfo,
    () => globalMMKV.delete(MMKVKeys.BRANCH.COACH_INVITATION_TOKEN),
    Betas.reset,
    errorReporter.resetAttributes,
    () => analytics.setUserId(null),
    BranchEvents.logout,
    () => quickActions.set([]),
    () => notifications.cancelScheduled(),
    // A tap on a shown one would hand its content to the next user.
    () => notifications.dismiss(),
    localLog.clear,
  ]
  for (const step of steps) await attempt(step)
}
