/*
 * Signs a user in with Apple or Google and turns the provider's identity token into a session of
 * the app. Both ways end in `authorize`, which runs `enter` under the spinner: ask the backend,
 * begin the session, send the onboarding answers. Failures of the provider and of the backend are
 * explained separately, since the provider may have shown its own dialog. An account that does not
 * exist leads to an offer to repeat the same attempt as a registration.
 */
import { Api, AuthAction, type OnboardingUserInfo, refusalOf, type SocialAuthDto } from '#/api'
import { NoAnswerError } from '#/api/noAnswerError'
import { i18n } from '#/localization/i18n'
import { device } from '#/platform/device'
import { dialogs } from '#/platform/dialogs'
import { signIn } from '#/platform/signIn'
import { APPLE_CANCELLED, PAGE_UNREACHABLE } from '#/platform/signIn/types'
import { BranchEvents } from '#/services/branchEvents'
import { EnvConfig } from '#/services/config'
import { withSpinner } from '#/services/feedback/globalSpinner'
import { reportFailure } from '#/services/feedback/reportFailure'
import { errorReporter } from '#/services/logging/errorReporter'
import { logger } from '#/services/logging/logger'
import { awaitedUsers } from '#/services/storage/aside'
import { beginSession } from './beginSession'
import { finishRegistration, updateOnboardingUserInfo } from './onboarding'
import { sessionEvents } from './session'
import { userDataLoaded } from './userData'
import { getCurrentUserId } from './userStore'

/**
 * Keeps the identity token inside `request`, so the attempt can be repeated with another action
 * without opening the provider's dialog again.
 */
interface Attempt {
  /** Asks the backend, with the identity token that the provider gave. */
  request: (action?: AuthAction) => Promise<SocialAuthDto>
  /** Answers given before the account exists. */
  answers?: OnboardingUserInfo
  action?: AuthAction
}

type Intent = Pick<Attempt, 'answers' | 'action'>

export function configureSignIn() {
  signIn.configure({
    identityUrl: EnvConfig.IDENTITY_URL,
    appleClientId: EnvConfig.APPLE_CLIENT_ID,
    appleRedirectUri: `${EnvConfig.API_URL}/account`,
    // A function, so that the locale can be read when it is needed instead of being fixed at
    // configuration.
    language: () => i18n.locale,
  })
  signIn.google.configure({
    webClientId: EnvConfig.GOOGLE_WEB_CLIENT_ID,
    iosClientId: EnvConfig.GOOGLE_IOS_CLIENT_ID,
    offlineAccess: false,
  })
}

export async function appleSignIn(intent: Intent) {
  try {
    const { token } = await signIn.apple.signIn()
    if (!token) return showProviderFailure(i18n.t('auth.auth_apple_failed'))
    await authorize({
      ...intent,
      // `awaitedUsers` is called with each request, so a repeated attempt sends the list as it is
      // by then.
      request: (action) => Api.Account.accountAuthApplePost(token, action, awaitedUsers()),
    })
  } catch (failure) {
    // Apple's cancellation arrives as an error, while Google's is a result of type `cancelled`.
    // Refusals by the backend do not come this way: `authorize` explains them itself.
    if (!isCancelled(failure)) explainProvider(failure, i18n.t('auth.auth_apple_failed'))
  }
}

export async function googleSignIn(intent: Intent) {
  try {
    const result = await signIn.google.signIn()
    if (result.type === 'cancelled') return
    const { idToken } = result.data
    if (!idToken) return showProviderFailure(i18n.t('auth.auth_google_failed'))
    await authorize({
      ...intent,
      request: (action) => Api.Account.accountAuthGooglePost(idToken, action, awaitedUsers()),
    })
  } catch (failure) {
    explainProvider(failure, i18n.t('auth.auth_google_failed'))
  }
}

