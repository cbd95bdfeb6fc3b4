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
import { nameOwner, putAside } from '#/services/storage/aside'
import { setOwner } from '#/services/storage/owners'
import { globalMMKV, MMKVKeys } from '#/services/storage/settings'
import { useAuthStore } from './authStore'
import { endSession, sessionEvents, sessionSignal, writesAnswered } from './session'
import { forgetUser, ownWork, resetUserData, userDataConfirmed, userDataLoaded } from './userData'
import { type User, useUserStore } from './userStore'

interface SignOut {
  /** False when the backend no longer knows the account or its tokens. */
  revoke?: boolean
  /** See `SessionEnd`. */
  isDeleted?: boolean
}

/** Nobody waits longer than this to be signed out, however slow the network is. */
const PATIENCE = 5000

let running: Promise<void> | undefined

sessionEvents.on('refused', async ({ isDeleted }) => {
  // A user who is signing out needs no notice.
  if (running) return
  if (await attempt(() => logout({ revoke: false, isDeleted }))) return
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

async function leave({ revoke = true, isDeleted }: SignOut) {
  GlobalSpinner.show()
  const session = sessionSignal()
  const stopListening = sessionEvents.on('refused', (end) => {
    isDeleted ||= end.isDeleted
  })
  try {
    const token = revoke ? useAuthStore.getState().token : null
    const { user } = useUserStore.getState()
    const patience = delay(PATIENCE)
    let isConfirmed = false
    if (token) {
      // Unsent, a message would be lost, and on a borrowed device a workout may wait for its owner in vain.
      const farewell = Promise.all([userDataConfirmed(), writesAnswered(), endPushes()])
      const answer = await Promise.race([farewell, patience])
      isConfirmed = answer?.[0] ?? false
    }
    if (!isConfirmed && !isDeleted && user.id) await keepForReturn(user, session)
    endSession()
    setOwner('')
    useAuthStore.dispatch({ type: '@auth/RESET' })
    if (isDeleted) forgetUser(user.id)
    else {
      resetUserData({ userId: user.id })
      if (user.id) nameOwner(user)
    }
    // Only now that the other windows know: refused, they would ask the user to sign in again.
    const ending = token && endLogin(token)
    await forgetUserOnDevice()
    if (user.provider === SocialProvider.GOOGLE) {
      await attempt(signIn.google.revokeAccess)
      await attempt(signIn.google.signOut)
    }
    await Promise.race([ending, patience])
  } finally {
    stopListening()
    GlobalSpinner.hide()
  }
}

/** Before the token goes: wherever the app is killed, the data is in one place or the other. */
async function keepForReturn(user: User, session: AbortSignal) {
  await userDataLoaded()
  // Another window has signed out meanwhile, and has emptied the stores.
  session.throwIfAborted()
  putAside(user, ownWork())
}

function endPushes() {
  const session = sessionSignal()
  return attempt(async () => {
    // Without the device's name this would silence the phone that the user has signed in on since.
    const device = await push.getToken()
    session.throwIfAborted()
    await Api.Notification.notificationTokenDelete(device ?? undefined)
  })
}

const endLogin = ({ refreshToken }: JsonWebToken) =>
  attempt(() => Api.Account.accountTokenRevokePost(refreshToken))

const delay = (milliseconds: number) =>
  new Promise<undefined>((resolve) => timers.setTimeout(() => resolve(undefined), milliseconds))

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