/** The provider's own dialog says what went wrong, unless it never opened. */
function explainProvider(failure: unknown, text: string) {
  errorReporter.capture(failure)
  const { code } = failure as { code?: unknown }
  if (code === 'popup_blocked') showProviderFailure(text)
  if (code === PAGE_UNREACHABLE) showNoConnection()
}

function showNoConnection() {
  dialogs.alert(i18n.t('errors.network_error'), i18n.t('errors.could_not_connect_with_server'))
}

function showProviderFailure(text: string) {
  dialogs.alert(text)
  logger.warn(text)
}

function isCancelled(failure: unknown) {
  const { code, message } = failure as { code?: unknown; message?: unknown }
  return code === APPLE_CANCELLED || message === 'E_SIGNIN_CANCELLED_ERROR'
}

async function authorize(attempt: Attempt) {
  try {
    // The spinner covers `enter` alone, so it is gone before a dialog explains the failure.
    await withSpinner(enter(attempt))
  } catch (failure) {
    await explainFailure(failure, attempt)
  }
}

async function enter(attempt: Attempt) {
  const account = await attempt.request(attempt.action)
  // Comes after the request, so a refused sign-in changes nothing, and before `beginSession`,
  // which resets and restores the stores and needs them loaded.
  await userDataLoaded()
  const storeToken = { type: '@auth/USER_AUTHORIZE_SUC', payload: account } as const
  beginSession(account.user, storeToken, account.deletedUsers ?? [])
  sessionEvents.emit('signedIn', account)
  await sendAnswers(attempt, account)
  // Not awaited, so the user does not wait for analytics; its own `catch` keeps a failure from
  // turning a successful sign-in into a failed one.
  introduceUser(account).catch(errorReporter.capture)
}

/** An account that is already set up keeps what it has: its owner only signed in another way. */
async function sendAnswers({ answers, action }: Attempt, { user }: SocialAuthDto) {
  if (!answers || user.passedOnboarding) return
  const response = await updateOnboardingUserInfo(answers)
  // After a plain LOGIN the answers are still sent, but the registration is not finished with the
  // response. Any other action, or none, finishes it.
  if (action !== AuthAction.LOGIN) finishRegistration(response)
}

async function introduceUser({ user }: SocialAuthDto) {
  BranchEvents.setIdentity(user.id)
  BranchEvents.trackLogin()
  const { ipAddress } = await device.info()
  // The user may have signed out or switched while the device was asked. Their attributes would
  // then be attached to someone else's reports.
  if (getCurrentUserId() !== user.id) return
  errorReporter.setAttributes(user.id, {
    email: user.email,
    username: user.userName,
    ...(ipAddress && { ip_address: ipAddress }),
    id: user.id,
  })
}

async function explainFailure(failure: unknown, attempt: Attempt) {
  const refusal = await refusalOf(failure)
  if (refusal?.code === 'user_not_found') return offerNewAccount(attempt)
  if (refusal?.code === 'registration_closed') {
    return dialogs.alert(i18n.t('errors.registration_closed'))
  }
  // Whatever is neither a known refusal nor a missing answer goes to the general report. A missing
  // answer is captured here and shown as a connection problem.
  if (!(failure instanceof NoAnswerError)) return reportFailure(failure)
  errorReporter.capture(failure)
  showNoConnection()
}

function offerNewAccount(attempt: Attempt) {
  dialogs.alert(i18n.t('auth.user_not_found.title'), i18n.t('auth.user_not_found.description'), [
    {
      text: i18n.t('auth.user_not_found.create_account'),
      isPreferred: true,
      // Keeps `request` and `answers` and replaces only the action: a LOGIN that found no account
      // goes out again as REGISTER. `authorize` explains a second failure too, so nobody has to
      // wait for this promise.
      onPress: () => authorize({ ...attempt, action: AuthAction.REGISTER }),
    },
    { text: i18n.t('common.button.cancel'), style: 'cancel' },
  ])
}
